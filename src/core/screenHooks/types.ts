import type { ComponentType } from 'react';
import type { RiverRecord, ScreenHookEntry } from '../types/configuration';

// biome-ignore lint/suspicious/noExplicitAny: the item being opened, as the hooks before have left it
export type HookPayload = any;

/** What a hook ends with. */
export interface HookCallbackPayload {
  readonly success: boolean;
  readonly error?: unknown;
  /** What the next hook, and at last the screen, is opened with; the hook's own payload when absent. */
  readonly payload?: HookPayload;
  /** Called once the result has been acted on. */
  readonly callback?: () => void;
}
export type HookCallback = (result: HookCallbackPayload) => void;

/** The module of a plugin that runs before a screen opens and may stop it. */
export interface HookPluginModule {
  /** The hook's screen. */
  readonly Component?: ComponentType<HookScreenProps>;
  /** True: over the whole screen. False: drawn, but not seen. */
  readonly presentFullScreen?: boolean;
  /** Keeps the nav bar beside a full-screen hook. */
  readonly showNavBar?: boolean;
  readonly isFlowBlocker?: () => boolean;
  /** Leaves the hook out when it answers true. */
  readonly skipHook?: (payload: HookPayload) => boolean;
  /** The hook guards also while the device is offline: it needs no network. */
  readonly worksOffline?: boolean;
  /** A hook without a screen. */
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

/** One link of a chain of hooks: its entry, over the river of its screen, with its plugin's module. */
export type HookPlugin = ScreenHookEntry &
  Partial<RiverRecord> & {
    readonly module: HookPluginModule;
    readonly configuration: unknown;
  };

/** What the hook's screen is opened with. */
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
