import { StyleSheet, type TextProps } from 'react-native';
import { styledElement } from './browser/styledElement';

const PlainElement = styledElement('div', {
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
});

/** The reading direction is the text's own. */
export const PlainText = ({ numberOfLines = 0, style, testID, children }: TextProps) => (
  <PlainElement
    dir="auto"
    testID={testID}
    style={
      numberOfLines > 0
        ? [style, styles.cut, numberOfLines === 1 ? styles.oneLine : { WebkitLineClamp: numberOfLines }]
        : style
    }
  >
    {children}
  </PlainElement>
);

const styles = StyleSheet.create({
  cut: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    overflowClipMargin: 'content-box', // the line after the last one would show in the padding
    WebkitBoxOrient: 'vertical',
  } as object,
  /** A browser makes a box at least as wide as an unbroken line in it: the line is broken, and its start shown. */
  oneLine: { WebkitLineClamp: 1, wordBreak: 'break-all' } as object,
});
