import { type ComponentType, memo, useState } from 'react';
import { type ImageStyle, StyleSheet } from 'react-native';
import { reportLoaded, useRetry } from '../retries';

interface Props {
  readonly uri: string;
  readonly Image: ComponentType<{
    readonly uri: string;
    readonly style: ImageStyle;
    readonly onError: () => void;
    readonly onLoad: () => void;
  }>;
  /** Called when the picture has loaded. */
  readonly onReturn: (uri: string) => void;
}

/**
 * Requests a failed picture again, out of sight: the placeholder stays until the picture has loaded. In sight,
 * browsers would show their sign for a broken picture after each request.
 */
export const FailedPicture = memo(function FailedPicture({ uri, Image, onReturn }: Props) {
  const [failure, setFailure] = useState<object | undefined>({});
  useRetry(uri, failure, () => setFailure(undefined));
  if (failure) return null;

  const finish = () => {
    reportLoaded(uri);
    onReturn(uri);
  };
  return <Image uri={uri} style={styles.hidden} onError={() => setFailure({})} onLoad={finish} />;
});

// not too small to load: devices and browsers ignore a picture without a size
const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
