import { useEffect } from 'react';
import { host } from '../../host/host';

/** Asks the handler on the hardware back key, before those registered earlier; true ends the search. */
export function useBackHandler(handler: () => boolean): void {
  useEffect(() => host.backHandler.addListener(handler), [handler]);
}
