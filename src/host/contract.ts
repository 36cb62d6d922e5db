import type { CastDevice, CastSession, CastState } from './castKit.types';

/**
 * Everything the app asks of the host it runs in. `native/` fills the contract from native modules, `browser/` from
 * the page. Optional modules may be missing; the app then does without them.
 */
export interface HostModules {
  LumenoCommunicationModule?: LumenoCommunicationModule;
  LocalStorage: HostStorage & HostKeychain;
  SessionStorage: HostStorage;
  AnalyticsBridge?: AnalyticsBridge;
  AppLoaderBridge?: { getFile(kind: string, options: null): Promise<string> };
  OfflineAssetsBridge?: OfflineAssetsBridge;
  OfflineContentModule?: OfflineContentModule;
  PluginsManagerBridge?: PluginsManagerBridge;
  castKit?: CastKit;
  /** Named events from the host: "handleOpenUrl" {url}, "onTvKeyDown", and the `OFFLINE_CONTENT_EVENTS`. */
  events: HostEvents;
  network: NetworkInformation;
  appState: AppStateMonitor;
  backHandler: BackHandler;
  linking: Linking;
  dialogs: Dialogs;
  locale: HostLocale;
  /** Posts to the address without waiting, also while the page closes. False when it was refused. */
  sendBeacon?(url: string): boolean;
  /** Takes every log record; without it they go to the console. */
  log?(record: LogRecord): void;
}

export interface LogRecord {
  readonly level: 'log' | 'debug' | 'info' | 'warning' | 'error';
  readonly category: string;
  readonly subsystem: string;
  readonly message: string;
  readonly data?: unknown;
  readonly exception?: unknown;
  readonly context?: object;
  /** A trace record, of interest to the app's developers alone. */
  readonly jsOnly?: boolean;
}

/** Constants of the device and account, and the events that the app sends. */
export interface LumenoCommunicationModule {
  lumenoEvent(name: string, payload: object): void;
  [constant: string]: unknown;
}

export interface HostStorage {
  getItem(key: string, namespace: string): Promise<string | null | undefined>;
  setItem(key: string, value: string, namespace: string): Promise<unknown>;
  removeItem(key: string, namespace: string): Promise<unknown>;
  getAllItems?(namespace: string): Promise<Record<string, string> | string | null>;
  /** Android's name for `getAllItems`. */
  getNamespace?(namespace: string): Promise<Record<string, string> | string | null>;
}

export interface HostKeychain {
  getKeychainItem(key: string, namespace: string): Promise<string | null | undefined>;
  setKeychainItem(key: string, value: string, namespace: string): Promise<boolean>;
  removeKeychainItem(key: string, namespace: string): Promise<boolean>;
}

export interface AnalyticsBridge {
  postEvent(name: string, properties: object): void;
  setPlugins?(...args: unknown[]): void;
  /** False while the user wants nothing to be counted. */
  isCounting?(): boolean;
}

export interface OfflineAssetsBridge {
  getFilesDirectory(): Promise<string>;
  storeFiles(
    files: readonly { file: string; url: string }[],
    options: { abortOnFail: boolean },
  ): Promise<Record<string, unknown> | Record<string, unknown>[]>;
  delete(path: string): Promise<unknown>;
  /** The files that can be shown now. Without it, those that were stored are taken to be there. */
  getStoredFiles?(): Promise<readonly string[]>;
}

/** Keeps programmes on the device. The player view plays them from there, by their entry's id. */
export interface OfflineContentModule {
  getAllStates(): Promise<readonly OfflineItemRecord[]>;
  /** Completes once the download is accepted. */
  enqueueItem(entry: OfflineContentEntry): Promise<unknown>;
  /** Completes once the download has stopped and is forgotten. */
  cancelItem(identifier: EntryId): Promise<unknown>;
  deleteItem(identifier: EntryId): Promise<unknown>;
}

type EntryId = string | number;

export interface OfflineContentEntry {
  readonly id?: EntryId;
  readonly content?: { readonly src?: string; readonly type?: string };
}

export interface OfflineItemRecord {
  readonly identifier: EntryId;
  readonly state: string;
}

export const OFFLINE_CONTENT_EVENTS = {
  /** {identifier, state} */
  ItemStateChanged: 'OfflineContentModule:ItemStateChanged',
  /** {identifier, state, progress}: from 0 to 1, or -1 when the host cannot tell. */
  ItemProgressChanged: 'OfflineContentModule:ItemProgressChanged',
} as const;

/** Finds the cast devices of the local network and plays on them. */
export interface CastKit {
  /** Calls the listener with the present state, then with every change. */
  watchState(listener: (state: CastState) => void): Unsubscribe;
  /** The same for the session, which is there once a device is connected. */
  watchSession(listener: (session: CastSession | null) => void): Unsubscribe;
  /** Tells of a session's end before it comes. */
  onSessionEnding(listener: () => void): Unsubscribe;
  getDevices(): Promise<readonly CastDevice[] | null>;
  /** Settles once the request has been taken; the state tells how it went. */
  startSession(deviceId: string): Promise<unknown>;
  endSession(): Promise<unknown>;
}

export interface PluginsManagerBridge {
  enablePlugin(identifier: string): Promise<unknown>;
  disablePlugin(identifier: string): Promise<unknown>;
  enableAllPlugins(argument: unknown): Promise<unknown>;
  disableAllPlugins(argument: unknown): Promise<unknown>;
  /** Null for a plugin that cannot be switched. */
  isPluginEnabled?(identifier: string): Promise<boolean | null>;
}

export interface HostEvents {
  addListener<Payload>(name: string, listener: (payload: Payload) => void): Unsubscribe;
  /** False for an event whose sender this host lacks. */
  isSent?(name: string): boolean;
}

export type Unsubscribe = () => void;

export interface ConnectionInfo {
  readonly type: string;
  readonly isConnected: boolean | null;
  readonly isInternetReachable: boolean | null;
  /** Present from the first report on, offline too. */
  readonly details: object | null;
}

export interface NetworkInformation {
  /** Calls the listener with the present state, then with every change. */
  addListener(listener: (info: ConnectionInfo) => void): Unsubscribe;
}

export type ForegroundState = 'active' | 'inactive' | 'background';

export interface AppStateMonitor {
  readonly currentState: ForegroundState;
  addListener(listener: (state: ForegroundState) => void): Unsubscribe;
}

export interface BackHandler {
  /** The most recent listener is asked first; a true answer ends the search. */
  addListener(listener: () => boolean): Unsubscribe;
}

export interface Linking {
  getInitialURL(): Promise<string | null>;
  /** Refuses addresses that would run or read in the app's own page. */
  openURL(url: string): Promise<unknown>;
  canOpenURL(url: string): Promise<boolean>;
}

export interface AlertButton {
  readonly text: string;
  readonly style?: 'default' | 'cancel' | 'destructive';
  readonly onPress?: () => void;
}

export interface Dialogs {
  /** At most three buttons. `onDismiss` is called when the dialog goes without an answer. */
  alert(title: string, message?: string, buttons?: readonly AlertButton[], onDismiss?: () => void): void;
  share(content: { title?: string; message?: string; url?: string }): Promise<{ action: string }>;
}

interface HostLocale {
  /** The device's locale, written with an underscore: "pt_BR". */
  readonly identifier: string;
}
