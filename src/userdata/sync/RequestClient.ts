/*
 * Collects the parts of a request through setters that return the client for chaining, then sends
 * it with sendRequest. The values stay after sending, so a reused client sends them again unless
 * they are replaced.
 */
import { http } from '../../core/utils/http';
import { pluginsLogger } from '../../core/utils/logger';
import { NETWORK_TIMEOUT } from '../../feeds/client/constants';

/**
 * Exists at run time for the check in forRequestType, and the type of the same name is derived
 * from its keys.
 */
export const RequestType = { POST: 'POST', GET: 'GET' } as const;
export type RequestType = keyof typeof RequestType;

const logger = pluginsLogger.addSubsystem('plugins/sync');

export interface SyncResponse {
  readonly status: number;
  readonly data: unknown;
}

/** Sends an event to a sync service, or reads a feed from it. */
export class RequestClient {
  private url: string | undefined;
  private type: RequestType = RequestType.POST;
  private body: unknown;
  private config: object = {};

  forBaseUrl(url: string | undefined): this {
    this.url = url;
    return this;
  }

  forRequestType(type: RequestType): this {
    // Looks at own keys only, so an inherited name such as toString is rejected.
    if (!Object.hasOwn(RequestType, type)) throw new Error(`Error: Can not add request type: ${type}`);
    this.type = type;
    return this;
  }

  addData(body: unknown): this {
    this.body = body;
    return this;
  }

  addConfig(config: object): this {
    this.config = config;
    return this;
  }

  async sendRequest(): Promise<SyncResponse> {
    const { url, type } = this;
    // The method is async, so the caller gets a rejected promise here, not a direct throw.
    if (!url) throw new Error('Error: Can not start request build: Check baseUrl. Item not exist');

    logger.debug({
      message: `Client build request requestType: ${type}, url: ${url}`,
      data: { url, type },
    });
    // The config reaches only GET and the body only POST, which has a fixed timeout.
    return type === RequestType.GET
      ? http.get(url, this.config)
      : http.post(url, this.body, { timeout: NETWORK_TIMEOUT });
  }
}
