import type { ImageProps, ImageStyle, StyleProp } from 'react-native';

export interface PictureProps extends Pick<ImageProps, 'fadeDuration'> {
  /** A picture's or a drawing's address. Without one, its box keeps its place and its colour. */
  readonly uri: string | null | undefined;
  readonly style?: StyleProp<ImageStyle>;
  readonly resizeMode?: 'cover' | 'contain' | 'stretch';
  /** Shown while the picture is missing or cannot be loaded. */
  readonly placeholder?: string | null;
}
