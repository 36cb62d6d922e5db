import { useLayoutEffect, useState } from 'react';
import { CAST_STATE, type CastSession, type CastState } from '../../host/castKit.types';
import type { Unsubscribe } from '../../host/contract';
import { host } from '../../host/host';

/** A host without a cast kit has no devices. */
export const useCastState = (): CastState =>
  useWatched<CastState>(host.castKit?.watchState, CAST_STATE.NO_DEVICES_AVAILABLE);

export const useCastSession = (): CastSession | null => useWatched(host.castKit?.watchSession, null);

function useWatched<T>(watch: ((listener: (value: T) => void) => Unsubscribe) | undefined, initial: T): T {
  const [value, setValue] = useState(initial);
  // hosts that know the value tell it at once: nothing else is painted before
  useLayoutEffect(() => watch?.(setValue), [watch]);
  return value;
}
