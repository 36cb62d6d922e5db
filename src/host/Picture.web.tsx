import { Image } from 'react-native';
import type { PictureProps } from './Picture.types';

/** Drawings are images too, never markup of the page: what they hold cannot run there. */
export function Picture({ uri, ...props }: PictureProps) {
  return <Image {...props} source={{ uri }} />;
}
