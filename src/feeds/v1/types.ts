import type { Storage } from '../../core/bridge/storage';

/** The device as the engine shows it to the providers. */
export interface PipesNativeBridge {
  appData(): Readonly<Record<string, unknown>>;
  getSessionStoreItem: Storage['getItem'];
  setSessionStoreItem: Storage['setItem'];
  getAllSessionItems: Storage['getAllItems'];
  getLocalStoreItem: Storage['getItem'];
  setLocalStoreItem: Storage['setItem'];
}

/** Serves one request: the provider answers through it. */
export interface ProviderBridge extends PipesNativeBridge {
  sendResponse(data: unknown): void;
  throwError(error: unknown): void;
}

export type RequestParameters = Readonly<Record<string, string | undefined>>;

type Answering = (parameters: RequestParameters) => unknown;

/** The module of a plugin of type "data_source_provider". */
export interface PipesProvider {
  /** The URL scheme that it serves. */
  readonly name: string;
  readonly manifest: { readonly handlers: readonly string[]; readonly help: object };
  readonly test?: { readonly testCommand: string; readonly requestMocks?: readonly object[] };
  readonly handler: (bridge: ProviderBridge) => Answering | Promise<Answering>;
}

export interface PipesEngineAnswer {
  readonly URL: string;
  readonly code: number;
  readonly response: unknown;
}
export type PipesEngineGet = (url: string, callback: (answer: PipesEngineAnswer) => void) => void;
