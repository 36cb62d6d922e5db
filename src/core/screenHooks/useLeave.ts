import { useIsShown, useNavigationSource } from '../navigation/useNavigation';
import type { HookScreenProps } from './types';

/** Closes a screen that may stand as a hook: a hook is cancelled, a screen goes back, once however often it is asked. */
export function useLeave({ callback, payload }: Partial<Pick<HookScreenProps, 'callback' | 'payload'>>) {
  const { get } = useNavigationSource();
  const isShown = useIsShown();
  return (): void => {
    if (callback) callback({ success: false, payload });
    else if (isShown()) get().goBack();
  };
}
