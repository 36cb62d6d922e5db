/** A page hears every key while it is shown. */
export const SystemFocus = () => null;
