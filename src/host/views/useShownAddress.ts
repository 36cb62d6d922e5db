import { useCallback, useState } from 'react';
import { reportLoaded, useRetry } from '../retries';
import type { PictureProps } from './Picture.types';

/**
 * Returns the address of the picture, or of the placeholder if the picture has failed, or undefined if both
 * have failed.
 */
export function useShownAddress({ uri, placeholder }: Pick<PictureProps, 'uri' | 'placeholder'>) {
  const [failed, setFailed] = useState(NONE);
  // feeds and settings may contain other values than texts
  const candidates = [uri, placeholder].filter((value) => value && typeof value === 'string') as string[];
  const address = candidates.find((candidate) => !failed.includes(candidate));
  const [wanted] = candidates;
  useRetry(wanted, address === wanted ? undefined : failed, () => setFailed(RETRIED));

  // react-native-svg fetches an SVG again whenever it gets a new function
  const onError = useCallback(() => address && setFailed([...failed, address]), [address, failed]);
  const onLoad = useCallback(() => address && reportLoaded(address), [address]);

  return { address, onError, onLoad, isAskedAgain: failed === RETRIED };
}

const NONE: readonly string[] = [];
const RETRIED: readonly string[] = [];
