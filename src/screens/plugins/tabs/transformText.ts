/*
 * Changes the letter case of a text by a named transform; an unknown name such as 'default' leaves
 * it unchanged.
 */
import { upperFirst } from 'es-toolkit';

const TRANSFORMS: Readonly<Record<string, (text: string) => string>> = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  capitalise: upperFirst,
};

export const transformText = (text: string, transform: string): string =>
  TRANSFORMS[transform]?.(text) ?? text;
