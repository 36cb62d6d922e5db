import { coreAppLogger } from '../utils/logger';
import { isScreenPlayable, START_ROUTE } from './routes';
import type { Navigator } from './types';

export interface DeepLink {
  readonly scheme: string;
  readonly host: string;
  readonly path: string;
  readonly query: Readonly<Record<string, string>>;
  readonly fragment: string;
}

export const deepLinkingLogger = coreAppLogger.addSubsystem('deepLinking');

/** `&amp;` comes first, because `&amp;quot;` turns into `&quot;`, which must then be decoded too. */
const ENTITIES = [
  ['&amp;', '&'],
  ['&gt;', '>'],
  ['&lt;', '<'],
  ['&apos;', "'"],
  ['&quot;', '"'],
] as const;

/**
 * Matches scheme, host, path, query and fragment. The platforms' own URL parsers disagree about the host in
 * links with an app's own scheme, such as `pebblo://present`.
 */
const URL_PARTS =
  /^(?:([^:/?#]+):)?(?:\/\/(?:[^/?#@]*@)?([^/?#:]*)[^/?#]*)?([^?#]*)(?:\?([^#]*))?(?:#(.*))?$/s;

export function parseUrl(url: string): DeepLink {
  const text = ENTITIES.reduce((result, [entity, character]) => result.replaceAll(entity, character), url);
  const [, scheme = '', host = '', path = '', search = '', fragment = ''] = URL_PARTS.exec(text) ?? [];
  const query = Object.fromEntries(new URLSearchParams(search));
  if (query.data_source) query.data_source = decodeUrl(query.data_source);
  return { scheme: scheme.toLowerCase(), host: host.toLowerCase(), path, query, fragment };
}

/** Returns the text unchanged when it can't be decoded. */
export function decodeUrl(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch (error) {
    deepLinkingLogger.warning({ message: "couldn't decode url", data: { error, urlString: text } });
    return text;
  }
}

export const isInternalUrl = (url = ''): string | undefined => parseUrl(url).query.isInternalLink;

/** Reads a value from the session storage's items, without the quotes that the host may have added. */
export function getKeyFromStorage(key: string, data: Readonly<Record<string, unknown>>): string {
  if (!data[key]) throw new Error(`${key} is not available in session storage data`);
  return String(data[key]).replaceAll('"', '');
}

/** The last step of a deep link: opens the item that the link points to, or else the home screen. */
export function handlePresentNavigation({
  data = null,
  getNavigator,
  pushScreen = false,
  onRouteKnown,
}: {
  data?: object | null;
  getNavigator: () => Pick<Navigator, 'currentRoute' | 'goBack' | 'goHome' | 'push' | 'replace' | 'uncover'>;
  pushScreen?: boolean;
  /**
   * Called before the screen opens, with the route of the screen below it. The new screen looks up its entry
   * by that route.
   */
  onRouteKnown?: (route: string) => void;
}): void {
  const { uncover, goHome, goBack, push, replace } = getNavigator();
  uncover('link', data ?? undefined);
  if (!data) {
    goHome();
    return;
  }

  const isPlaying = isScreenPlayable(getNavigator().currentRoute);
  if (isPlaying) goBack();
  const staysBelow = isPlaying || pushScreen;
  onRouteKnown?.(staysBelow ? getNavigator().currentRoute : START_ROUTE);
  (staysBelow ? push : replace)({ ...data, isDeepLink: true });
}
