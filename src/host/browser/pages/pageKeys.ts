import { hostPlatform } from '../../device/platform';
import { TELEVISION_BACK_CODES } from '../backHandler';
import { type Direction, nextBox } from '../nextBox';
import { isEditing, isTyping } from '../typing';

/**
 * The window of a frame. It stays the same object when the frame opens another page. Browsers give access to it only
 * for pages of the app's own origin.
 */
export type FramedPage = Window & typeof globalThis;

const DIRECTIONS: Readonly<Record<string, Direction>> = {
  ArrowUp: 'up',
  ArrowDown: 'down',
  ArrowLeft: 'left',
  ArrowRight: 'right',
};
const REACHABLE = 'a[href], button, input, select, textarea, [tabindex], [contenteditable]';
const TICKED = '[type=checkbox], [type=radio]';

/** Handles a key press in a framed page. Keys that the page does not use are passed to the app. */
export function hearKey(page: FramedPage, event: KeyboardEvent): void {
  if (isForApp(page, event)) document.dispatchEvent(new KeyboardEvent('keydown', event));
}

/**
 * Arrow keys of a remote control move between links, buttons and fields, and leave the page after the last.
 */
function isForApp(page: FramedPage, event: KeyboardEvent): boolean {
  const { key, keyCode, target, defaultPrevented } = event;
  if (key === 'Escape' || TELEVISION_BACK_CODES.includes(keyCode)) {
    // the back key belongs to the app, even if the page has the focus, but its first press ends the typing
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

/** Focuses the first element on the screen, unless another element in the page still has the focus. */
export function enterPage(page: FramedPage): void {
  if (!focusedIn(page)) focusFirst(page);
}

/** Focuses the first element on the screen, or the next one below it. */
export function focusFirst(page: FramedPage): void {
  reachableIn(page)
    .find((element) => element.getBoundingClientRect().top >= 0)
    ?.focus();
}

/**
 * Moves the focus, or scrolls if the next element is more than half a screen away: there may be text to read
 * in between. Returns false if neither is possible.
 */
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
