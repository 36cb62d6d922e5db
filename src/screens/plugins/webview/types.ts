import type { HookCallback, HookPayload, HookPlugin } from '../../../core/screenHooks/types';

/** The props that are set only if the page is shown as a hook. */
export interface HookProps {
  readonly payload?: HookPayload;
  readonly callback?: HookCallback;
  readonly hookPlugin?: HookPlugin;
}

export interface WebViewScreenProps extends HookProps {
  /** The river, or the entry that was opened. */
  readonly screenData?: unknown;
}

export const getHooksProps = ({ payload, callback, hookPlugin }: WebViewScreenProps): HookProps => ({
  payload,
  callback,
  hookPlugin,
});
