import type { RiverRecord } from '../../../core/types/configuration';

const LEAST_LETTERS = 3;

/** Shorter texts show what the screen offers instead. */
export const canBeSearched = (query: string): boolean => query.length >= LEAST_LETTERS;

/** The feed whose entries are the results' feeds. Layouts of version 2 have none: their components search themselves. */
export function getResultsUrl(
  { data }: RiverRecord,
  query: string,
  layoutVersion: string | undefined,
): string | undefined {
  if (layoutVersion === 'v2' || !data?.source) return undefined;
  return `${data.source}&q=${encodeURIComponent(query)}`;
}
