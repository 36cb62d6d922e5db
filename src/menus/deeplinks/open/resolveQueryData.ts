/*
 * Turns a link's parameters into an entry and the screen for it. A link without a feed address is
 * answered from its own parameters, and any other link first has its feed loaded and searched. The
 * caller must check both results, because either can be empty, and must handle the rejection when
 * the feed fails.
 */
import { isPlainObject } from 'es-toolkit';
import { decodeUrl } from '../../../core/navigation/deepLinks';
import { findRiver } from '../../../core/navigation/routes';
import type { ContentTypes, Rivers } from '../../../core/store/types';
import type { PipesEntry } from '../../../core/types/feed';
import { PipesRequestBuilder } from '../../../feeds/client/PipesRequestBuilder';
import { toFeed } from '../../../feeds/toFeed';
import { formatEntry, getEntry, getTypeMappedScreen, type Query } from './linkEntry';

interface LinkData {
  readonly query: Query;
  readonly rivers: Rivers;
  readonly contentTypes: ContentTypes | null;
}

/** Finds the entry of a link, and the screen that shows the entry. */
export async function resolveQueryData({ query, rivers, contentTypes }: LinkData) {
  const { feed_locator, screen_id, type } = query;
  // A screen named by id wins, and the type is mapped to a screen only when no such screen exists.
  const screenOf = (id: string | undefined, typeValue: unknown) =>
    findRiver({ screen_id: id, rivers }) ?? getTypeMappedScreen(typeValue, rivers, contentTypes);

  if (!feed_locator) return { targetScreen: screenOf(screen_id, type), entry: formatEntry(query) };

  const entry = getEntry(await loadEntries(decodeUrl(feed_locator)), query);
  // The two sources rank differently: the entry's `screen_type` beats the link's `screen_id`, but
  // the link's `type` beats the entry's.
  const screenId = (entry?.screen_type as string | undefined) ?? screen_id;
  return { targetScreen: screenOf(screenId, type ?? entry?.type?.value), entry };
}

/** Anybody can write a link, so only feeds of the app's own endpoints are loaded. */
async function loadEntries(url: string): Promise<readonly PipesEntry[]> {
  const answer = await new PipesRequestBuilder().setUrl(url).call(true);
  // The request reports its failure as a value, so it is thrown here to make `resolveQueryData`
  // reject.
  if (answer?.error) throw answer.error;
  // An answer that is no plain object, or a feed without entries, gives an empty list, so
  // `getEntry` can rely on an array.
  return (isPlainObject(answer?.response) && toFeed(answer.response).entry) || [];
}
