import { useCallback, useState, useSyncExternalStore } from 'react';
import { countNetworkReturns, onNetworkReturn } from '../networkReturn';
import type { PictureProps } from './Picture.types';

/**
 * Returns the address of the picture, or of the placeholder if the picture has failed, or undefined if both
 * have failed. Failed addresses are tried again each time the network returns.
 */
export function useShownAddress({ uri, placeholder }: Pick<PictureProps, 'uri' | 'placeholder'>) {
  const returns = useSyncExternalStore(onNetworkReturn, countNetworkReturns);
  const [failures, setFailures] = useState({ returns, addresses: NONE });
  const failed = failures.returns === returns ? failures.addresses : NONE;
  // feeds and settings may contain other values than texts
  const address = [uri, placeholder].find(
    (candidate) => candidate && typeof candidate === 'string' && !failed.includes(candidate),
  );

  // react-native-svg fetches an SVG again whenever it gets a new `onError` function
  const onError = useCallback(
    () => address && setFailures({ returns, addresses: [...failed, address] }),
    [address, failed, returns],
  );

  return { address, onError, isAskedAgain: failures.addresses.length > failed.length };
}

const NONE: readonly string[] = [];
