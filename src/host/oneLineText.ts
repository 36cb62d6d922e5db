import type { TextStyle } from 'react-native';

/** What a text of one line needs so that the box around it can be narrower than the text. */
export const oneLineText: TextStyle | undefined = undefined;
