import type { ComponentType } from 'react';
import type { RiverRecord, ScreenHookEntry } from '../types/configuration';

// biome-ignore lint/suspicious/noExplicitAny: the item that is being opened, which earlier hooks may have changed
export type HookPayload = any;

/** The answer of a hook. */
export interface HookCallbackPayload {
  readonly success: boolean;
  readonly error?: unknown;
  /**
   * The payload for the next hook, or for the screen after the last hook. If it is missing or empty, the hook's
   * own payload is passed on.
   */
  readonly payload?: HookPayload;
  /** Called after the answer has been handled. */
  readonly callback?: () => void;
}
export type HookCallback = (result: HookCallbackPayload) => void;

/** The module of a plugin that runs before a screen opens and may stop it. */
export interface HookPluginModule {
  /** The hook's screen. */
  readonly Component?: ComponentType<HookScreenProps>;
  /** True: the screen covers the whole app. False: the screen is rendered, but not visible. */
  readonly presentFullScreen?: boolean;
  /** Keeps the nav bar visible above a full-screen hook. */
  readonly showNavBar?: boolean;
  readonly isFlowBlocker?: () => boolean;
  /** The hook does not run if this function returns true. */
  readonly skipHook?: (payload: HookPayload) => boolean;
  /** The hook also runs while the device is offline, because it needs no network. */
  readonly worksOffline?: boolean;
  /** Runs a hook that has no screen. */
  readonly run?: (payload: HookPayload, callback: HookCallback, configuration: unknown) => unknown;
  /** Decides in the background, and calls `presentUI` when its screen must show. */
  readonly runInBackground?: (
    payload: HookPayload,
    callback: HookCallback,
    hookPlugin: HookPlugin,
    presentUI: () => void,
  ) => unknown;
  /** Runs before every player screen. */
  readonly hasPlayerHook?: boolean;
  readonly weight?: number;
}

/** One hook of a chain: its entry, merged with the record of its screen and its plugin's module. */
export type HookPlugin = ScreenHookEntry &
  Partial<RiverRecord> & {
    readonly module: HookPluginModule;
    readonly configuration: unknown;
  };

/** The data that the hook's screen is opened with. */
export interface HookScreenData {
  readonly hookPlugin: HookPlugin;
  readonly payload: HookPayload;
  readonly callback: HookCallback;
}

export interface HookScreenProps extends HookScreenData {
  readonly configuration: unknown;
  readonly focused?: boolean;
  readonly parentFocus?: object;
}
