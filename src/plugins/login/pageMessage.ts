import { originOf, originsOf } from '../../core/utils/originOf';
import { isLoginResponse, type LoginResponse } from './LoginResponse';

type PageMessage =
  | { readonly kind: 'title'; readonly title: string }
  | { readonly kind: 'login'; readonly response: LoginResponse }
  /** The message has unknown content, or comes from a page that is not trusted. */
  | { readonly kind: 'refused'; readonly reason: string };

interface Posted {
  readonly data: string;
  /** The address of the page that posted the message, or only its origin. */
  readonly url: string;
}

/** Reads a web page's message. A text that is not JSON does not concern the login, and gives undefined. */
export function readPageMessage({ data, url }: Posted, origins: readonly string[]): PageMessage | undefined {
  let message: unknown;
  try {
    message = JSON.parse(data);
  } catch {
    return undefined;
  }
  const origin = originOf(url);
  if (!origin || !origins.includes(origin))
    return { kind: 'refused', reason: `a page of ${origin} posted it` };

  const title = (message as { screenTitle?: unknown } | null)?.screenTitle;
  if (title !== undefined && title !== null) return { kind: 'title', title: String(title) };
  return isLoginResponse(message)
    ? { kind: 'login', response: message }
    : { kind: 'refused', reason: 'it holds neither a token nor items to keep' };
}

/** The origins whose pages may log the user in: that of the login page, and those listed in the settings. */
export const trustedOrigins = (endpoint: string | null, further: unknown): readonly string[] =>
  [endpoint ?? '', ...String(further ?? '').split(/[\s,]+/)].flatMap(originsOf);
