import { observable } from '../../core/utils/observable';
import { host } from '../../host/host';

/** The code for downloads, or undefined until it has loaded. */
export const downloads = observable<typeof import('./Downloads') | undefined>(undefined);

/** Loads the code for downloads: when it is first needed, or else after the first screen has appeared. */
export async function loadManager() {
  host.OfflineContentModule?.prepare?.();
  const arrived = await import('./Downloads');
  downloads.set(arrived);
  return arrived.manager;
}
