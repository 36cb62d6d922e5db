/*
 * Turns a feed URL into a finished request and hands it to the client that can load it. Both
 * request methods take the same path: they remove `ctx` from the URL, let a `PipesRequestBuilder`
 * make the parameters and headers, log the request, send it and reduce the answer to `response`
 * and `code`. The builder works from the endpoints and context resolver held here, while the
 * plugins decide who serves a get request. The setters replace these values between requests.
 */
import type { PipesEndpoints } from '../../core/types/configuration';
import type { PluginRecord } from '../../core/types/plugin';
import { namesOf, vettoPipesClientLogger } from '../loggers';
import { createError } from '../requestErrors';
import { HTTP_METHODS } from './constants';
import {
  type DataAnswer,
  getClientForGetMethod,
  getClientForPostMethod,
  type RequestOptions,
} from './dataClients';
import type { ContextResolver } from './getContext';
import { PipesRequestBuilder } from './PipesRequestBuilder';
import { dropUrlParams, type PipesRequestParams, safeMerge } from './requestParams';

interface ClientOptions {
  readonly endpoints: PipesEndpoints | null;
  readonly getContext: ContextResolver;
  readonly plugins: readonly PluginRecord[];
}

export interface ClientAnswer {
  readonly response: unknown;
  readonly code: unknown;
}

/** Loads feeds for layouts that list their endpoints. Refuses a URL that matches no endpoint. */
export class VettoPipesClient {
  private endpoints: PipesEndpoints | null;
  private getContext: ContextResolver;
  private plugins: readonly PluginRecord[];

  constructor({ endpoints, getContext, plugins }: ClientOptions) {
    this.endpoints = endpoints;
    this.getContext = getContext;
    this.plugins = plugins;
  }

  setEndpoints(endpoints: PipesEndpoints | null): void {
    this.endpoints = endpoints;
  }

  setGetContext(getContext: ContextResolver): void {
    this.getContext = getContext;
  }

  setPlugins(plugins: readonly PluginRecord[]): void {
    this.plugins = plugins;
  }

  async get(givenUrl: string, options: RequestOptions = {}): Promise<ClientAnswer> {
    // A `ctx` that is already in the URL is dropped before the builder sees it: `/a?ctx=x&page=2`
    // becomes `/a?page=2`. The same shortened URL is then used for building, logging and loading.
    const url = dropUrlParams(['ctx'], givenUrl);
    const request = await this.getRequestBuilder().build(url, true, HTTP_METHODS.GET);
    log('performing get request', url, request);
    return toClientAnswer(await this.getClientForGet(url).get(url, withRequest(options, request)));
  }

  async post(givenUrl: string, body: object = {}): Promise<ClientAnswer> {
    const url = dropUrlParams(['ctx'], givenUrl);
    const request = await this.getRequestBuilder().build(url, true, HTTP_METHODS.POST, body);
    log('performing post request', url, request);
    // `data` is sent as the body, so it is taken out of the options, which keep only the
    // parameters and headers.
    const { data, ...options } = request;
    return toClientAnswer(await this.getClientForPost(givenUrl).post(url, data, options));
  }

  /**
   * Throws instead of returning undefined. Inside `get` the error becomes a rejected promise, and
   * it comes only after the request was built.
   */
  getClientForGet(url: string) {
    const client = getClientForGetMethod(url, this.plugins);
    if (!client) {
      throw createError(
        404,
        `the plugin required for ${url} was not found, or doesn't have a getDataSource method`,
      );
    }
    return client;
  }

  getClientForPost(url: string) {
    return getClientForPostMethod(url);
  }

  /**
   * A new builder for each request picks up the latest values from the setters. A request that
   * already has its builder keeps the old ones.
   */
  getRequestBuilder(): PipesRequestBuilder {
    return new PipesRequestBuilder({ endpoints: this.endpoints, getContext: this.getContext });
  }
}

/**
 * On equal names the built values win over the caller's: `{a: 1}` in the options and `{a: 2}` in
 * the request give `{a: 2}`. Either side may be undefined.
 */
const withRequest = (options: RequestOptions, request: PipesRequestParams): RequestOptions => ({
  ...options,
  params: safeMerge(options.params, request.params),
  headers: safeMerge(options.headers, request.headers),
});

const toClientAnswer = ({ data, status }: DataAnswer): ClientAnswer => ({ response: data, code: status });

function log(message: string, url: string, { params, headers, data }: PipesRequestParams): void {
  const requestConfig = { params: namesOf(params), headers: namesOf(headers), data: namesOf(data) };
  vettoPipesClientLogger.debug({ message, data: { url, requestConfig } });
}
