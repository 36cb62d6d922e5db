import type { ImageProps, ImageStyle, StyleProp } from 'react-native';

export interface PictureProps extends Pick<ImageProps, 'fadeDuration'> {
  /** A picture's or a drawing's address. */
  readonly uri: string;
  readonly style?: StyleProp<ImageStyle>;
  readonly resizeMode?: 'cover' | 'contain';
  /** Shown while the picture cannot be loaded; without it, its box keeps its place and its colour. */
  readonly placeholder?: string;
}
