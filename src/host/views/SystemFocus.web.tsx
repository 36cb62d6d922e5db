/** A page hears every key while it is shown. */
export const SystemFocus = () => null;

/** Takes the keys back from a page within the page, and from nothing else: a dialog may have them by now. */
export function takeSystemFocus(): void {
  const { activeElement } = document;
  if (activeElement instanceof HTMLIFrameElement) activeElement.blur();
}
