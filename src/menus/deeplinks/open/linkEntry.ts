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

/** A parameter counts even when it is empty. */
export const queryIsValid = (query: Query): boolean =>
  [TYPE, SCREEN_ID, FEED_LOCATOR].some((name) => name in query);

export const getTypeMappedScreen = (
  type: unknown,
  rivers: Rivers,
  contentTypes: ContentTypes | null,
): RiverRecord | null =>
  findRiver({ screen_id: getOwn(contentTypes ?? {}, String(type))?.screen_id, rivers });

/** By id, by position, or the first. */
export function getEntry(entries: readonly PipesEntry[], query: Query): PipesEntry | undefined {
  if ('id' in query) return entries.find(({ id }) => String(id) === query.id);
  if ('position' in query) return entries[Math.max(Number(query.position) - 1, 0)];
  return entries[0];
}

/** An entry made of the link's own parameters, which may fill the addresses of its screen's feeds. */
export function formatEntry(query: Query): PipesEntry {
  const own: Query = omit(query, OMITTED_PARAMS);
  const astray = Object.entries(own).find(([name, value]) => leadsAstray(name, value));
  if (astray) throw new Error(`"${astray[0]}" would lead to another address`);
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

/** An id stays one segment of an address; other texts may hold more, but don't lead out of their directory. */
function leadsAstray(name: string, value: string): boolean {
  // as addresses are read: escapes count as what they stand for, line breaks not at all
  const text = value
    .replace(/%[0-7][0-9a-f]/gi, (escaped) => decodeURIComponent(escaped))
    .replace(/[\t\n\r]/g, '');
  return name === 'id' ? /[/\\?#&]|^\.\.?$/.test(text) : /(^|[/\\])\.\.([/\\]|$)/.test(text);
}
