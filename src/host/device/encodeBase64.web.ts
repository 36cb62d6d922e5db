import { utf8 } from './utf8';

/** The Base64 of the text's UTF-8 bytes. */
export const encodeBase64 = (text: string): string => btoa(utf8(text));
