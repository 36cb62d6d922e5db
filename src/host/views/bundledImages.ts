/** Returns the address of an image that is bundled with the native app. */
export const bundledImage = (name: string): string => name;
