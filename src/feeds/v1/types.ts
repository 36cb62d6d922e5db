import type { Storage } from '../../core/bridge/storage';

/** The device's data and storage, as the providers can use them. */
export interface PipesNativeBridge {
  appData(): Readonly<Record<string, unknown>>;
  getSessionStoreItem: Storage['getItem'];
  setSessionStoreItem: Storage['setItem'];
  getAllSessionItems: Storage['getAllItems'];
  getLocalStoreItem: Storage['getItem'];
  setLocalStoreItem: Storage['setItem'];
}

/** Created for each request. The provider sends its response or error through this object. */
export interface ProviderBridge extends PipesNativeBridge {
  sendResponse(data: unknown): void;
  throwError(error: unknown): void;
}

export type RequestParameters = Readonly<Record<string, string | undefined>>;

type Answering = (parameters: RequestParameters) => unknown;

/** The module of a plugin of type "data_source_provider". */
export interface PipesProvider {
  /** The scheme of the URLs that this provider loads. */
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
