import type { ImageProps, ImageStyle, StyleProp } from 'react-native';

export interface PictureProps extends Pick<ImageProps, 'fadeDuration'> {
  /** A picture's or a drawing's address. */
  readonly uri: string;
  readonly style?: StyleProp<ImageStyle>;
  readonly resizeMode?: 'cover' | 'contain';
  readonly onError?: () => void;
}
