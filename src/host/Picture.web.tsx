import { StyleSheet } from 'react-native';
import { unstable_createElement } from 'react-native-web';
import type { PictureProps } from './Picture.types';

/**
 * Drawings are images too, never markup of the page: what they hold cannot run there. The toolkit's own image takes
 * three elements, two drawings and a measurement, which shows when a row of cells comes in.
 */
export const Picture = ({ uri, style, resizeMode = 'cover', onError }: PictureProps) =>
  unstable_createElement('img', {
    src: uri,
    alt: '',
    draggable: false,
    onError,
    style: [styles.picture, styles[resizeMode], style],
  });

const styles = StyleSheet.create({
  picture: {
    borderStyle: 'solid',
    borderWidth: 0,
    boxSizing: 'border-box',
    contain: 'size', // as large as its style says, whatever the file holds
    flexShrink: 0,
    minHeight: 0,
    minWidth: 0,
    position: 'relative',
  } as object,
  cover: { objectFit: 'cover' },
  contain: { objectFit: 'contain' },
});
