/** The text's UTF-8 bytes, each as one character. Half a character becomes the sign for an unknown one. */
export const utf8 = (text: string): string =>
  unescape(encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD')));
