import { servicesOrigin } from '../../../../config/settings';
import { appStore } from '../../../../core/store/appStore';
import type { PipesEntry } from '../../../../core/types/feed';
import { originOf } from '../../../../core/utils/originOf';

/**
 * Whether the opened page has the bridge. Anybody can write a deep link, so the page that one names must come from a
 * server that the app knows: its services' own, or one that a screen or an endpoint record names.
 */
export function mayCommand(entry: PipesEntry | undefined): boolean {
  const href = entry?.link?.href;
  if (!entry?.isDeepLink || !href) return true;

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
