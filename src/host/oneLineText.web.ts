import type { TextStyle } from 'react-native';

/** A browser makes a box at least as wide as an unbroken line in it: break the line, and show the first part. */
export const oneLineText = {
  display: '-webkit-box',
  overflow: 'clip',
  whiteSpace: 'pre-wrap',
  wordBreak: 'break-all',
  WebkitBoxOrient: 'vertical',
  WebkitLineClamp: 1,
} as object as TextStyle;
