import { observable } from '../../core/utils/observable';

/** What the downloads need, once it has arrived. */
export const late = observable<typeof import('./Downloads') | undefined>(undefined);

/** Sets the downloads up: at the first question for them, or else once the first screen stands. */
export async function loadManager() {
  const downloads = await import('./Downloads');
  late.set(downloads);
  return downloads.manager;
}
