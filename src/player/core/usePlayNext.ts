import { type ComponentType, useCallback, useEffect, useRef, useState } from 'react';
import {
  allowedOrientationsForScreen,
  ORIENTATIONS,
  releaseOrientationsForScreen,
} from '../../core/layout/orientation';
import { getLayoutContext } from '../../core/navigation/layoutContext';
import { isScreenPlayable } from '../../core/navigation/routes';
import type { VideoModalMode } from '../../core/navigation/types';
import { getTargetScreenData } from '../../core/navigation/useCurrentScreenData';
import { useIsCurrentScreen, useNavigation } from '../../core/navigation/useNavigation';
import { isOnline } from '../../core/network/connection';
import { hasHooks } from '../../core/screenHooks/hasHooks';
import { useActions, useStoreState } from '../../core/store/bindings';
import type { PipesEntry } from '../../core/types/feed';
import { isTV } from '../../core/utils/platform';
import { loadPipesData } from '../../feeds/loadPipesData';
import { isLiveByDuration } from './isLive';
import { playerManager } from './playerManager';

/** The functions that the player uses from the plugin that offers the next item. All are optional. */
export interface PlayerOverlayPlugin {
  /** A React hook, called at every render. The same applies to `useConfiguration`. */
  readonly useTotalDuration?: () => number;
  readonly useConfiguration?: () => unknown;
  readonly prefetchFeed?: (
    configuration: unknown,
    load: typeof loadPipesData,
    feedUrl: string | undefined,
  ) => void;
  readonly PlayNextOverlay?: ComponentType<PlayNextOverlayProps>;
}

export interface PlayNextOverlayProps {
  readonly playableItem: PipesEntry;
  readonly onDismiss: () => void;
  readonly onClose: () => void;
  readonly playerIsDocked?: boolean;
  readonly closeButtonAsset?: unknown;
  readonly minimizeButtonAsset?: unknown;
}

const COUNTDOWN = 15;
const ACTIONS = { loadPipesData };

export const useOverlayPlugin = (): PlayerOverlayPlugin | undefined =>
  useStoreState(({ plugins }) => plugins.find(({ type, module }) => type === 'player_overlay' && module))
    ?.module as PlayerOverlayPlugin | undefined;

/** Starts the play-next overlay near the end of an entry, and plays the next entry. */
export function usePlayNext(entry: PipesEntry, mode: VideoModalMode, isTabletLandscape: boolean) {
  const [isRunningPlayNext, setRunning] = useState(false);
  /** The id of the film for which the overlay has started. Null at first, because a film may have no id. */
  const startedFor = useRef<PipesEntry['id'] | null>(null);
  const overlay = useOverlayPlugin();
  const navigator = useNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const actions = useActions(ACTIONS);

  // A published configuration changes only the plugins' settings, so every render calls the same hooks.
  const total = overlay?.useTotalDuration?.() ?? COUNTDOWN;
  const configuration = overlay?.useConfiguration?.() ?? {};
  const feedUrl = overlay && (entry.extensions?.play_next_feed_url as string | undefined);
  // The overlay clears the next item just before it calls `dismissPlayNext`, so the value of the last render
  // is used.
  const { playNextItem } = navigator.videoModalState;

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the player opens
  useEffect(() => {
    overlay?.prefetchFeed?.(configuration, actions.loadPipesData, feedUrl);
  }, []);

  const checkPlayNext = () => {
    if (!feedUrl || startedFor.current === entry.id) return;
    const now = playerManager.getCurrentTime();
    const start = getPlayNextStart(playerManager.getDuration(), total, entry.extensions?.overlay_timestamp);
    if (now === undefined || !(now >= start)) return;
    startedFor.current = entry.id;
    // otherwise the next item of the previous programme could be played
    navigator.resetPlayNextItem();
    setRunning(true);
  };

  const dismissPlayNext = useCallback(() => {
    setRunning(false);
    // the countdown still runs while the film's screen slides away
    if (!playNextItem || !isCurrentScreen) return;
    const usesPortrait = !isTV() && !isTabletLandscape;
    if (usesPortrait && hasHooks(getTargetScreenData(playNextItem, getLayoutContext()))) {
      releaseOrientationsForScreen();
      allowedOrientationsForScreen(ORIENTATIONS.portrait);
    }
    // on a player route the next item replaces the film, so that Back still leads to the screen where the
    // film was chosen
    const isOnRoute = isScreenPlayable(navigator.currentRoute);
    if (!isOnRoute || !navigator.canGoBack() || !isOnline()) return navigator.replace(playNextItem, { mode });
    navigator.goBack();
    navigator.push(playNextItem);
  }, [playNextItem, isCurrentScreen, navigator, mode, isTabletLandscape]);

  return {
    isRunningPlayNext,
    hasPlayNextItem: isRunningPlayNext && !!playNextItem,
    checkPlayNext,
    dismissPlayNext,
  };
}

/** The time in seconds from which the overlay may show, or NaN for live streams and unknown durations. */
export function getPlayNextStart(duration: number | undefined, total: number, latest: unknown): number {
  if (duration === undefined || isLiveByDuration(duration)) return Number.NaN;
  const cap = Number(latest) || Number.MAX_SAFE_INTEGER;
  return Math.min(Math.abs(duration - total), cap) - 1;
}
