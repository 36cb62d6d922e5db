/*
 * Draws the film, the controls and the offer of the next item, and ties them to one
 * `PlayerSession` that lives as long as the component. The session keeps the playback state; the
 * component subscribes to it, turns state and props into settings for the host's view, and hands
 * the view's events back to the session. New props reach the session after the render, and the
 * parent gets the same session through `ref`. While a cast device is connected, the host's view is
 * not mounted, but the session and its state stay.
 */
import {
  type ComponentType,
  memo,
  useEffect,
  useImperativeHandle,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusableGroup } from '../../core/focus/Focusable';
import { useNavigationValue } from '../../core/navigation/useNavigation';
import type { PipesEntry } from '../../core/types/feed';
import { isTV, platformSelect } from '../../core/utils/platform';
import { useElapsed } from '../../core/utils/useElapsed';
import type { PlayerViewProps } from '../../host/views/PlayerView.types';
import { PlayerControls } from '../controls';
import { AudioPlayer } from '../core/audio/AudioPlayer';
import { BufferAnimation } from '../core/BufferAnimation';
import { PlayerWrapper } from '../core/PlayerWrapper';
import type { PlayerConfiguration } from '../core/types';
import { useLateDrawing } from '../core/useLateDrawing';
import { isBuffering, usePlayerManager } from '../core/usePlayerManager';
import { DEFAULT_COLORS } from './constants';
import { PlayerImageBackground } from './PlayerImageBackground';
import { PlayerSession, type SessionProps } from './PlayerSession';
import { PlayNextOverlay } from './PlayNextOverlay';

/** In milliseconds. Most films show their first picture within this time. */
const CONTROLS_AFTER = 250;
/**
 * New controls ignore presses for this many milliseconds: the second of two quick presses on a film would
 * otherwise press a button of the controls.
 */
const INERT_FOR = 500;

interface AndroidPlayerProps extends SessionProps {
  readonly PlayerComponent: ComponentType<PlayerViewProps>;
  /**
   * Handed on to the controls. `LumenoPlayer` uses it to keep a locked film in full screen.
   */
  readonly onLockChange?: (isLocked: boolean) => void;
}

/** The player for hosts with their own player view: the view, and the layers above and below it. */
export const AndroidPlayer = memo((props: AndroidPlayerProps) => {
  const { ref, entry, pluginConfiguration, castAction, PlayerComponent } = props;
  const { style, inline, docked, fullscreen, isModal, isTabletPortrait } = props;
  const { isRunningPlayNext, onDismissPlayNext, onClosePlayNext } = props;
  // The initializer runs for the first render only, so the session sees just the first props here.
  // Later ones arrive through `receive`.
  const [session] = useState(() => new PlayerSession(props));
  // The session signals every update, but `getDrawnState` returns the same object until a drawn
  // field changes. React then skips the render, for example when only the playback time moves on.
  const state = useSyncExternalStore(session.subscribe, session.getDrawnState);

  useImperativeHandle(ref, () => session, [session]);
  // Must stay above the effect with `receive`: effects run in order, so the session is presented
  // before it takes props.
  useEffect(() => {
    session.present();
    return () => session.leave();
  }, [session]);
  // Without a dependency list, this runs after each render, so the session's callbacks and entry
  // are those of the latest render. The first run passes the props that the session was built with
  // and changes nothing.
  useEffect(() => session.receive(props));

  // the controls stay until the next item is known, because the overlay that replaces them shows nothing
  // before that
  const hasNextItem = useNavigationValue(({ videoModalState }) => videoModalState.playNextItem !== null);
  const isAudio = isAudioEntry(entry);
  const isOpened = useLateDrawing(CONTROLS_AFTER);
  // With a known next item and `isRunningPlayNext`, a large film loses its controls to the
  // overlay, while a docked film keeps them.
  const hasControls =
    isOpened && state.showControls && !state.isAd && (!isRunningPlayNext || !hasNextItem || docked);
  // Until this is true, the controls ignore presses, and on phones and tablets the spinner may
  // still show.
  const isSettled = useElapsed(INERT_FOR, hasControls);

  return (
    <>
      <PlayerWrapper
        style={style}
        entry={entry}
        inline={inline}
        docked={docked}
        isModal={isModal}
        fullscreen={fullscreen}
        isTabletPortrait={isTabletPortrait}
        configuration={pluginConfiguration}
      >
        {(area) => (
          <>
            <View
              style={{
                ...area,
                backgroundColor: isTV() && isAudio ? DEFAULT_COLORS.transparent : DEFAULT_COLORS.black,
              }}
            >
              {!isTV() && isAudio && (
                <AudioPlayer style={area} audio_item={entry} plugin_configuration={pluginConfiguration} />
              )}
              <PlayerImageBackground configuration={pluginConfiguration} entry={entry}>
                {!castAction?.state?.connected && (
                  <PlayerComponent
                    ref={session.view}
                    {...session.viewEvents}
                    {...getViewSettings(props, state)}
                    customFontConfiguration={getFonts(pluginConfiguration, isAudio)}
                    style={isAudio ? styles.above : styles.fill}
                  />
                )}
              </PlayerImageBackground>
            </View>
            {session.disableBufferAnimation() && !docked && !isSettled ? (
              <LoadingSign color={pluginConfiguration.buffering_color as string | undefined} />
            ) : null}
            {hasControls ? (
              <FocusableGroup preferredFocus ignoresPress={!isSettled}>
                <PlayerControls
                  playerContent={entry}
                  configuration={pluginConfiguration}
                  playerDimensions={area}
                  inline={inline && !fullscreen}
                  docked={docked && !fullscreen}
                  isModal={isModal}
                  isRunningPlayNext={isRunningPlayNext}
                  onDismissPlayNext={onDismissPlayNext}
                  onLockChange={props.onLockChange}
                  extraInfoText={castAction?.state?.friendlyStatus}
                  controlsAlwaysVisible={castAction?.state?.connected}
                />
              </FocusableGroup>
            ) : null}
            {isRunningPlayNext ? (
              <PlayNextOverlay
                playableItem={entry}
                onDismiss={onDismissPlayNext}
                onClose={onClosePlayNext}
                playerIsDocked={docked}
                pluginConfiguration={pluginConfiguration}
              />
            ) : null}
          </>
        )}
      </PlayerWrapper>
      {hasControls && !isSettled && <View testID="player-arriving" style={StyleSheet.absoluteFill} />}
    </>
  );
}, keepsSource);

