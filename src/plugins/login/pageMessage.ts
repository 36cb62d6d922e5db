import { originOf, originsOf } from '../../core/utils/originOf';
import { handsOverItems, isLoginResponse, type LoginResponse } from './LoginResponse';

type PageMessage =
  | { readonly kind: 'title'; readonly title: string }
  | { readonly kind: 'login'; readonly response: LoginResponse }
  /** Nothing that the app understands, or nobody that it trusts. */
  | { readonly kind: 'refused'; readonly reason: string };

interface Posted {
  readonly data: string;
  /** The page that posted it, or only its origin. */
  readonly url: string;
}

/** What a page posts to the app. Text that is not JSON is of no concern to the login. */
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
  return isLoginResponse(message) || handsOverItems(message)
    ? { kind: 'login', response: message }
    : { kind: 'refused', reason: 'it holds neither a token nor items to keep' };
}

/** The origins of the login page, and of the pages that the settings name. */
export const trustedOrigins = (endpoint: string | null, further: unknown): readonly string[] =>
  [endpoint ?? '', ...String(further ?? '').split(/[\s,]+/)].flatMap(originsOf);
