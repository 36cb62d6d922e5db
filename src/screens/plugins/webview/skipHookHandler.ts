import type { General } from './contexts';

/** After a page with `run_hook_once`, no web page is shown as a hook until the app starts again. */
export const skipHookHandler = {
  shouldSkipHook: false,
  setShouldSkipHookProperty(general: Pick<General, 'run_hook_once'>): void {
    if (general.run_hook_once) skipHookHandler.shouldSkipHook = true;
  },
};
