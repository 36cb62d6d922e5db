import { type ImageStyle, View } from 'react-native';
import { Picture } from '../../../host/views/Picture';
import type { PictureProps } from '../../../host/views/Picture.types';

export interface ElementImageViewProps extends Omit<PictureProps, 'uri' | 'style'> {
  readonly uri: string | undefined;
  readonly style?: ImageStyle;
}

/** Draws a picture; without one, its box keeps its place and its colour. */
export const ElementImageView = ({ uri, ...props }: ElementImageViewProps) =>
  uri && typeof uri === 'string' ? <Picture uri={uri} {...props} /> : <View style={props.style} />;
