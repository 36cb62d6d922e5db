import { hostPlatform } from '../device/platform';
import { TELEVISION_BACK_CODES } from './backHandler';
import { type Direction, nextBox } from './nextBox';
import { isEditing, isTyping } from './typing';

/** A page of the app's own origin: the browser gives it away; any other stays closed. */
export type FramedPage = Window & typeof globalThis;

const DIRECTIONS: Readonly<Record<string, Direction>> = {
  ArrowUp: 'up',
  ArrowDown: 'down',
  ArrowLeft: 'left',
  ArrowRight: 'right',
};
const REACHABLE = 'a[href], button, input, select, textarea, [tabindex], [contenteditable]';
const TICKED = '[type=checkbox], [type=radio]';

/** Answers a key within a page; what the page has no use for goes to the app. */
export function hearKey(page: FramedPage, event: KeyboardEvent): void {
  if (isForApp(page, event)) document.dispatchEvent(new KeyboardEvent('keydown', event));
}

/** A remote control's arrows lead from one link, button or field to the next, and out where there is none. */
function isForApp(page: FramedPage, event: KeyboardEvent): boolean {
  const { key, keyCode, target, defaultPrevented } = event;
  if (key === 'Escape' || TELEVISION_BACK_CODES.includes(keyCode)) {
    // the device's back key is the app's, wherever one has tapped last; its first press closes the keyboard
    if (!isTyping(event)) return true;
    (target as HTMLElement).blur();
    return false;
  }
  if (!hostPlatform.isTV || defaultPrevented || isEditing(event)) return false;

  const direction = DIRECTIONS[key];
  const isTick = key === 'Enter' && (target as Element).matches(TICKED);
  if (direction || isTick) event.preventDefault();
  if (isTick) (target as HTMLElement).click();
  return direction ? !moveWithin(page, direction) : key === 'Backspace';
}

/** Gives the page the keys, at the element that had them last or else at its first. */
export function enterPage(page: FramedPage): void {
  if (!focusedIn(page)) reachableIn(page)[0]?.focus();
}

/** What lies more than half a screen away is scrolled to first: there may be something to read on the way. */
function moveWithin(page: FramedPage, direction: Direction): boolean {
  const { innerHeight, innerWidth } = page;
  const step = innerHeight / 2;
  const focused = focusedIn(page);
  const start = focused?.getBoundingClientRect() ?? { left: 0, right: innerWidth, top: 0, bottom: 0 };
  const elements = reachableIn(page).filter((element) => element !== focused);
  const boxes = elements.map((element) => element.getBoundingClientRect());
  const index = nextBox(start, boxes, direction);
  const box = boxes[index];
  if (box && box.bottom > -step && box.top < innerHeight + step) {
    elements[index]?.focus();
    return true;
  }
  return (direction === 'up' && scroll(page, -step)) || (direction === 'down' && scroll(page, step));
}

function scroll(page: FramedPage, distance: number): boolean {
  const { scrollTop, scrollHeight, clientHeight } = page.document.documentElement;
  const rest = distance < 0 ? scrollTop : scrollHeight - clientHeight - scrollTop;
  if (rest < 1) return false;
  page.scrollBy({ top: distance, behavior: 'smooth' });
  return true;
}

function focusedIn({ document }: FramedPage): Element | undefined {
  const { activeElement, body } = document;
  return activeElement && activeElement !== body ? activeElement : undefined;
}

const reachableIn = ({ document }: FramedPage): readonly HTMLElement[] =>
  [...document.querySelectorAll<HTMLElement>(REACHABLE)].filter(
    (element) =>
      element.tabIndex >= 0 && !element.matches(':disabled') && element.getClientRects().length > 0,
  );
