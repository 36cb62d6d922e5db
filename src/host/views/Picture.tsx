import { Image, StyleSheet, View } from 'react-native';
import { SvgUri, SvgXml } from 'react-native-svg';
import type { PictureProps } from './Picture.types';
import { svgMarkup } from './svgImage';

/** Draws an image address; drawings need the vector view. */
export function Picture({ uri, style, ...props }: PictureProps) {
  const drawing = svgMarkup(uri);
  if (!drawing && !uri.includes('.svg')) return <Image {...props} source={{ uri }} style={style} />;

  const size = { width: '100%', height: '100%' } as const;
  return (
    <View style={StyleSheet.flatten(style)}>
      {drawing ? <SvgXml xml={drawing} {...size} /> : <SvgUri uri={uri} {...size} />}
    </View>
  );
}
