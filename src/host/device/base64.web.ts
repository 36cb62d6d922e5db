/** The text's UTF-8 bytes as base64, which browsers can do without the library. */
export const encode = (text: string): string =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''));
