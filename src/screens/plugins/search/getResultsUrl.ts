import type { RiverRecord } from '../../../core/types/configuration';

const LEAST_LETTERS = 3;

/** For a shorter query, the search screen shows its fallback screen instead of results. */
export const canBeSearched = (query: string): boolean => query.length >= LEAST_LETTERS;

/** Returns the feed that names the components' feeds. In version 2, the components search by themselves. */
export function getResultsUrl(
  { data }: RiverRecord,
  query: string,
  layoutVersion: string | undefined,
): string | undefined {
  if (layoutVersion === 'v2' || !data?.source) return undefined;
  return `${data.source}&q=${encodeURIComponent(query)}`;
}
