import { useLayoutEffect, useState } from 'react';
import { CAST_STATE, type CastSession, type CastState } from '../../host/castKit.types';
import type { Unsubscribe } from '../../host/contract';
import { host } from '../../host/host';

/** Without a cast kit in the host, the state is "no devices available". */
export const useCastState = (): CastState =>
  useWatched<CastState>(host.castKit?.watchState, CAST_STATE.NO_DEVICES_AVAILABLE);

export const useCastSession = (): CastSession | null => useWatched(host.castKit?.watchSession, null);

function useWatched<T>(watch: ((listener: (value: T) => void) => Unsubscribe) | undefined, initial: T): T {
  const [value, setValue] = useState(initial);
  // a layout effect: some hosts call the listener at once, so the first painted frame shows the right value
  useLayoutEffect(() => watch?.(setValue), [watch]);
  return value;
}
