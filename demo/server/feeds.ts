/*
 * Finds a feed by its path and returns one page of it. A path with one part names a fixed feed or
 * the search, and a path with two parts names a family that makes a feed for an id. The fixed
 * feeds are put together once, when the module loads, while families and searches are worked out
 * for each request.
 */
import { sortBy } from 'es-toolkit';
import type { PipesEntry, PipesFeed } from '../../src/core/types/feed';
import { highlights } from '../content/programmes';
import {
  allEntries,
  brokenEntries,
  channelEntries,
  episodeEntries,
  feedEntries,
  fullEntry,
  languageEntries,
  linkEntries,
  manyEntries,
  programmeEntries,
  screenEntries,
  songEntries,
  streamEntries,
  tabEntries,
  televisionScreenEntries,
  worldEntries,
} from './entries';

const PAGE_SIZE = 10;

interface NamedFeed {
  readonly title: string;
  readonly entries: readonly PipesEntry[];
  /**
   * Without a size, the feed comes as one page with all its entries.
   */
  readonly pageSize?: number;
}

/** The first episodes of all programmes, then the second episodes, and so on. */
const byEpisodeNumber = sortBy(episodeEntries, [(entry) => entry.extensions?.episode_number as number]);

/**
 * The key is the file name in the address without .json. The search is not listed here, because
 * its entries depend on the query.
 */
const named: Readonly<Record<string, NamedFeed>> = {
  programmes: { title: 'Programmes', entries: programmeEntries },
  'all-series-playlists': { title: 'All series', entries: programmeEntries },
  latest: { title: 'New today', entries: byEpisodeNumber, pageSize: PAGE_SIZE },
  highlights: { title: 'Highlights', entries: episodeEntries.filter(({ id }) => highlights.has(String(id))) },
  channels: { title: 'Live', entries: channelEntries },
  songs: { title: 'Songs', entries: songEntries },
  members: { title: 'For members', entries: songEntries },
  broken: { title: 'Broken', entries: brokenEntries },
  streams: { title: 'Streams', entries: streamEntries },
  guarded: { title: 'Guarded', entries: [fullEntry] },
  links: { title: 'To do at home', entries: linkEntries },
  languages: { title: 'Languages', entries: languageEntries },
  tabs: { title: 'Tabs', entries: tabEntries },
  worlds: { title: 'Worlds', entries: worldEntries },
  explore: { title: 'Explore', entries: screenEntries },
  'explore-television': { title: 'Explore', entries: televisionScreenEntries },
  fifty: { title: 'Fifty', entries: manyEntries(50) },
  thousand: { title: 'A thousand', entries: manyEntries(1000) },
  empty: { title: 'Nothing yet', entries: [] },
};

/** Feeds that are made for one entry, at /feeds/<family>/<entry id>.json. */
const families: Readonly<Record<string, (id: string) => NamedFeed | undefined>> = {
  /** The episodes of a programme. */
  series: (id) => {
    const series = programmeEntries.find((entry) => entry.id === id);
    return series && { title: String(series.title), entries: episodesOf(id) };
  },
  /** A feed with only this entry. */
  entry: (id) => {
    const entry = allEntries.find((known) => known.id === id);
    return entry && { title: String(entry.title), entries: [entry] };
  },
  /** The episode that follows an episode. */
  next: (id) => {
    // An unknown id gives no feed, but the last episode of the list gives a feed without entries,
    // because the slice then starts past the end.
    const index = episodeEntries.findIndex((entry) => entry.id === id);
    return index < 0 ? undefined : { title: 'Next', entries: episodeEntries.slice(index + 1, index + 2) };
  },
  /** Thirty entries. The feed's title contains the number of the row. */
  row: (number) => ({ title: `Row ${number}`, entries: manyEntries(30) }),
  /** The feeds for the components of a screen that shows one genre. */
  world: (genre) => ({
    title: `World of ${genre}`,
    entries: feedEntries([`genre/${genre}.json`, 'latest.json']),
  }),
  // A genre that no programme has still gives a feed, with no entries, unlike an unknown id in
  // series or entry.
  genre: (genre) => ({
    title: genre,
    entries: programmeEntries.filter((entry) => entry.extensions?.genre === genre),
  }),
};

/** Returns the feed at a path below /feeds/, or undefined if there is none. */
export function feedAt(path: string, query: URLSearchParams): PipesFeed | undefined {
  // Page numbers start at 1, which is also the page for an address without the parameter.
  const feed = lookUp(path, query);
  return feed && page(feed, path, Number(query.get('page') ?? 1));
}

function lookUp(path: string, query: URLSearchParams): NamedFeed | undefined {
  // For example, series/moon-boat.json becomes "series" and "moon-boat", while latest.json leaves
  // the second part undefined.
  const [first = '', second] = path.replace(/\.json$/, '').split('/');
  // The check for own keys keeps out names that every object inherits, such as "constructor",
  // which would otherwise be found and called as a family.
  if (second !== undefined) return Object.hasOwn(families, first) ? families[first]?.(second) : undefined;
  if (first === 'search') return search(query.get('q') ?? '');
  return Object.hasOwn(named, first) ? named[first] : undefined;
}

function page(
  { title, entries, pageSize = entries.length }: NamedFeed,
  path: string,
  number: number,
): PipesFeed {
  // With a page size of 10, page 2 ends at 20 and holds the entries at index 10 to 19. The link to
  // page 3 is added only if the feed has more than 20 entries.
  const end = number * pageSize;
  return {
    id: path,
    title,
    type: { value: 'feed' },
    entry: entries.slice(end - pageSize, end),
    ...(end < entries.length && { next: `{origin}/feeds/${path}?page=${number + 1}` }),
  };
}

/**
 * Looks for the text in titles and summaries, without regard to case or to spaces around it.
 */
function search(text: string): NamedFeed {
  const wanted = text.trim().toLowerCase();
  const found = allEntries.filter((entry) =>
    `${entry.title} ${entry.summary}`.toLowerCase().includes(wanted),
  );
  // Every string includes the empty string, so without this check a blank search would return all
  // entries.
  return { title: `Results for ${text}`, entries: wanted ? found : [] };
}

const episodesOf = (series: string) =>
  episodeEntries.filter((entry) => entry.extensions?.series_id === series);
