/*
 * Collects the parts of one request and sends it. The setters store their values on the builder
 * and return it for chaining; call then merges these values with the context values of the URL's
 * endpoint and passes the result to a client. The context records are grouped by type, and each
 * group ends up in the query, the headers or the body. The build method resolves context values in
 * the same way, but takes the rest from its arguments and sends nothing.
 */
import { groupBy } from 'es-toolkit';
import { appStore } from '../../core/store/appStore';
import type {
  ContextKeyRecord,
  DataSourceMapping,
  PipesEndpoints,
  RiverRecord,
} from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { getInflatedDataSourceUrl } from '../inflateUrl';
import { vettoPipesClientLogger } from '../loggers';
import { createError } from '../requestErrors';
import { HANDLEBAR_SEPERATOR, HTTP_METHODS } from './constants';
import { type DataAnswer, getClientForGetMethod, getClientForPostMethod } from './dataClients';
import { findEndpointForUrl } from './findEndpointForUrl';
import { type ContextResolver, type ContextValues, getContext } from './getContext';
import {
  encodeParams,
  type PipesRequestParams,
  prepareRequestParams,
  safeMerge,
  withContentType,
} from './requestParams';

interface BuilderOptions {
  readonly endpoints?: PipesEndpoints | null;
  readonly getContext?: ContextResolver;
  readonly entryContext?: PipesEntry;
  readonly screenContext?: Partial<RiverRecord>;
}

/** After a failure, `response` is null and `code` is the code of the error. */
export interface PipesCallResult {
  readonly response: unknown;
  readonly code: unknown;
  readonly error?: unknown;
  readonly headers?: unknown;
  readonly config?: unknown;
  readonly request?: unknown;
}

type Records = readonly ContextKeyRecord[] | undefined;
/**
 * Receives undefined when no records of a type are configured, so each transform decides what an
 * empty group becomes.
 */
type Transform<T> = (values: ContextValues | undefined) => T;

/** Builds and sends a request, with the context values that are configured for the URL's endpoint. */
export class PipesRequestBuilder {
  requestParams: PipesRequestParams = {};
  method: string = HTTP_METHODS.GET;
  url: string | undefined;
  params: ContextValues | undefined;
  headers: ContextValues | undefined;
  body: ContextValues | undefined;
  /**
   * Resolved together with the endpoint's own records. In buildRequest they count even if the URL
   * has no endpoint.
   */
  additionalContextKeys: readonly ContextKeyRecord[] = [];

  private readonly endpoints: PipesEndpoints | null;
  private readonly getContext: ContextResolver;
  private entryContext: PipesEntry | undefined;
  private screenContext: Partial<RiverRecord> | undefined;

  constructor(options: BuilderOptions = {}) {
    // Null falls back to the store just as undefined does, while an empty object is kept and means
    // that no URL is listed. The defaults are read while the builder is constructed, so the store
    // has to be filled before that.
    this.endpoints = options.endpoints ?? this.getDefaultEndpoints();
    this.getContext = options.getContext ?? this.getDefaultGetContext();
    this.entryContext = options.entryContext;
    this.screenContext = options.screenContext;
  }

  static build(url: string, strict = false): Promise<PipesRequestParams> {
    return new PipesRequestBuilder().build(url, strict);
  }

  static get(url: string): Promise<PipesCallResult | null> {
    return new PipesRequestBuilder().setUrl(url).call();
  }

  static post(url: string, body: object = {}): Promise<PipesCallResult | null> {
    return new PipesRequestBuilder().setUrl(url).setMethod(HTTP_METHODS.POST).addBodyParams(body).call();
  }

  /**
   * Lower case matters because send compares the method with HTTP_METHODS.POST exactly. A missing
   * or empty method becomes GET.
   */
  setMethod(method?: string): this {
    this.method = method?.toLowerCase() || HTTP_METHODS.GET;
    return this;
  }

  setEntryContext(entry: PipesEntry): this {
    this.entryContext = entry;
    return this;
  }

  setScreenContext(screen: Partial<RiverRecord>): this {
    this.screenContext = screen;
    return this;
  }

  /** If the URL has placeholders, the contexts that fill them must be set first. */
  setUrl(url: string, mapping?: DataSourceMapping): this {
    if (!isDynamicUrl(url)) {
      this.url = url;
      return this;
    }

    const missing = this.findMissingContext(mapping);
    // A missing context is logged and not thrown, so the chain goes on. The former URL stays in
    // place; if there was none, call resolves with null. The second condition tells the type
    // checker that the mapping exists below, as findMissingContext already reports its absence.
    if (missing || !mapping) {
      logError(`You are trying to set a dynamic url without an providing the ${missing}`, {
        url,
        entry: this.entryContext?.id,
        screen: this.screenContext?.id,
        mapping,
      });
      return this;
    }
    const contexts = { entry: this.entryContext, screen: this.screenContext };
    this.url = getInflatedDataSourceUrl({ source: url, mapping, contexts });
    return this;
  }

