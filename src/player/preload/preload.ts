/*
 * Completes an entry in two optional steps: the full entry is fetched and merged in, then a
 * signing service supplies the video address. Both steps take their address from `getEntrySource`
 * and share `request`, which turns a failed answer into a thrown error. They treat that error
 * differently: fetching passes it on, while signing logs it and keeps the entry it was given.
 */
import { cloneDeep, mergeWith } from 'es-toolkit';
import type { PipesEntry } from '../../core/types/feed';
import { PipesRequestBuilder } from '../../feeds/client/PipesRequestBuilder';
import { type DataSource, getEntrySource, type PreloadSettings } from './getEntrySource';
import { logger, placeOf } from './logger';

interface PreloadOptions {
  readonly entry: PipesEntry;
  readonly config: PreloadSettings | null | undefined;
}

/** Returns the entry complete and with a signed address. Rejects only if the full entry cannot be loaded. */
export async function preload({ entry, config }: PreloadOptions): Promise<PipesEntry> {
  // Fetching must come first: signing then sees the merged entry, including a `signer_api`
  // extension that only the full entry has.
  const whole = config?.enable_fetch_entry ? await fetchEntry(entry, config) : entry;
  const signed = config?.enable_signer_api ? await signEntry(whole, config) : whole;
  logger.log({ message: 'Preload successful', data: { entry: entry.id } });
  return signed;
}

async function fetchEntry(entry: PipesEntry, config: PreloadSettings): Promise<PipesEntry> {
  const source = getEntrySource(entry, config);
  if (!source?.source) {
    logger.warning({ message: 'no url to preload', data: { entry: entry.id } });
    return entry;
  }
  const data = { url: placeOf(source.source), entry: entry.id };
  logger.log({ message: 'calling preload url', data });
  try {
    const { entry: answered } = (await request(entry, source)) as { entry?: readonly PipesEntry[] };
    logger.log({ message: 'preload response', data });
    // `mergeWith` changes its first argument, hence the copy. Values of the answer win, and fields
    // it lacks are kept.
    return answered?.[0] ? mergeWith(cloneDeep(entry), answered[0], replaceLists) : entry;
  } catch (error) {
    logger.warning({ message: 'an error occured while preloading content', data });
    throw error;
  }
}

/** Adds the signed address. If that fails, the entry stays unchanged: the stream may also play unsigned. */
async function signEntry(entry: PipesEntry, config: PreloadSettings): Promise<PipesEntry> {
  // `getEntrySource` checks the fetch switch first, so it is turned off here; otherwise signing
  // would get the address of the full entry again.
  const source = getEntrySource(entry, { ...config, enable_fetch_entry: false });
  if (!source?.source) return entry;

  const data = { url: placeOf(source.source), entry: entry.id };
  logger.log({ message: 'calling signing url', data });
  try {
    const answer = (await request(entry, source)) as SigningAnswer;
    const src = answer.data?.attributes?.stream_src;
    // Caught just below, so an answer without an address ends like a failed request: a warning and
    // the unsigned entry.
    if (!src) throw new Error('The answer holds no address');
    return { ...entry, content: { ...entry.content, src } };
  } catch {
    logger.warning({ message: 'an error occured while signing content', data });
    return entry;
  }
}

interface SigningAnswer {
  readonly data?: { readonly attributes?: { readonly stream_src?: string } };
}

async function request(entry: PipesEntry, { source, mapping }: DataSource): Promise<object> {
  const builder = new PipesRequestBuilder({ entryContext: entry }).setUrl(source as string, mapping);
  const result = await builder.call();
  // `call` can report a failure in its result without rejecting, so it is turned into an exception
  // here.
  if (!result || result.error) throw result?.error ?? new Error('The address cannot be asked');
  return (result.response ?? {}) as object;
}

/**
 * Returning undefined leaves the value to the default merge, which joins lists by index. With this
 * function, ['a', 'b'] and ['c'] give ['c'] and not ['c', 'b'].
 */
const replaceLists = (_: unknown, next: unknown) => (Array.isArray(next) ? next : undefined);
