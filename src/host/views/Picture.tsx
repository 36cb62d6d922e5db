/*
 * Draws pictures on devices. `useShownAddress` chooses the address to show and lists the failed
 * ones; `draw` then picks the view for the address, and a `FailedPicture` for each failed address
 * tries it again with the same `draw`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { SvgUri, SvgXml } from 'react-native-svg';
import { FailedPicture } from './FailedPicture';
import type { PictureProps } from './Picture.types';
import { svgMarkup } from './svgImage';
import { useShownAddress } from './useShownAddress';

/** The value of SVG's `preserveAspectRatio` for each resize mode. */
const ASPECT_RATIOS = { cover: 'xMidYMid slice', contain: 'xMidYMid meet', stretch: 'none' };

/** Shows the image at an address. SVGs need another view, because React Native's `Image` cannot show them. */
export function Picture({ uri, placeholder, ...props }: PictureProps) {
  const { address, onError, onLoad, failed, onReturn } = useShownAddress({ uri, placeholder });
  return (
    <>
      {draw({ ...props, uri: address, onError, onLoad })}
      {failed.map((lost) => (
        <FailedPicture key={lost} uri={lost} Image={draw} onReturn={onReturn} />
      ))}
    </>
  );
}

interface DrawingProps extends Omit<PictureProps, 'placeholder'> {
  readonly onError: () => void;
  readonly onLoad: () => void;
}

/**
 * Called as a function for the visible picture, and used as a component by `FailedPicture`. It
 * must therefore stay free of hooks and keep its identity between renders.
 */
function draw({ uri, onError, onLoad, style, ...props }: DrawingProps) {
  const drawing = uri && svgMarkup(uri);
  // An address counts as an SVG if it holds markup itself or contains ".svg" anywhere, so a query
  // after the file name does no harm.
  if (uri && !drawing && !uri.includes('.svg'))
    return <Image {...props} source={{ uri }} onError={onError} onLoad={onLoad} style={style} />;

  const preserveAspectRatio = ASPECT_RATIOS[props.resizeMode ?? 'cover'];
  const filling = { width: '100%', height: '100%', preserveAspectRatio } as const;
  return (
    <View style={[styles.box, StyleSheet.flatten(style)]}>
      {drawing ? <SvgXml xml={drawing} {...filling} /> : null}
      {uri && !drawing ? <SvgUri uri={uri} onError={onError} onLoad={onLoad} {...filling} /> : null}
    </View>
  );
}

/**
 * With `slice`, a drawing is enlarged until it covers the box; what reaches beyond the edges is
 * cut off.
 */
const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
