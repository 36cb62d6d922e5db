import { takeWhile, uniq } from 'es-toolkit';
import { useCallback, useState } from 'react';
import { reportLoaded } from '../retries';
import type { PictureProps } from './Picture.types';

/**
 * Returns the address of the picture, or of the placeholder if the picture has failed, or undefined if both
 * have failed. A `FailedPicture` for each of the `failed` addresses brings them back.
 */
export function useShownAddress({ uri, placeholder }: Pick<PictureProps, 'uri' | 'placeholder'>) {
  const [failures, setFailures] = useState(NONE);
  // feeds and settings may contain other values than texts
  const candidates = uniq([uri, placeholder]).filter(
    (value) => value && typeof value === 'string',
  ) as string[];
  const failed = takeWhile(candidates, (candidate) => failures.includes(candidate));
  const address = candidates[failed.length];

  // react-native-svg fetches an SVG again whenever it gets a new function
  const onError = useCallback(() => address && setFailures((known) => [...known, address]), [address]);
  const onLoad = useCallback(() => address && reportLoaded(address), [address]);
  const onReturn = useCallback(
    (returned: string) => setFailures((known) => known.filter((failure) => failure !== returned)),
    [],
  );

  return { address, onError, onLoad, failed, onReturn };
}

const NONE: readonly string[] = [];
