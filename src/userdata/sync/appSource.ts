import { getItemFromStorage, SESSION_NAMESPACE, sessionStorage } from '../../core/bridge/storage';

/** Reads the values that identify this app to a sync service, in the order of an event's source. */
export async function readAppSource(
  fallbackScheme: string | undefined,
): Promise<readonly [scheme: unknown, bundleIdentifier: unknown, version: unknown]> {
  const { bundleIdentifier, version_name } = await sessionStorage.getAllItems(SESSION_NAMESPACE);
  const schemes = await getItemFromStorage('urlScheme');
  const scheme = Array.isArray(schemes) ? schemes[0] : schemes;
  return [scheme ?? fallbackScheme, bundleIdentifier, version_name];
}
