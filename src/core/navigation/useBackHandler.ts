import { useEffect, useEffectEvent } from 'react';
import { host } from '../../host/host';

/** Asks the handler on the hardware back key, before those of what was drawn earlier; true ends the search. */
export function useBackHandler(handler: () => boolean): void {
  const answer = useEffectEvent(handler);
  useEffect(() => host.backHandler.addListener(() => answer()), []);
}
