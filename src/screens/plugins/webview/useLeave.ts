import { useState } from 'react';
import { useNavigationSource } from '../../../core/navigation/useNavigation';
import type { HookProps } from './types';

/** Closes the page: a hook is cancelled, a screen goes back, once however often it is asked. */
export function useLeave({ callback, payload }: HookProps): () => void {
  const { get } = useNavigationSource();
  const [route] = useState(() => get().currentRoute);
  return () => {
    if (callback) callback({ success: false, payload });
    else if (get().currentRoute === route) get().goBack();
  };
}
