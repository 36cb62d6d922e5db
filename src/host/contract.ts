import type { CastDevice, CastSession, CastState } from './castKit.types';

/**
 * Everything that the app needs from its host. `native/` implements these modules with native code,
 * `browser/` with the functions of the page. The app also works without the optional modules.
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
  /**
   * Sends a POST request without waiting for the response, even while the page closes. Returns false when the
   * browser refuses the request.
   */
  sendBeacon?(url: string): boolean;
  /** Receives every log record. On hosts without this function, log records go to the console. */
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
  /** True for trace records, which only the app's developers need. */
  readonly jsOnly?: boolean;
}

/** Holds constants of the device and the account, and takes the events that the app sends to the host. */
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
  /** Calls the listener whenever another tab of the browser has changed the item. Other hosts have no tabs. */
  watchOtherTabs?(key: string, namespace: string, listener: () => void): void;
}

export interface HostKeychain {
  getKeychainItem(key: string, namespace: string): Promise<string | null | undefined>;
  setKeychainItem(key: string, value: string, namespace: string): Promise<boolean>;
  removeKeychainItem(key: string, namespace: string): Promise<boolean>;
}

export interface AnalyticsBridge {
  postEvent(name: string, properties: object): void;
  setPlugins?(...args: unknown[]): void;
  /** Returns false while the user has switched analytics off. */
  isCounting?(): boolean;
}

export interface OfflineAssetsBridge {
  getFilesDirectory(): Promise<string>;
  storeFiles(
    files: readonly { file: string; url: string }[],
    options: { abortOnFail: boolean },
  ): Promise<Record<string, unknown> | Record<string, unknown>[]>;
  delete(path: string): Promise<unknown>;
  /**
   * Resolves with the stored files that can be shown now. On hosts without this function, the app assumes
   * that every stored file is still there.
   */
  getStoredFiles?(): Promise<readonly string[]>;
}

/** Downloads programmes to the device. The player view finds a stored programme by its entry's id. */
export interface OfflineContentModule {
  /**
   * Called before the first download button appears, which waits for this function. The host then removes this
   * module if the device refuses to store anything.
   */
  prepare?(): Promise<void>;
  getAllStates(): Promise<readonly OfflineItemRecord[]>;
  /** Resolves once the download is accepted. */
  enqueueItem(entry: OfflineContentEntry): Promise<unknown>;
  /** Resolves once the download has stopped and its data is deleted. */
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
  /** {identifier, state, progress}: progress goes from 0 to 1, or is -1 when the host does not know it. */
  ItemProgressChanged: 'OfflineContentModule:ItemProgressChanged',
} as const;

/** Finds cast devices in the local network and plays media on them. */
export interface CastKit {
  /** Calls the listener with the present state, then with every change. */
  watchState(listener: (state: CastState) => void): Unsubscribe;
  /** Calls the listener with the present session, then with every change. Null means no connected device. */
  watchSession(listener: (session: CastSession | null) => void): Unsubscribe;
  /** Calls the listener shortly before a session ends. */
  onSessionEnding(listener: () => void): Unsubscribe;
  getDevices(): Promise<readonly CastDevice[] | null>;
  /** Resolves once the request is accepted. `watchState` reports whether the connection succeeds. */
  startSession(deviceId: string): Promise<unknown>;
  endSession(): Promise<unknown>;
}

export interface PluginsManagerBridge {
  enablePlugin(identifier: string): Promise<unknown>;
  disablePlugin(identifier: string): Promise<unknown>;
  enableAllPlugins(argument: unknown): Promise<unknown>;
  disableAllPlugins(argument: unknown): Promise<unknown>;
  /** Resolves with null for a plugin that cannot be switched on and off. */
  isPluginEnabled?(identifier: string): Promise<boolean | null>;
}

export interface HostEvents {
  addListener<Payload>(name: string, listener: (payload: Payload) => void): Unsubscribe;
  /** Returns false for an event that never comes, because this host lacks the module that sends it. */
  isSent?(name: string): boolean;
}

export type Unsubscribe = () => void;

export interface ConnectionInfo {
  readonly type: string;
  readonly isConnected: boolean | null;
  readonly isInternetReachable: boolean | null;
  /** Null only until the state of the network is known. An offline device reports details too. */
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
  /** The back key calls the newest listener first, and stops at the first listener that returns true. */
  addListener(listener: () => boolean): Unsubscribe;
}

export interface Linking {
  getInitialURL(): Promise<string | null>;
  /** Rejects addresses that could run a script or read data in the app's own page. */
  openURL(url: string): Promise<unknown>;
  canOpenURL(url: string): Promise<boolean>;
}

export interface AlertButton {
  readonly text: string;
  readonly style?: 'default' | 'cancel' | 'destructive';
  readonly onPress?: () => void;
}

export interface Dialogs {
  /** Shows at most three buttons. Calls `onDismiss` when the dialog closes without a pressed button. */
  alert(title: string, message?: string, buttons?: readonly AlertButton[], onDismiss?: () => void): void;
  share(content: { title?: string; message?: string; url?: string }): Promise<{ action: string }>;
}

interface HostLocale {
  /** The device's locale, written with an underscore: "pt_BR". */
  readonly identifier: string;
}
