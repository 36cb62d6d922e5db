/** The address of a picture that the native app carries under this name. */
export const bundledImage = (name: string): string => name;
