import type { General } from './contexts';

/** Remembers, until the app ends, that one page was to be the last that shows as a hook. */
export const skipHookHandler = {
  shouldSkipHook: false,
  setShouldSkipHookProperty(general: Pick<General, 'run_hook_once'>): void {
    if (general.run_hook_once) skipHookHandler.shouldSkipHook = true;
  },
};
