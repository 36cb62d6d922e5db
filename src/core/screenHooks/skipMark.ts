import { omit } from 'es-toolkit';
import type { HookPayload } from './types';

/** The mark in an item that tells its hooks not to run. */
export const skipHook = (payload: HookPayload): unknown => payload?.extensions?.skip_hook;

/**
 * Returns a copy of the item with a mark that tells the next hooks not to run. Other code shares the original
 * item, so it must not change.
 */
export const markToSkip = (payload: HookPayload): HookPayload => ({
  ...payload,
  extensions: { ...payload?.extensions, skip_hook: true },
});

/**
 * Removes the mark when the chain ends. The item may be stored on the device, and with the mark its hooks
 * would never run again.
 */
export function withoutMark(payload: HookPayload, given: HookPayload): HookPayload {
  if (!skipHook(payload) || skipHook(given)) return payload;
  return { ...payload, extensions: omit(payload.extensions, ['skip_hook']) };
}
