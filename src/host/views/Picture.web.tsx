import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { styledElement } from '../browser/styledElement';
import type { PictureProps } from './Picture.types';
import { useShownAddress } from './useShownAddress';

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
  stretch: styledElement('img', { ...imageStyle, ...size, objectFit: 'fill' }),
});
const sized = drawingsOf({});
const filling = drawingsOf({ width: '100%', height: '100%' });

/** The edges of its box stretch a view, but not an image of a page. */
function isHeldByEdges(style: StyleProp<ImageStyle>): boolean {
  const { position, width, height, aspectRatio } = StyleSheet.flatten(style) ?? {};
  return position === 'absolute' && (width ?? height ?? aspectRatio) === undefined;
}

/** Drawings are images too, never markup of the page: what they hold cannot run there. */
export function Picture({ uri, placeholder, ...props }: PictureProps) {
  const { address, ...loading } = useShownAddress({ uri, placeholder });
  if (!address) return <View style={props.style} />;
  return (knowsRatios ? image : imageInBox)({ ...props, ...loading, uri: address });
}

interface ImageProps extends Omit<PictureProps, 'placeholder'> {
  readonly uri: string;
  readonly isAskedAgain: boolean;
  readonly onError: () => void;
}

const image = ({ uri, style, resizeMode = 'cover', isAskedAgain, onError }: ImageProps) =>
  (isHeldByEdges(style) ? filling : sized)[resizeMode]({
    // a browser takes long over a drawing in the address itself, and would do so before it paints; what failed is asked
    // for again once it is in sight
    loading: uri.startsWith('data:') || isAskedAgain ? 'lazy' : undefined,
    src: uri,
    alt: '',
    draggable: false,
    onError,
    style,
  });

/** Chromium has them from 88 on, the oldest televisions served have not. */
const knowsRatios = CSS.supports('aspect-ratio', '1');

/** A padding in percent is one of the width: it gives the box the height that the ratio would. */
function imageInBox(props: ImageProps) {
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