  addQueryParams(params: object): this {
    this.params = safeMerge(this.params, params);
    return this;
  }

  addHeaders(headers: object): this {
    this.headers = safeMerge(this.headers, headers);
    return this;
  }

  addBodyParams(body: object): this {
    this.body = safeMerge(this.body, body);
    return this;
  }

  addContextKey(...records: ContextKeyRecord[]): this {
    this.additionalContextKeys = [...this.additionalContextKeys, ...records];
    return this;
  }

  /**
   * Merges the values from the setters with the context values and keeps the result in
   * requestParams. Resolves with null if there is no URL. An unlisted URL rejects in strict mode;
   * otherwise the request is built without endpoint records.
   */
  async buildRequest(strict = false): Promise<PipesRequestParams | null> {
    if (!this.url) {
      logError('You are trying to build a request without a url, please provide one calling setUrl method');
      return null;
    }
    const endpoint = this.findEndpoint(this.url, strict, this.method);
    const { params, headers, body } = await this.buildContext(this.url, endpoint);
    this.requestParams = prepareRequestParams(
      this.method,
      safeMerge(this.params, params),
      safeMerge(this.headers, headers),
      safeMerge(this.body, body),
    );
    return this.requestParams;
  }

  /** Sends the request. Resolves with the error if it fails. Rejects only if `strict` finds no endpoint. */
  async call(strict = false): Promise<PipesCallResult | null> {
    // Copied before the first await, so that a setUrl during the wait cannot send these parameters
    // to another address.
    const { url } = this;
    if (!url) {
      logError('You are trying to perform a request without a url, please provide one calling setUrl method');
      return null;
    }
    // Stands outside the try block so that the 403 of a strict lookup reaches the caller as a
    // rejection and does not become a result.
    const request = (await this.buildRequest(strict)) ?? {};
    try {
      const { data, status, ...answer } = await this.send(url, request);
      return { response: data, code: status, ...answer };
    } catch (error) {
      // Also covers the error that send throws when no client serves the URL: the result then has
      // a null response and the code 404.
      return { error, response: null, code: (error as { code?: unknown }).code };
    }
  }

  /** Builds a request's parameters from the arguments. Ignores the URL, parameters and body set before. */
  async build(
    url: string,
    strict = false,
    method: string = HTTP_METHODS.GET,
    body: object = {},
  ): Promise<PipesRequestParams> {
    const endpoint = this.findEndpoint(url, strict, method);
    // Outside strict mode an unlisted URL gives an empty request. The body argument and
    // additionalContextKeys are then not used.
    if (!endpoint) return {};
    const context = await this.buildContext(url, endpoint);
    return prepareRequestParams(method, context.params, context.headers, safeMerge(body, context.body));
  }

  async buildContext(url: string, endpoint: string | undefined) {
    const own = endpoint ? this.endpoints?.[endpoint]?.context_obj : undefined;
    // A type without records is undefined in the groups, which buildQueryParams accepts.
    const groups = groupBy([...(own ?? []), ...this.additionalContextKeys], ({ type }) => type);

    const ctx = await this.buildCtx(groups.ctx, endpoint, url);
    const headers = await this.buildHeaders(groups.header, endpoint, url);
    const query = await this.buildQuery(groups.query, endpoint, url);
    const authorization = await this.buildAuthorizationHeader(groups.bearerHeader, endpoint, url);
    const body = await this.buildBodyParams(groups.bodyParam, endpoint, url);

    // The order of the spreads decides conflicts: the packed ctx replaces a query value named ctx,
    // and the bearer token replaces a configured header named Authorization.
    return {
      params: ctx ? { ...query, ctx } : query,
      headers: withContentType(
        endpoint,
        this.endpoints,
        authorization ? { ...headers, Authorization: authorization } : headers,
      ),
      body,
    };
  }

  /** The context values by their names in the request. A missing value does not replace an existing value. */
  async getContextValues(records: readonly ContextKeyRecord[]): Promise<ContextValues> {
    const context = await this.getContext(records.map(({ key }) => key));
    // Null and undefined count as missing. Values such as 0, false and an empty text pass the
    // filter and are sent.
    const known = records.filter(({ key }) => context[key] !== undefined && context[key] !== null);
    // The context is read by key but the result is filed by name, so one key with the mappers
    // token and session gives two entries. If two known records share a name, the later one wins.
    return Object.fromEntries(known.map((record) => [nameOf(record), context[record.key]]));
  }

