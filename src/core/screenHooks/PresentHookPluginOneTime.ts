import { localStorage } from '../bridge/storage';
import type { Section } from '../types/configuration';

/** Remembers on the device that a hook's screen was shown, if it is configured to be shown only once. */
export function PresentHookPluginOneTime(
  identifier: string,
  screenId: string | undefined,
  general?: Section,
) {
  const key = `hook_shown_${screenId}`;
  const isEnabled = () => general?.show_hook_once === true || general?.show_hook_once === 'true';

  return {
    isEnabled,
    shouldPresentScreen: async (): Promise<boolean> =>
      !isEnabled() || !(await localStorage.getItem(key, identifier)),
    onFinishHookSuccessfully: async (): Promise<void> => {
      if (isEnabled()) await localStorage.setItem(key, true, identifier);
    },
  };
}
