/** Browsers need no such view: a page receives every key press while it is shown. */
export const SystemFocus = () => null;

/** Takes the focus back from an embedded web page, and from nothing else: a dialog may have it by now. */
export function takeSystemFocus(): void {
  const { activeElement } = document;
  if (activeElement instanceof HTMLIFrameElement) activeElement.blur();
}
