import type { CSSProperties } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/** A text that wraps and is cut off as on devices. `numberOfLines` of react-native-web needs Chromium 90. */
export const Label = ({ numberOfLines = 0, style, children, ...props }: TextProps) => (
  <Text {...props} style={[layout.text, style]}>
    <span style={numberOfLines > 0 ? cutAfter(numberOfLines) : breaking}>{children}</span>
  </Text>
);

// otherwise, a text in a row would be as wide as its longest line
const layout = StyleSheet.create({ text: { maxWidth: '100%' } });

/** Breaks long words, so that the text is never wider than its container. */
const breaking: CSSProperties = { overflowWrap: 'anywhere' };

/** For the inner `span`: on the `Text` itself, the first hidden line would show in the padding. */
const cutAfter = (numberOfLines: number): CSSProperties => ({
  ...breaking,
  display: '-webkit-box',
  overflow: 'hidden',
  WebkitBoxOrient: 'vertical',
  WebkitLineClamp: numberOfLines,
  // a single line also shows the start of a word that does not fit
  ...(numberOfLines === 1 && { wordBreak: 'break-all' }),
});
