import { partition } from 'es-toolkit';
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
const REACHABLE = 'a[href], button, input, select, textarea, summary, [tabindex], [contenteditable]';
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

/** Whether the focus is on an element on the screen. */
export function showsFocus(page: FramedPage): boolean {
  const focused = focusedIn(page);
  return focused !== undefined && isOnScreen(page, focused);
}

/**
 * Focuses the first element on the screen, if there is one. Elements that are cut off at the top of a scrolled page
 * come last: their focus would scroll the page away from the place to which Back has led.
 */
export function focusFirst(page: FramedPage): void {
  const focused = focusedIn(page);
  const elements = reachableIn(page).filter((element) => isOnScreen(page, element));
  const isCutOff = (element: Element) => page.scrollY > 0 && element.getBoundingClientRect().top < 0;
  const [last, first] = partition(elements, isCutOff);
  const hasFocused = [...first, ...last].some((element) => element === focused || focus(element));
  if (!hasFocused) focused?.blur();
}

/**
 * Whether the middle of the element is not above the screen, and its top is not below the screen. If the page cannot
 * scroll further down, all elements below the screen count, too: they may scroll into view inside another element.
 */
function isOnScreen(page: FramedPage, element: Element): boolean {
  const { top, bottom } = element.getBoundingClientRect();
  return top + bottom >= 0 && (top < page.innerHeight || !canScroll(page, 1));
}

/** Returns false if the browser refuses, for example because the element is invisible or behind a dialog. */
function focus(element: HTMLElement): boolean {
  const { activeElement } = element.ownerDocument;
  element.focus();
  return element.ownerDocument.activeElement !== activeElement;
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
  let others = reachableIn(page)
    .filter((element) => element !== focused)
    .map((element) => ({ element, box: element.getBoundingClientRect() }));
  // an invisible element may be the nearest, but cannot be focused
  for (;;) {
    const boxes = others.map(({ box }) => box);
    const next = others[nextBox(start, boxes, direction)];
    if (!next || next.box.bottom <= -step || next.box.top >= innerHeight + step) break;
    if (focus(next.element)) return true;
    others = others.filter((other) => other !== next);
  }
  return (direction === 'up' && scroll(page, -step)) || (direction === 'down' && scroll(page, step));
}

function scroll(page: FramedPage, distance: number): boolean {
  if (!canScroll(page, distance)) return false;
  page.scrollBy({ top: distance, behavior: 'smooth' });
  return true;
}

function canScroll({ document }: FramedPage, distance: number): boolean {
  const { scrollTop, scrollHeight, clientHeight } = document.documentElement;
  const rest = distance < 0 ? scrollTop : scrollHeight - clientHeight - scrollTop;
  return rest >= 1;
}

function focusedIn({ document }: FramedPage): HTMLElement | undefined {
  const { activeElement, body } = document;
  return activeElement && activeElement !== body ? (activeElement as HTMLElement) : undefined;
}

const reachableIn = ({ document }: FramedPage): readonly HTMLElement[] =>
  [...document.querySelectorAll<HTMLElement>(REACHABLE)].filter(
    (element) =>
      element.tabIndex >= 0 &&
      !element.matches(':disabled') &&
      element.getClientRects().length > 0 &&
      // the arrow keys would pass over a link inside a summary that has the focus
      !(element.matches('summary') && element.querySelector(REACHABLE)),
  );
