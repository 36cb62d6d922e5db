import { Image } from 'react-native';

/** Drawn as an image, never as markup of the page: what the drawing holds cannot run there. */
export function RemoteSvg({ uri, size }: { uri: string; size: number }) {
  return <Image source={{ uri }} style={{ width: size, height: size }} resizeMode="contain" />;
}
