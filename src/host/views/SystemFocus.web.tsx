/** A page hears every key while it is shown. */
export const SystemFocus = () => null;

/** Takes the keys back from a page within the page. */
export const takeSystemFocus = (): void => (document.activeElement as HTMLElement | null)?.blur();
