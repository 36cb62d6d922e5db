import { useEffect, useEffectEvent } from 'react';
import { host } from '../../host/host';

/**
 * Calls the handler when the back key is pressed. The handler that was added last is called first. If it
 * returns true, the others are not called.
 */
export function useBackHandler(handler: () => boolean): void {
  const answer = useEffectEvent(handler);
  useEffect(() => host.backHandler.addListener(() => answer()), []);
}
