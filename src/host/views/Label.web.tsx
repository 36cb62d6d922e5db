import type { CSSProperties } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/** A text whose words break as on a device where it is narrow. The toolkit's own cut needs Chromium 90. */
export const Label = ({ numberOfLines = 0, style, children, ...props }: TextProps) => (
  <Text {...props} style={[layout.text, style]}>
    <span style={numberOfLines > 0 ? cutAfter(numberOfLines) : breaking}>{children}</span>
  </Text>
);

// in a row, browsers give a text the width of its longest line
const layout = StyleSheet.create({ text: { maxWidth: '100%' } });

/** Makes the text no wider than its place, however long a word is. */
const breaking: CSSProperties = { overflowWrap: 'anywhere' };

/** On an element of its own: the line after the last one would show in the text's padding. */
const cutAfter = (numberOfLines: number): CSSProperties => ({
  ...breaking,
  display: '-webkit-box',
  overflow: 'hidden',
  WebkitBoxOrient: 'vertical',
  WebkitLineClamp: numberOfLines,
  // the start of a long word is shown, and not only the words before it
  ...(numberOfLines === 1 && { wordBreak: 'break-all' }),
});
