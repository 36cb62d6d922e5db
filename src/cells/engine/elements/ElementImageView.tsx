import { isEqual } from 'es-toolkit';
import { memo } from 'react';
import { Image, type ImageProps, type ImageStyle, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { svgMarkup } from '../../../core/utils/svgImage';

export interface ElementImageViewProps extends Pick<ImageProps, 'resizeMode' | 'fadeDuration' | 'onError'> {
  readonly uri: string | undefined;
  readonly style?: ImageStyle;
}

/** Draws a picture; without one, its box keeps its place and its colour. */
export const ElementImageView = memo(function ElementImageView({
  uri,
  style,
  ...props
}: ElementImageViewProps) {
  if (!uri) return <View style={style} />;

  const drawing = svgMarkup(uri);
  if (!drawing) return <Image {...props} source={{ uri }} style={style} />;
  return (
    <View style={style}>
      <SvgXml xml={drawing} width="100%" height="100%" />
    </View>
  );
}, isEqual);
