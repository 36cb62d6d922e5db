import { observable } from '../../core/utils/observable';
import { host } from '../../host/host';

/** The code for downloads, or undefined until it has loaded. */
export const downloads = observable<typeof import('./Downloads') | undefined>(undefined);

/** Loads the code for downloads: when it is first needed, or else after the first screen has appeared. */
export async function loadManager() {
  const [arrived] = await Promise.all([import('./Downloads'), host.OfflineContentModule?.prepare?.()]);
  downloads.set(arrived);
  return arrived.manager;
}
