/*
 * Connects one player plugin to the rest of the app. The plugin's callbacks become `playerManager`
 * events, which come back through `usePlayerEvents` to `onEvent`; there they first change the
 * reducer's state and then run an answer such as seeking or closing. The state flows down again as
 * the plugin's props. A modal renders the plugin directly, while a film on its own screen goes
 * through `LegacyRenderer`. One timer, `closing`, is shared by failing, closing, changing the
 * entry and unmounting, and each of them must clear it.
 */
import { type ComponentType, useCallback, useEffect, useLayoutEffect, useReducer, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { DISPLAY_STATES, DisplayStateContext } from '../../core/contexts/DisplayStateContext';
import { PlayerContentContext } from '../../core/contexts/PlayerContentContext';
import {
  allowedOrientationsForScreen,
  currentOrientation,
  releaseOrientationsForScreen,
} from '../../core/layout/orientation';
import type { VideoModalMode } from '../../core/navigation/types';
import { useBackHandler } from '../../core/navigation/useBackHandler';
import { useIsCurrentScreen, useNavigation } from '../../core/navigation/useNavigation';
import { canPreload } from '../../core/plugins/preload';
import { useLeave } from '../../core/screenHooks/useLeave';
import { useStoreState } from '../../core/store/bindings';
import type { PipesEntry } from '../../core/types/feed';
import type { Size } from '../../core/utils/deviceShape';
import { useMemoizedIsTablet } from '../../core/utils/dimensions';
import { componentsLogger } from '../../core/utils/logger';
import { isWeb } from '../../core/utils/platform';
import { LegacyRenderer } from './LegacyRenderer';
import { playerManager } from './playerManager';
import { INITIAL_PLAYER_STATE, mergeState, rateChange, STATE_CHANGES, typedState } from './playerState';
import type { PlayerConfiguration, PlayerManagerEvent, PlayerPluginProps } from './types';
import { usePlayerEvents } from './usePlayerEvents';
import { usePlayNext } from './usePlayNext';

const logger = componentsLogger.addSubsystem('PlayerController');

/**
 * In milliseconds, counted from the latest error.
 */
const CLOSE_AFTER_ERROR = 800;

/**
 * The settings on the component serve as a fallback for when `playerManager` has none.
 */
export type PlayerPlugin = ComponentType<PlayerPluginProps> & {
  readonly __plugin_configuration?: PlayerConfiguration;
};

export interface PlayerControllerProps {
  readonly item: PipesEntry;
  readonly Player?: PlayerPlugin;
  readonly isModal: boolean;
  readonly style: Size;
  readonly mode?: VideoModalMode;
}

/** Runs a player plugin for an entry: keeps the player's state, handles its events and closes it. */
export function PlayerController({
  item,
  Player,
  isModal,
  style,
  mode = 'MAXIMIZED',
}: PlayerControllerProps) {
  const [state, merge] = useReducer(mergeState, INITIAL_PLAYER_STATE);
  // Holds the pending close after an error. It is a ref because changing it must not cause a
  // render.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const navigator = useNavigation();
  const leaveScreen = useLeave({});
  const display = DisplayStateContext.useSource();
  const { setDisplayState } = display.get();
  const { setPlayerContent } = PlayerContentContext.useSource().get();
  const isTabletPortrait = useStoreState(({ appData }) => appData.isTabletPortrait);
  // The comparison with false is deliberate: while the orientation is undefined, the tablet does
  // not count as landscape.
  const isTabletLandscape = useMemoizedIsTablet() && isTabletPortrait === false;
  const { isRunningPlayNext, hasPlayNextItem, checkPlayNext, dismissPlayNext } = usePlayNext(
    item,
    mode,
    isTabletLandscape,
  );
  const PlayerControls = useStoreState(({ plugins }) =>
    plugins.find(({ type }) => (type as string) === 'player_controls'),
  );

  // Clearing the timer first keeps an error followed by a manual close from closing twice, which
  // could also close whatever was opened next.
  const close = () => {
    clearTimeout(closing.current);
    if (isModal) navigator.closeVideoModal();
    else leaveScreen();
  };
  // A further error restarts the delay instead of adding a second timer: errors at 0 and 300 ms
  // close the film once, at 1100 ms.
  const fail = (error: unknown) => {
    logger.error({ message: error instanceof Error ? error.message : 'Playback failed', error });
    merge({ error, playerState: 'error' });
    clearTimeout(closing.current);
    closing.current = setTimeout(close, CLOSE_AFTER_ERROR);
  };
  const toggleFullscreen = useCallback(
    ({ fullscreen = false }: { fullscreen?: boolean }) => {
      // Listeners hear of the change before the navigator resizes the modal.
      playerManager.invokeHandler(
        fullscreen ? 'onFullscreenPlayerWillPresent' : 'onFullscreenPlayerWillDismiss',
      );
      if (fullscreen) navigator.fullscreenVideoModal();
      else navigator.maximiseVideoModal();

      // Full screen frees the orientation and leaving it asks for portrait again. A landscape
      // tablet and a film on its own screen keep their orientation.
      if (!isModal || isTabletLandscape) return;
      if (fullscreen) releaseOrientationsForScreen();
      else if (currentOrientation() !== 'portrait') allowedOrientationsForScreen('portrait');
    },
    [navigator, isModal, isTabletLandscape],
  );
  /**
   * Whether the next smaller size is the docked strip. This also holds for a phone in landscape: it has no
   * inline player between full screen and strip.
   */
  const isOneStepUp = () => isModal && navigator.videoModalState.mode === 'MAXIMIZED';

  // The answers are rebuilt with each render, so they use that render's entry, mode and play-next
  // state. Events without an answer can still change the state through `STATE_CHANGES`.
  const answers: Partial<Record<PlayerManagerEvent, (payload: unknown) => void>> = {
    close,
    load: () => {
      // '120' becomes 120. A missing position becomes NaN, which like 0 is falsy, so the film
      // starts at its beginning.
      const resumeTime = Number(item.extensions?.resumeTime);
      // a cast device has already started at this position
      if (resumeTime && !playerManager.isCasting()) playerManager.seeking(resumeTime);
    },
    // The display state and content are reset in both cases, but the film closes only if no next
    // item is waiting. Otherwise `dismissPlayNext` takes over.
    ended: () => {
      setDisplayState(DISPLAY_STATES.DEFAULT);
      setPlayerContent(null);
      merge(typedState('ended'));
      if (hasPlayNextItem) dismissPlayNext();
      else close();
    },
    error: fail,
    subtitle: playerManager.toggleSubtitles,
    timeupdate: checkPlayNext,
    // From FULLSCREEN in a modal, a request to leave full screen goes to MAXIMIZED; from
    // MAXIMIZED, the same request goes on to the docked strip.
    toggleFullscreen: (payload) => {
      const { fullscreen = false } = payload as { fullscreen?: boolean };
      // outside the video modal, a film has no smaller size
      if (!fullscreen && !isModal) close();
      else if (!fullscreen && isOneStepUp()) navigator.minimiseVideoModal();
      else toggleFullscreen({ fullscreen });
    },
  };

  const ref = usePlayerEvents({
    // Without a plugin, no player could ever send an error, so it is raised here and the usual
    // delay closes the film.
    open: () => {
      playerManager.invokeHandler('source_changed', { item });
      setPlayerContent(item);
      if (!Player) fail(new Error('Could not find player plugin'));
    },
    // 'player_did_close' goes out before the pause, so listeners hear of the closing first. A
    // controller whose player has been replaced does not get here, or it would pause the next
    // film.
    leave: () => {
      playerManager.invokeHandler('player_did_close');
      playerManager.pause();
      setDisplayState(DISPLAY_STATES.DEFAULT);
      setPlayerContent(null);
    },
    // The controller stays mounted when the entry changes, so the old entry's timer and error must
    // go, or they would close the new film. The new source is set before 'source_changed' is sent,
    // so listeners find the new entry in place.
    changeItem: () => {
      clearTimeout(closing.current);
      merge({ error: null, playerState: INITIAL_PLAYER_STATE.playerState });
      setPlayerContent(item);
      playerManager.setSource(item);
      playerManager.invokeHandler('source_changed', { item });
    },
    itemId: item.id,
    isPlayerLoaded: Player !== undefined && (state.loadedVideo || !canPreload(Player)),
    // The state change comes first, so that what an answer merges is applied after it and wins
    // where both set the same field.
    onEvent: (name, ...args) => {
      const change = STATE_CHANGES[name]?.(args[0], args[1]);
      if (change) merge(change);
      answers[name]?.(args[0]);
    },
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, before the controls set the display state
  useLayoutEffect(() => {
    // A display state other than the default was set by someone else and is left alone.
    if (display.get().displayState === DISPLAY_STATES.DEFAULT) setDisplayState(DISPLAY_STATES.PLAYER);
  }, []);
  // After unmounting, a pending close would act on whatever is open by then.
  useEffect(() => () => clearTimeout(closing.current), []);
  const { hideNavBar, showNavBar } = navigator;
  const hidesNavBar = useIsCurrentScreen() && !isModal;
  // Showing the bar is the effect's cleanup, so it comes back on unmounting and also when another
  // screen covers the film.
  useEffect(() => {
    if (!hidesNavBar) return;
    hideNavBar();
    return showNavBar;
  }, [hidesNavBar, hideNavBar, showNavBar]);

  useBackHandler(() => {
    // without a player there is nothing to make smaller: another handler closes the film
    if (!playerManager.isRegistered()) return false;
    // In a modal, MAXIMIZED shrinks to the strip and FULLSCREEN to MAXIMIZED, except on a
    // landscape tablet, where the second step is skipped.
    if (isOneStepUp()) navigator.minimiseVideoModal();
    else if (!isTabletLandscape && mode === 'FULLSCREEN') toggleFullscreen({ fullscreen: false });
    // True marks the press as handled. The docked strip and a film on its own screen return false,
    // so that Back still works for the screen itself.
    return isModal && mode !== 'MINIMIZED';
  });

  // Later entries win, so the explicit props below replace fields of the same name in the state or
  // in `RELAYS`. The modal's props come last and are absent on the film's own screen.
  const playerProps: PlayerPluginProps = {
    ...state,
    ...RELAYS,
    ref,
    source: { uri: item.content?.src ?? null, entry: item },
    pluginConfiguration: playerManager.getPluginConfiguration() ?? Player?.__plugin_configuration,
    entry: item,
    playableItem: item,
    fullscreen: mode === 'FULLSCREEN',
    inline: mode !== 'FULLSCREEN',
    mode,
    style,
    controls: !PlayerControls,
    isTabletPortrait,
    isRunningPlayNext: isRunningPlayNext && (isModal || state.loadedVideo),
    onDismissPlayNext: dismissPlayNext,
    onClosePlayNext: playerManager.close,
    // These three callbacks change the controller's state directly and, unlike the relays, send no
    // event.
    onVideoBuffer: (event) => merge(typedState(event)),
    updatePlayerState: (event) => merge(typedState(event)),
    onRatechange: (event, data) => merge(rateChange(event, data)),
    ...(isModal && { isModal, docked: mode === 'MINIMIZED', toggleFullscreen }),
  };

  // In a modal, the given height overrides the one in `styles.container`, because later styles
  // win.
  return (
    <View style={[styles.container, isModal && { height: style.height }]}>
      {isModal ? (
        Player && <Player {...playerProps} />
      ) : (
        <LegacyRenderer
          Player={Player}
          PlayerControls={PlayerControls}
          playerProps={playerProps}
          state={state}
        />
      )}
    </View>
  );
}

/**
 * Keeps the event name and forwards whatever arguments the player passes. The callback returns
 * nothing to the player.
 */
const relay =
  (name: PlayerManagerEvent) =>
  (...args: unknown[]) => {
    playerManager.invokeHandler(name, ...args);
  };

/** The player's callback props. Each callback sends the event of the same name to `playerManager`. */
const RELAYS = {
  // For events without a callback prop of their own: `playerEvent('load', data)` does the same as
  // `onLoad(data)`.
  playerEvent: (name: PlayerManagerEvent, ...args: unknown[]) => relay(name)(...args),
  onTimeUpdate: relay('timeupdate'),
  onEnded: relay('ended'),
  onPlay: relay('play'),
  onLoad: relay('load'),
  onPause: relay('pause'),
  onError: relay('error'),
};

/** In a browser, the player covers the window or the television canvas, whatever its parent elements are. */
const WINDOW = {
  position: 'fixed',
  width: '100%',
  height: '100%',
  alignItems: 'center',
  justifyContent: 'center',
} as unknown as ViewStyle;

const styles = StyleSheet.create({
  container: { backgroundColor: 'black', ...(isWeb() ? WINDOW : { flex: 1 }) },
});
