import { Image, StyleSheet, View } from 'react-native';
import { SvgUri, SvgXml } from 'react-native-svg';
import type { PictureProps } from './Picture.types';
import { svgMarkup } from './svgImage';
import { useShownAddress } from './useShownAddress';

/** Draws an image address; drawings need the vector view. */
export function Picture({ uri, placeholder, style, ...props }: PictureProps) {
  const { address, onError } = useShownAddress({ uri, placeholder });
  const drawing = address && svgMarkup(address);
  if (address && !drawing && !address.includes('.svg'))
    return <Image {...props} source={{ uri: address }} onError={onError} style={style} />;

  const size = { width: '100%', height: '100%' } as const;
  return (
    <View style={StyleSheet.flatten(style)}>
      {drawing ? <SvgXml xml={drawing} {...size} /> : null}
      {address && !drawing ? <SvgUri uri={address} onError={onError} {...size} /> : null}
    </View>
  );
}