/** The spinner that is shown before the controls appear. The controls have a spinner of their own. */
const LoadingSign = ({ color }: { readonly color: string | undefined }) =>
  usePlayerManager(isBuffering) ? <BufferAnimation isOverFilm color={color || 'white'} /> : null;

/** Skips the render when the new entry has no video address but the previous one had. */
function keepsSource(former: AndroidPlayerProps, next: AndroidPlayerProps): boolean {
  // True tells `memo` to skip: from 'a.mp4' to no address the old film stays, from 'a.mp4' to
  // 'b.mp4' it renders. In all other cases the answer is false, so even equal props render again.
  // Skipped props do not reach the session either, because `receive` runs only after a render.
  return !!former.entry.content?.src && !next.entry.content?.src;
}

/**
 * Either mark is enough: an entry of type 'video' with the content type 'audio/mpeg' counts as
 * audio. The comparison is case-sensitive.
 */
const isAudioEntry = ({ content, type }: PipesEntry): boolean =>
  !!content?.type?.includes('audio') || type?.value === 'audio';

/**
 * Whatever is read from `state` here must also be listed in the session's `DRAWN_FIELDS`.
 * Otherwise the view would keep the old value until some listed field changes.
 */
function getViewSettings(props: SessionProps, state: ReturnType<PlayerSession['getDrawnState']>) {
  return {
    entry: props.entry,
    autoplay: props.autoplay,
    fullscreen: props.fullscreen,
    inline: props.inline,
    muted: props.muted,
    volume: props.volume,
    selectedAudioTracks: props.selectedAudioTracks,
    selectedTextTracks: props.selectedTextTracks,
    textTracks: props.textTracks,
    nowPlayingEnabled: !!props.pluginConfiguration.nowPlayingEnabled,
    paused: state.paused,
    rate: state.rate,
    seek: state.seek,
    audioTrackLanguage: state.audioTrackLanguage,
    audioTrackTitle: state.audioTrackTitle,
    showNativeSubtitles: state.showNativeSubtitles,
    subtitlesLanguage: state.subtitlesLanguage,
    subtitlesTrackTitle: state.subtitlesTrackTitle,
    onKeyChanged: state.keyEvent,
  };
}

function getFonts(configuration: PlayerConfiguration, isAudio: boolean) {
  // For audio, the first key becomes `android_tv_audio_player_title_font_family`. A setting that
  // is absent gives undefined.
  const prefix = `android_tv_${isAudio ? 'audio' : 'video'}_player`;
  return {
    titleFontFamily: configuration[`${prefix}_title_font_family`],
    titleFontSize: configuration[`${prefix}_title_font_size`],
    summaryFontFamily: configuration[`${prefix}_summary_font_family`],
    summaryFontSize: configuration[`${prefix}_summary_font_size`],
  };
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  /** Invisible on devices: there the player view paints its area black and would hide the audio picture. */
  above: { ...StyleSheet.absoluteFill, zIndex: 1, opacity: platformSelect({ native: 0, default: 1 }) },
});
