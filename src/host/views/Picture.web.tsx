import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { styledElement } from '../browser/styledElement';
import type { PictureProps } from './Picture.types';

const imageStyle = {
  border: '0 solid black',
  boxSizing: 'border-box',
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
export const Picture = (props: PictureProps) => (knowsRatios ? image(props) : imageInBox(props));

const image = ({ uri, style, resizeMode = 'cover', onError }: PictureProps) =>
  (isHeldByEdges(style) ? filling : sized)[resizeMode]({
    // a browser takes long over a drawing in the address itself, and would do so before it paints
    loading: uri.startsWith('data:') ? 'lazy' : undefined,
    src: uri,
    alt: '',
    draggable: false,
    onError,
    style,
  });

/** Chromium has them from 88 on, the oldest televisions served have not. */
const knowsRatios = CSS.supports('aspect-ratio', '1');

/** A padding in percent is one of the width: it gives the box the height that the ratio would. */
function imageInBox(props: PictureProps) {
  const { aspectRatio, height } = StyleSheet.flatten(props.style) ?? {};
  if (!aspectRatio || height !== undefined) return image(props);
  return (
    <View style={[props.style, styles.box]}>
      <div style={{ paddingTop: `${100 / Number(aspectRatio)}%` }} />
      {image({ ...props, style: StyleSheet.absoluteFill })}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
