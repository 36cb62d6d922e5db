import { coreAppLogger } from '../utils/logger';
import { isScreenPlayable } from './routes';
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

/** The route on which a link's screen will stand when it is pushed: a film's screen makes room for it. */
export const routeBelowLink = (currentRoute: string): string =>
  isScreenPlayable(currentRoute) ? currentRoute.split('/').slice(0, -2).join('/') : currentRoute;

/** The last step of a deep link: opens what it led to, else the home screen. */
export function handlePresentNavigation({
  data = null,
  navigator,
  pushScreen = false,
}: {
  data?: object | null;
  navigator: Pick<Navigator, 'currentRoute' | 'goBack' | 'goHome' | 'push' | 'replace' | 'uncover'>;
  pushScreen?: boolean;
}): void {
  navigator.uncover('link');
  if (!data) {
    navigator.goHome();
    return;
  }

  const isPlaying = isScreenPlayable(navigator.currentRoute);
  if (isPlaying) navigator.goBack();
  const open = isPlaying || pushScreen ? navigator.push : navigator.replace;
  open({ ...data, isDeepLink: true });
}
