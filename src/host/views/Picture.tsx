import { Image, StyleSheet, View } from 'react-native';
import { SvgUri, SvgXml } from 'react-native-svg';
import type { PictureProps } from './Picture.types';
import { svgMarkup } from './svgImage';
import { useShownAddress } from './useShownAddress';

/** The value of SVG's `preserveAspectRatio` for each resize mode. */
const ASPECT_RATIOS = { cover: 'xMidYMid slice', contain: 'xMidYMid meet', stretch: 'none' };

/** Shows the image at an address. SVGs need another view, because React Native's `Image` cannot show them. */
export function Picture({ uri, placeholder, style, ...props }: PictureProps) {
  const { address, onError, onLoad } = useShownAddress({ uri, placeholder });
  const drawing = address && svgMarkup(address);
  if (address && !drawing && !address.includes('.svg'))
    return <Image {...props} source={{ uri: address }} onError={onError} onLoad={onLoad} style={style} />;

  const preserveAspectRatio = ASPECT_RATIOS[props.resizeMode ?? 'cover'];
  const filling = { width: '100%', height: '100%', preserveAspectRatio } as const;
  return (
    <View style={[styles.box, StyleSheet.flatten(style)]}>
      {drawing ? <SvgXml xml={drawing} {...filling} /> : null}
      {address && !drawing ? <SvgUri uri={address} onError={onError} onLoad={onLoad} {...filling} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
