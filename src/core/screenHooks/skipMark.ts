import { omit } from 'es-toolkit';
import { skipHook } from './PresentHookPluginOneTime';
import type { HookPayload } from './types';

/** Asks the hooks that follow to be passed over. The item itself is shared, and stays as it is. */
export const markToSkip = (payload: HookPayload): HookPayload => ({
  ...payload,
  extensions: { ...payload?.extensions, skip_hook: true },
});

/** What a chain ends with may be kept on the device, where the mark would open every later door. */
export function withoutMark(payload: HookPayload, given: HookPayload): HookPayload {
  if (!skipHook(payload) || skipHook(given)) return payload;
  return { ...payload, extensions: omit(payload.extensions, ['skip_hook']) };
}
