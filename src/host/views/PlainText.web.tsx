import { memoize } from 'es-toolkit';
import type { TextProps } from 'react-native';
import { styledElement } from '../browser/styledElement';

const textStyle = {
  border: '0 solid black',
  boxSizing: 'border-box',
  color: 'black',
  flexShrink: 0,
  font: '14px System',
  minHeight: 0,
  minWidth: 0,
  position: 'relative',
  textAlign: 'start',
  whiteSpace: 'pre-wrap',
  wordWrap: 'break-word',
};

const cutAfter = (numberOfLines: number) => ({
  display: '-webkit-box',
  maxWidth: '100%',
  overflow: 'clip !important', // whatever else the style says of it
  overflowClipMargin: 'content-box', // the line after the last one would show in the padding
  WebkitBoxOrient: 'vertical',
  WebkitLineClamp: numberOfLines,
  // a browser makes a box at least as wide as an unbroken line in it: the line is broken, and its start shown
  ...(numberOfLines === 1 && { wordBreak: 'break-all' }),
});

const elementOf = memoize((numberOfLines: number) =>
  styledElement('div', numberOfLines > 0 ? { ...textStyle, ...cutAfter(numberOfLines) } : textStyle),
);

/** The reading direction is the text's own. */
export const PlainText = ({ numberOfLines = 0, style, testID, children }: TextProps) =>
  elementOf(numberOfLines)({ dir: 'auto', testID, style, children });
