import type { ImageProps, ImageStyle, StyleProp } from 'react-native';

export interface PictureProps extends Pick<ImageProps, 'resizeMode' | 'fadeDuration' | 'onError'> {
  /** A picture's or a drawing's address. */
  readonly uri: string;
  readonly style?: StyleProp<ImageStyle>;
}
