/*
 * Turns whatever a failed feed request threw into something the app can act on: an error with
 * extra fields, a yes or no on whether the server refused, and a log record. Errors arrive as
 * `unknown`, so their fields are read by path instead of by class. A log record takes its text
 * from the server's answer if there was one, and otherwise from the error itself.
 */
import { getAt } from '../core/utils/getAt';
import type { LogMessage } from '../core/utils/logger';
import { namesOf } from './loggers';

export const RESPONSES: Readonly<Record<string, string>> = {
  400: 'Bad request - request failed with status code 400',
  401: 'Unauthorized - request failed with status code 401',
  402: 'Payment Required - request failed with status code 402',
  403: 'Forbidden - request failed with status code 403',
  404: 'Not Found - request failed with status code 404',
  408: 'Request Timeout- request failed with status code 408',
  500: 'Internal Server Error - request failed with status code 500',
  502: 'Bad Gateway - request failed with status code 502',
  503: 'Service Unavailable - request failed with status code 503',
  504: 'Gateway Timeout - request failed with status code 504',
  noResponse: 'Request Failed - unable to complete request, no response from server',
  unknown: 'Request Failed - unable to setup request, unknown error',
};

/** @public */
export const MISSING_PLUGIN = 'MISSING_PLUGIN';
export const UNKNOWN_ERROR = 'UNKNOWN_ERROR';

export interface PipesError extends Error {
  readonly code?: number;
  readonly context?: object;
}

export function createError(code: number | undefined, message: string, context?: object): PipesError {
  return Object.assign(new Error(message), { code, context });
}

/** Returns true if the server has no such feed or page, for example because the feed has become shorter. */
export function isRefusal(error: unknown): boolean {
  // Without a status this is `Number(undefined)`, which is NaN. `NaN < 500` is false, so a request
  // that got no answer does not count as refused. A 404 gives true, a 503 false.
  const status = Number(getAt(error, 'response.status'));
  // with 408 and 429, a server that is too busy asks for the same request later
  return status < 500 && status !== 408 && status !== 429;
}

/** The log record of a failed request. It names the parameters without their values, which may be tokens. */
export function getParsedResponse(error: unknown): LogMessage {
  const own = (path: string) => getAt(error, path);
  const message = `Error: ${own('response') ? answerMessage(error) : silenceMessage(error)}`;
  const context = own('context') as { params?: object } | undefined;

  return {
    message,
    data: {
      context: context?.params ? { ...context, params: namesOf(context.params) } : context,
      name: own('name'),
      params: namesOf((own('response.config.params') ?? own('config.params')) as object | undefined),
      url: own('response.config.url') ?? own('config.url'),
      ...(own('response') ? { statusCode: statusOf(error) } : {}),
    },
    exception: message,
    jsOnly: false,
  };
}

/**
 * A status code in the body wins over the HTTP status: HTTP 500 with `statusCode: 404` in the body
 * gives '404'. The result is a string because it is also the key into `RESPONSES`. `isRefusal`
 * looks at the HTTP status only.
 */
const statusOf = (error: unknown) =>
  String(getAt(error, 'response.data.statusCode') ?? getAt(error, 'response.status'));

function answerMessage(error: unknown): string {
  const status = statusOf(error);
  // Uses `||`, so an empty message from the server also falls back to the table. A status that the
  // table lacks, such as 418, ends as 'request failed with status code 418'.
  const told = getAt(error, 'response.data.message') || RESPONSES[status];
  return String(told || `request failed with status code ${status}`);
}

/**
 * The error's own message comes first. Without one, the presence of `request` tells a request that
 * got no answer from one that could not be set up.
 */
const silenceMessage = (error: unknown) =>
  getAt(error, 'message') || RESPONSES[getAt(error, 'request') ? 'noResponse' : 'unknown'];
