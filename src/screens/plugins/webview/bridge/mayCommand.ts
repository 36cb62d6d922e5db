import { servicesOrigin } from '../../../../config/settings';
import { appStore } from '../../../../core/store/appStore';
import type { PipesEntry } from '../../../../core/types/feed';
import { originOf, originsOf } from '../../../../core/utils/originOf';

/**
 * Returns true if the opened page may send commands to the app. Anybody can write a deep link, so a page from
 * a deep link must come from a server that the app knows: the app's own services, or a server that a screen
 * or an endpoint record names.
 */
export function mayCommand(entry: PipesEntry | undefined): boolean {
  const href = linkedPage(entry);
  if (!href) return true;

  const { rivers, pipesEndpoints } = appStore.getState();
  const settings = Object.values(rivers).flatMap(({ general, data }) => [
    data?.source,
    ...Object.values(general ?? {}),
  ]);
  const origin = originOf(href);
  return [servicesOrigin, ...Object.keys(pipesEndpoints ?? {}), ...settings].some(
    (address) => origin !== undefined && typeof address === 'string' && originOf(address) === origin,
  );
}

/** Returns the origins whose pages may send commands. For a page from a deep link, only its exact origin. */
export function originsWithBridge(entry: PipesEntry | undefined, uri: string | undefined): readonly string[] {
  const origins = originsOf(uri);
  return linkedPage(entry) ? origins.slice(0, 1) : origins;
}

const linkedPage = (entry: PipesEntry | undefined) => (entry?.isDeepLink ? entry.link?.href : undefined);
