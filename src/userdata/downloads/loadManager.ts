import { observable } from '../../core/utils/observable';

/** What the downloads need, once it has arrived. */
export const downloads = observable<typeof import('./Downloads') | undefined>(undefined);

/** Sets the downloads up: at the first question for them, or else once the first screen stands. */
export async function loadManager() {
  const arrived = await import('./Downloads');
  downloads.set(arrived);
  return arrived.manager;
}
