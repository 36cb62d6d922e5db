import type { ImageProps, ImageStyle, StyleProp } from 'react-native';

export interface PictureProps extends Pick<ImageProps, 'fadeDuration'> {
  /** The address of a picture or an SVG. Without an address, the empty box keeps its size and background. */
  readonly uri: string | null | undefined;
  readonly style?: StyleProp<ImageStyle>;
  readonly resizeMode?: 'cover' | 'contain' | 'stretch';
  /** The address of an image to show while `uri` is missing or cannot be loaded. */
  readonly placeholder?: string | null;
}
