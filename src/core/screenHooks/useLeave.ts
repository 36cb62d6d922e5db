import { useIsShown, useNavigationSource } from '../navigation/useNavigation';
import type { HookScreenProps } from './types';

/**
 * Returns a function that closes the screen. If the screen was opened as a hook, the hook is cancelled.
 * Otherwise the app goes back, and further calls do nothing.
 */
export function useLeave({ callback, payload }: Partial<Pick<HookScreenProps, 'callback' | 'payload'>>) {
  const { get } = useNavigationSource();
  const isShown = useIsShown();
  return (): void => {
    if (callback) callback({ success: false, payload });
    else if (isShown()) get().goBack();
  };
}
