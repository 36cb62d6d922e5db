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

/** In this order: the ampersand's own entity may hide another. */
const ENTITIES = [
  ['&amp;', '&'],
  ['&gt;', '>'],
  ['&lt;', '<'],
  ['&apos;', "'"],
  ['&quot;', '"'],
] as const;

/** Scheme, host, path, query and fragment. Platforms' own parsers disagree on the host of an app's scheme. */
const URL_PARTS =
  /^(?:([^:/?#]+):)?(?:\/\/(?:[^/?#@]*@)?([^/?#:]*)[^/?#]*)?([^?#]*)(?:\?([^#]*))?(?:#(.*))?$/s;

export function parseUrl(url: string): DeepLink {
  const text = ENTITIES.reduce((result, [entity, character]) => result.replaceAll(entity, character), url);
  const [, scheme = '', host = '', path = '', search = '', fragment = ''] = URL_PARTS.exec(text) ?? [];
  const query = Object.fromEntries(new URLSearchParams(search));
  if (query.data_source) query.data_source = decodeUrl(query.data_source);
  return { scheme: scheme.toLowerCase(), host: host.toLowerCase(), path, query, fragment };
}

/** The text itself when it can't be decoded. */
export function decodeUrl(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch (error) {
    deepLinkingLogger.warning({ message: "couldn't decode url", data: { error, urlString: text } });
    return text;
  }
}

export const isInternalUrl = (url = ''): string | undefined => parseUrl(url).query.isInternalLink;

/** A value of the session's items, which the host may have quoted. */
export function getKeyFromStorage(key: string, data: Readonly<Record<string, unknown>>): string {
  if (!data[key]) throw new Error(`${key} is not available in session storage data`);
  return String(data[key]).replaceAll('"', '');
}

/** The last step of a deep link: opens what it led to, else the home screen. */
export function handlePresentNavigation({
  data = null,
  getNavigator,
  pushScreen = false,
  onRouteKnown,
}: {
  data?: object | null;
  getNavigator: () => Pick<Navigator, 'currentRoute' | 'goBack' | 'goHome' | 'push' | 'replace' | 'uncover'>;
  pushScreen?: boolean;
  /** Told the route below the screen that is about to open, from where that reads its entry. */
  onRouteKnown?: (route: string) => void;
}): void {
  const { uncover, goHome, goBack, push, replace } = getNavigator();
  uncover('link');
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
