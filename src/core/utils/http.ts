export interface RequestConfig {
  /** Parameters that are null or undefined are left out. */
  readonly params?: object;
  readonly headers?: object;
  /** In milliseconds. Without a timeout, a request can take any time. */
  readonly timeout?: number;
  /** With "json", other responses are errors. Without a type, JSON is parsed and other text is returned. */
  readonly responseType?: 'json' | 'text';
}

export interface HttpAnswer<Data = unknown> {
  readonly data: Data;
  readonly status: number;
  readonly headers?: Headers;
  readonly config?: AddressedConfig;
}

interface AddressedConfig extends RequestConfig {
  readonly url: string;
}

interface RequestContent {
  readonly method: string;
  readonly body?: unknown;
}

/**
 * A request fails if its status is outside 200 to 299, with "Network Error" if there is no response, and with an
 * `UnsendableRequest` if no network could send it.
 */
export const http = {
  // biome-ignore lint/suspicious/noExplicitAny: the caller knows the service
  get: <Data = any>(url: string, config?: RequestConfig) => send<Data>(url, { method: 'GET' }, config),

  // biome-ignore lint/suspicious/noExplicitAny: the caller knows the service
  post: <Data = any>(url: string, body?: unknown, config?: RequestConfig) =>
    send<Data>(url, { method: 'POST', body }, config),
};

/** The address is not valid, a header has letters that headers cannot contain, or the body cannot become JSON. */
export class UnsendableRequest extends Error {}

async function send<Data>(
  url: string,
  request: RequestContent,
  given: RequestConfig = {},
): Promise<HttpAnswer<Data>> {
  const config = { ...given, url };
  const { timeout, responseType } = given;
  const abort = new AbortController();
  const prepared = prepare(config, request, abort.signal);
  const timer = timeout ? setTimeout(() => abort.abort(), timeout) : undefined;
  try {
    const answer = await fetch(prepared);
    const text = await answer.text();
    const response = { status: answer.status, headers: answer.headers, config };
    if (!answer.ok) {
      const message = `Request failed with status code ${answer.status}`;
      throw Object.assign(new Error(message), { config, response: { ...response, data: readLoosely(text) } });
    }
    return { ...response, data: (responseType ? READERS[responseType] : readLoosely)(text) as Data };
  } catch (error) {
    if (abort.signal.aborted) throw withConfig(new Error(`timeout of ${timeout}ms exceeded`));
    // the message of this error differs between browsers
    throw error instanceof TypeError ? withConfig(new Error('Network Error', { cause: error })) : error;
  } finally {
    clearTimeout(timer);
  }

  function withConfig(error: Error) {
    return Object.assign(error, { config, request });
  }
}

function prepare(config: AddressedConfig, { method, body }: RequestContent, signal: AbortSignal): Request {
  const { url, params, headers } = config;
  try {
    const sent = headersOf({ ...ACCEPT, ...(body === undefined ? {} : JSON_BODY) }, headers);
    const encoded = encodeBody(body, sent.get('Content-Type'));
    // the browser writes this header itself, with the boundary between the form's parts
    if (encoded instanceof FormData) sent.delete('Content-Type');
    return new Request(addParams(url, params), { method, headers: sent, body: encoded, signal });
  } catch {
    // the browser's own error may quote the header, which can be a token
    throw Object.assign(new UnsendableRequest('The address, a header or the body cannot be sent'), {
      config,
    });
  }
}

const ACCEPT = { Accept: 'application/json, text/plain, */*' };
const JSON_BODY = { 'Content-Type': 'application/json' };

/** Replaces default headers of the same name, in upper or lower case. */
function headersOf(defaults: Record<string, string>, own: object = {}): Headers {
  const headers = new Headers(defaults);
  for (const [name, value] of Object.entries(own)) if (value) headers.set(name, String(value));
  return headers;
}

/** Encodes the body as a form if the content type asks for a form, otherwise as JSON. */
function encodeBody(body: unknown, type: string | null): string | FormData | undefined {
  if (body === undefined) return undefined;
  if (type?.startsWith('application/x-www-form-urlencoded')) return encodeFields(body as object);
  if (!type?.startsWith('multipart/form-data')) return JSON.stringify(body);

  const form = new FormData();
  for (const [name, text] of fieldsOf(body as object)) form.append(name, text);
  return form;
}

const READERS = { json: (text: string): unknown => JSON.parse(text), text: (text: string): unknown => text };

function readLoosely(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

export function addParams(url: string, params: object = {}): string {
  const query = encodeFields(params);
  if (!query) return url;
  const [address = ''] = url.split('#');
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}

const encodeFields = (fields: object): string =>
  fieldsOf(fields)
    .map((field) => field.map(encodeURIComponent).join('='))
    .join('&');

/** Lists names and values as text. Fields that are null or undefined are left out. */
const fieldsOf = (fields: object): [name: string, text: string][] =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => [name, textOf(value)]);

const textOf = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));
