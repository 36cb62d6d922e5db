/*
 * Translates a download's state into what a button shows: a number, a label and either two
 * configured pictures or an animated component. `mapCellActionState` looks the state up in `LOOKS`
 * and then fills in the settings and texts, while `imageNameFromState` gives a plain image name
 * instead.
 */
import type { PipesEntry } from '../../core/types/feed';
import type { EntryState } from '../../core/types/plugin';
import { getOwn } from '../../core/utils/objects';
import { createDownloadAsset } from './drawings/createDownloadAsset';
import { ProcessingIcon } from './drawings/ProcessingIcon';
import type { DownloadsConfiguration, Texts } from './manifest';
import { OfflineItemState } from './OfflineItemState';

type Icon = 'download' | 'download_completed' | 'download_error' | 'download_expired';

interface Look {
  readonly state: number;
  readonly label: string;
  /** The name of the configured pictures, or a function that returns an animated component. */
  readonly asset: Icon | ((entry: PipesEntry) => unknown);
}

/**
 * The number 0 has a further effect: `DownloadManager.notifyStateChange` removes an entry from its
 * table when it receives it.
 */
const NOT_DOWNLOADED: Look = { state: 0, label: 'download_label', asset: 'download' };

/**
 * The Record type demands a look for every member of `OfflineItemState`, so a new state does not
 * compile until it has one here.
 */
const LOOKS: Readonly<Record<OfflineItemState, Look>> = {
  NOT_EXISTS: NOT_DOWNLOADED,
  PREPARING: { state: 1, label: 'processing_label', asset: () => ProcessingIcon },
  IN_PROGRESS: { state: 2, label: 'downloading_label', asset: ({ id }) => createDownloadAsset(String(id)) },
  COMPLETED: { state: 4, label: 'download_complete_label', asset: 'download_completed' },
  ERROR: { state: 5, label: 'download_error_label', asset: 'download_error' },
  EXPIRED: { state: 6, label: 'download_expired_label', asset: 'download_expired' },
};

/** Returns the state, picture and label of an entry's download button. */
export function mapCellActionState(
  entry: PipesEntry | undefined,
  state: string = OfflineItemState.notExist,
  configuration: Partial<DownloadsConfiguration>,
  localizations: Texts,
): EntryState {
  // A missing entry or an unknown state falls back to the look for "not downloaded". For
  // COMPLETED, `asset` is "download_completed", which selects `flavour_1_download_completed_asset`
  // and its `flavour_2` counterpart.
  const { asset, ...look } = (entry && getOwn(LOOKS, state)) || NOT_DOWNLOADED;
  return {
    state: look.state,
    asset:
      typeof asset === 'string'
        ? [configuration[`flavour_1_${asset}_asset`], configuration[`flavour_2_${asset}_asset`]]
        : entry && asset(entry),
    label: localizations[look.label],
  };
}

/**
 * States that are not listed, such as ERROR and EXPIRED, get the load image from the fallback
 * below.
 */
const IMAGES: Readonly<Record<string, string>> = {
  PREPARING: 'offline_action_loading',
  IN_PROGRESS: 'offline_action_loading',
  COMPLETED: 'offline_action_delete',
};

export const imageNameFromState = (state?: string): string => getOwn(IMAGES, state) ?? 'offline_action_load';