  /**
   * The common path for all record types, not just the query: look up the values, log the missing
   * ones, then let the transform shape the rest. A missing value does not stop the request.
   * Without records, neither the context nor the log is touched.
   */
  async buildQueryParams<T = ContextValues | undefined>(
    records: Records,
    endpoint: string | undefined,
    url: string,
    transform: Transform<T> = (values) => values as T,
  ): Promise<T> {
    if (!records?.length) return transform(undefined);
    const values = await this.getContextValues(records);
    this.logContextKeyErrorIfNeeded(records, values, endpoint, url);
    return transform(values);
  }

  /**
   * Packs the whole group into one parameter: an appVersion of 1.2 becomes the Base64 form of
   * {"appVersion":"1.2"}.
   */
  buildCtx = (records: Records, endpoint: string | undefined, url: string) =>
    this.buildQueryParams(records, endpoint, url, encodeParams);

  buildQuery = (records: Records, endpoint: string | undefined, url: string) =>
    this.buildQueryParams(records, endpoint, url, orEmpty);

  /**
   * Fields are initialised in the order of their declaration, so buildQuery has to stand above
   * this line and the next field.
   */
  buildHeaders = this.buildQuery;

  buildBodyParams = this.buildQuery;

  buildAuthorizationHeader = (records: Records, endpoint: string | undefined, url: string) =>
    this.buildQueryParams(records, endpoint, url, (values) => {
      // The first record alone supplies the token, and further bearer records are ignored. The
      // values are filed by name, so the lookup needs nameOf and not the key. Without a token the
      // result is null, and buildContext then adds no Authorization header instead of sending
      // "Bearer undefined".
      const token = records?.[0] && values?.[nameOf(records[0])];
      return token ? `Bearer ${token}` : null;
    });

  logContextKeyErrorIfNeeded(
    records: readonly ContextKeyRecord[],
    values: ContextValues,
    endpoint: string | undefined,
    url: string,
  ): void {
    // A value that was null is reported too, because getContextValues has already left it out. A
    // name shared by two records is not reported if one of them has a value.
    const missing = records.map(nameOf).filter((name) => values[name] === undefined);
    if (missing.length === 0) return;
    logError(`One or more of the requested context values for ${endpoint} url are undefined`, {
      url,
      endpoint,
      contextKeys: records,
      missing,
    });
  }

  getDefaultEndpoints(): PipesEndpoints | null {
    return appStore.get('pipesEndpoints');
  }

  getDefaultGetContext(): ContextResolver {
    return getContext({ appData: appStore.get('appData') });
  }

  /**
   * Returns the key under which the endpoint is listed, not its record; buildContext uses it as an
   * index into the endpoints.
   */
  private findEndpoint(url: string, strict: boolean, method: string): string | undefined {
    const endpoint = findEndpointForUrl(url, this.endpoints, method);
    if (!endpoint && strict) {
      throw createError(403, 'Provided url is missing in the endpoints list', {
        url,
        endpoints: this.endpoints,
      });
    }
    return endpoint;
  }

  /**
   * Returns the words for the log message, or undefined if the URL can be filled. It checks that a
   * needed context is set, not that the context has the mapped property. With a mapping from entry
   * and no entry set, the answer is "entry context".
   */
  private findMissingContext(mapping: DataSourceMapping | undefined): string | undefined {
    if (!mapping) return 'mapping';
    if (!this.entryContext && requiresContext('entry', mapping)) return 'entry context';
    if (!this.screenContext && requiresContext('screen', mapping)) return 'screen context';
    return undefined;
  }

  /**
   * The body is split off because post takes it as an argument of its own, with an empty object if
   * there is none. The get client receives just the remaining options.
   */
  private async send(url: string, { data, ...options }: PipesRequestParams): Promise<DataAnswer> {
    if (this.method === HTTP_METHODS.POST) return getClientForPostMethod(url).post(url, data ?? {}, options);

    const client = getClientForGetMethod(url);
    if (!client) throw createError(404, `no plugin serves ${url}`);
    return client.get(url, options);
  }
}

const orEmpty = (values: ContextValues | undefined): ContextValues => values ?? {};

/**
 * An empty mapper counts as no mapper, which ?? would not do. Filing and looking up values must
 * both use this name.
 */
const nameOf = ({ mapper, key }: ContextKeyRecord): string => mapper || key;

const isDynamicUrl = (url: string): boolean => url.includes(HANDLEBAR_SEPERATOR);

const requiresContext = (context: string, mapping: DataSourceMapping): boolean =>
  Object.values(mapping).some(({ source }) => source === context);

const logError = (message: string, data?: object): void => vettoPipesClientLogger.error({ message, data });
