import { omit } from 'es-toolkit';
import { findRiver } from '../../../core/navigation/routes';
import type { ContentTypes, Rivers } from '../../../core/store/types';
import type { RiverRecord } from '../../../core/types/configuration';
import type { PipesEntry } from '../../../core/types/feed';
import { getOwn } from '../../../core/utils/objects';

export type Query = Readonly<Record<string, string>>;

const TYPE = 'type';
const SCREEN_ID = 'screen_id';
const FEED_LOCATOR = 'feed_locator';
const OMITTED_PARAMS = [TYPE, SCREEN_ID, FEED_LOCATOR, 'index', 'state'];

/** Whether the link has one of the parameters that it needs. The parameter may be empty. */
export const queryIsValid = (query: Query): boolean =>
  [TYPE, SCREEN_ID, FEED_LOCATOR].some((name) => name in query);

export const getTypeMappedScreen = (
  type: unknown,
  rivers: Rivers,
  contentTypes: ContentTypes | null,
): RiverRecord | null =>
  findRiver({ screen_id: getOwn(contentTypes ?? {}, String(type))?.screen_id, rivers });

/** Finds an entry by the link's id or position. Without these, it returns the first entry. */
export function getEntry(entries: readonly PipesEntry[], query: Query): PipesEntry | undefined {
  if ('id' in query) return entries.find(({ id }) => String(id) === query.id);
  if ('position' in query) return entries[Math.max(Number(query.position) - 1, 0)];
  return entries[0];
}

/** Makes an entry from the link's parameters. They can become parts of the feed addresses of its screen. */
export function formatEntry(query: Query): PipesEntry {
  const own: Query = omit(query, OMITTED_PARAMS);
  const unsafe = Object.entries(own).find(([name, value]) => changesAddress(name, value));
  if (unsafe) throw new Error(`"${unsafe[0]}" would lead to another address`);
  return {
    ...own,
    ...(query.type && { type: { value: query.type } }),
    extensions: { ...own },
  } as unknown as PipesEntry;
}

export const withInitialPlayerState = ({ state }: Query, entry: PipesEntry): PipesEntry => ({
  ...entry,
  extensions: {
    ...entry.extensions,
    initial_player_state: state?.toLowerCase() === 'inline' ? 'inline' : 'fullscreen',
  },
});

/**
 * Whether a parameter would change the address into which it is inserted. An id must be a single part of a
 * path. Other texts may contain slashes, but must not lead to a parent directory.
 */
function changesAddress(name: string, value: string): boolean {
  // addresses are read like this: escaped characters are decoded, and tabs and line breaks are ignored
  const text = value
    .replace(/%[0-7][0-9a-f]/gi, (escaped) => decodeURIComponent(escaped))
    .replace(/[\t\n\r]/g, '');
  return name === 'id' ? /[/\\?#&]|^\.\.?$/.test(text) : /(^|[/\\])\.\.([/\\]|$)/.test(text);
}
