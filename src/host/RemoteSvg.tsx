import { SvgUri } from 'react-native-svg';

/** A drawing from the network. */
export function RemoteSvg({ uri, size }: { uri: string; size: number }) {
  return <SvgUri uri={uri} width={size} height={size} />;
}
