import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { styledElement } from '../browser/styledElement';
import type { PictureProps } from './Picture.types';

const imageStyle = {
  border: '0 solid black',
  boxSizing: 'border-box',
  contain: 'size', // as large as its style says, whatever the file holds
  flexShrink: 0,
  minHeight: 0,
  minWidth: 0,
  position: 'relative',
};

const drawingsOf = (size: object) => ({
  cover: styledElement('img', { ...imageStyle, ...size, objectFit: 'cover' }),
  contain: styledElement('img', { ...imageStyle, ...size, objectFit: 'contain' }),
});
const sized = drawingsOf({});
const filling = drawingsOf({ width: '100%', height: '100%' });

/** The edges of its box stretch a view, but not an image of a page. */
function isHeldByEdges(style: StyleProp<ImageStyle>): boolean {
  const { position, width, height, aspectRatio } = StyleSheet.flatten(style) ?? {};
  return position === 'absolute' && (width ?? height ?? aspectRatio) === undefined;
}

/** Drawings are images too, never markup of the page: what they hold cannot run there. */
export const Picture = ({ uri, style, resizeMode = 'cover', onError }: PictureProps) =>
  (isHeldByEdges(style) ? filling : sized)[resizeMode]({
    // a browser takes long over a drawing in the address itself, and would do so before it paints
    loading: uri.startsWith('data:') ? 'lazy' : undefined,
    src: uri,
    alt: '',
    draggable: false,
    onError,
    style,
  });
