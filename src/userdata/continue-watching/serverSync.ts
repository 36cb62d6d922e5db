/*
 * Exchanges watch progress with a server in both directions. Sending collects the user identifier,
 * the app's source and the entry's resume data into one event, and rejects if a required value is
 * missing or the request fails. Loading never rejects for a failed request: it logs the error and
 * gives an empty list.
 */
import { readAppSource } from '../sync/appSource';
import { ClientDataBuilder } from '../sync/ClientDataBuilder';
import { RequestClient } from '../sync/RequestClient';
import { readSyncedFeed } from '../sync/readSyncedFeed';
import { readSetItem } from '../sync/storageKey';
import type { ContinueWatchingConfiguration } from './configuration';
import { continueWatchingLogger as logger } from './continueWatchingLogger';
import type { ContinueWatchingItem } from './resumeData';

const EVENT_TYPE = 'com.tessaline.video.stopped.v1';
const STATUSES = ['VIDEO_STOPPED', 'COMPLETED'] as const;
export type WatchStatus = (typeof STATUSES)[number];

/** Tells the server how far an entry was watched. */
export async function sendRequest(
  status: WatchStatus,
  config: ContinueWatchingConfiguration,
  entry: ContinueWatchingItem,
): Promise<void> {
  const url = config.watched_segment_url;
  const { resumeLastUpdate, progress } = entry.extensions ?? {};
  // Throws if required data is missing, so an incomplete event is never sent.
  const data = watchedSegment(await readSetItem(config.user_identifier_storage_key), entry, status);
  const source = await readAppSource(config.urlScheme);
  // The event is given the date stored with the position, not the moment of sending.
  const event = new ClientDataBuilder(EVENT_TYPE)
    .addSource(...source)
    .addSubject(resumeLastUpdate, progress, entry.id)
    .addUUID()
    .addTime(resumeLastUpdate)
    .addData(data)
    .getResult();

  const { status: answer } = await new RequestClient().forBaseUrl(url).addData(event).sendRequest();
  logger.log({ message: `Save data to remote finished for url ${url}`, data: { status: answer } });
}

/** The data of an event. Servers depend on the order: the entry's own members come before `status`. */
function watchedSegment(userIdentifier: unknown, entry: ContinueWatchingItem, status: WatchStatus) {
  const { resumeTime, progress, [EXTENSION]: own } = entry.extensions ?? {};
  // Identifiers may be numbers or missing: 42 becomes '42', while null and blank text become ''
  // and are refused below.
  const user = String(userIdentifier ?? '').trim();
  const videoId = String(entry.id ?? '').trim();
  if (!user) fail('addUserIdentifier: Check userIdentifier. Item not exist or empty');
  if (!videoId) fail('addVideoId: Check videoId. Item not exist or empty');
  // A position of 0 counts as missing too, as does a progress of 0 below, so an entry that was
  // only opened cannot be sent.
  if (!resumeTime) fail('addSecondsFromStart: Check secondsFromStart. Item not exist');
  if (!progress) fail('addProgress: Check progress. Item not exist');
  // Unlike the values above, these members are optional. Spreading undefined below adds nothing,
  // so the event is still sent.
  if (!own) {
    const message =
      'Error: Can not create inner data addExtraCWData: Check entry CW extensions namespace. Property not exist';
    logger.log({ message, data: { extraData: own } });
  }
  if (!STATUSES.includes(status)) fail('addStatus: Check status. Availible tags COMPLETED and VIDEO_STOPPED');

  const secondsFromStart = String(resumeTime);
  // Later members win: the entry's own data can replace the four values before it, but not
  // `status`.
  return { userIdentifier: user, videoId, secondsFromStart, progress, ...(own as object), status };
}

/**
 * Has to match the name under which entries carry their own continue-watching data in the
 * extensions.
 */
const EXTENSION = 'continue-watching';

const fail = (reason: string): never => {
  throw new Error(`Error: Can not create inner data ${reason}`);
};

/** Returns the server's list, or an empty list if it cannot be loaded. */
export async function loadRemoteItems(
  config: ContinueWatchingConfiguration,
): Promise<readonly ContinueWatchingItem[]> {
  // A source made up of spaces is trimmed to '' and treated like a missing one.
  const url = config.synced_feed?.source?.trim();
  if (!url) {
    logger.debug('Load remote data failed, url is empty or not exist, returning empty data');
    return [];
  }
  try {
    const result = await readSyncedFeed(url);
    logger.log({ message: `Load remote data finished for url ${url}`, data: { result } });
    return result;
  } catch (error) {
    // only the message is logged, because the error also contains the request with the user's token
    logger.error(`Load data failed with remote: true, error: ${(error as Error).message}`);
    // Callers cannot tell a failure from an empty list. Merging stays harmless: with no remote
    // items, local entries that are not completed are all kept.
    return [];
  }
}
