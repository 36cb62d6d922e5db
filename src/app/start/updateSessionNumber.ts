/*
 * Keeps two counters and the last counted version in localStorage, and compares that version with
 * the one in sessionStorage to decide whether the second counter goes on or restarts at 1.
 */
import { localStorage, sessionStorage } from '../../core/bridge/storage';

const TOTAL = 'total_session_number';
const TOTAL_FOR_VERSION = 'total_sessions_for_current_version';
const COUNTED_VERSION = 'current_monitoring_session_version';

/** Counts this start of the app, in total and for the current version. */
export async function updateSessionNumber(): Promise<void> {
  await Promise.all([increment(TOTAL), countForVersion()]);
}

async function countForVersion(): Promise<void> {
  const [version, counted] = await Promise.all([
    sessionStorage.getItem('version_name'),
    localStorage.getItem(COUNTED_VERSION),
  ]);
  if (version === counted) return increment(TOTAL_FOR_VERSION);

  await Promise.all([
    localStorage.setItem(COUNTED_VERSION, version),
    localStorage.setItem(TOTAL_FOR_VERSION, 1),
  ]);
}

/**
 * A missing value counts as 0. Calls for the same key must not overlap, because each reads before
 * it writes.
 */
async function increment(key: string): Promise<void> {
  await localStorage.setItem(key, Number((await localStorage.getItem(key)) ?? 0) + 1);
}
