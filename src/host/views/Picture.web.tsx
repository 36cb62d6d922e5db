import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { styledElement } from '../browser/styledElement';
import { FailedPicture } from './FailedPicture';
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

/**
 * Whether the edges of its parent give the picture its size. They stretch a `div`, but not an `img`, which
 * needs a width and a height for that.
 */
function isHeldByEdges(style: StyleProp<ImageStyle>): boolean {
  const { position, width, height, aspectRatio } = StyleSheet.flatten(style) ?? {};
  return position === 'absolute' && (width ?? height ?? aspectRatio) === undefined;
}

/** Shows the image at an address. SVGs also load as images, not as markup, so their scripts cannot run. */
export function Picture({ uri, placeholder, ...props }: PictureProps) {
  const { address, onError, onLoad, failed, onReturn } = useShownAddress({ uri, placeholder });
  const draw = knowsRatios ? image : imageInBox;
  return (
    <>
      {address ? draw({ ...props, uri: address, onError, onLoad }) : <View style={props.style} />}
      {failed.map((lost) => (
        <FailedPicture key={lost} uri={lost} Image={imageOnScreen} onReturn={onReturn} />
      ))}
    </>
  );
}

interface ImageProps extends Omit<PictureProps, 'placeholder'> {
  readonly uri: string;
  /** With `lazy`, the browser requests the image only when it is on the screen. */
  readonly loading?: 'lazy';
  readonly onError: () => void;
  readonly onLoad: () => void;
}

const image = ({ uri, style, resizeMode = 'cover', loading, onError, onLoad }: ImageProps) =>
  (isHeldByEdges(style) ? filling : sized)[resizeMode]({
    // an SVG in a `data:` address takes long to decode: with `lazy`, the browser paints the page first
    loading: uri.startsWith('data:') ? 'lazy' : loading,
    src: uri,
    alt: '',
    draggable: false,
    onError,
    onLoad,
    style,
  });

const imageOnScreen = (props: ImageProps) => image({ ...props, loading: 'lazy' });

/** False on the oldest supported televisions: Chromium knows `aspect-ratio` from version 88 on. */
const knowsRatios = CSS.supports('aspect-ratio', '1');

/** Replaces `aspect-ratio` by a padding in percent. Such a padding is relative to the width of the box. */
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
