/*
 * Stacks what a film on its own screen needs: the audio view, the player plugin, programme
 * information, the controls plugin, the error message and the spinner. Which of them appear
 * follows from the controller's state, passed in as `state`, and from two values read from
 * `playerManager`. It keeps no state and sends no events itself.
 */
import { type ComponentType, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { DisplayStateContext } from '../../core/contexts/DisplayStateContext';
import type { PluginRecord } from '../../core/types/plugin';
import { getPlatform, isTV } from '../../core/utils/platform';
import { AudioPlayer } from './audio/AudioPlayer';
import { BufferAnimation } from './BufferAnimation';
import { ErrorDisplay } from './ErrorDisplay';
import { ProgramInfo } from './ProgramInfo';
import { playerManager } from './playerManager';
import type { PlayerControllerState } from './playerState';
import type { PlayerPluginProps } from './types';
import { usePlayerManager } from './usePlayerManager';

interface LegacyRendererProps {
  readonly Player?: ComponentType<PlayerPluginProps>;
  /** The plugin that renders the controls, if the app has one. */
  readonly PlayerControls?: PluginRecord;
  readonly playerProps: PlayerPluginProps;
  readonly state: PlayerControllerState;
}

/** The player on its own full-screen route, with the layers below and above it. */
export function LegacyRenderer({ Player, PlayerControls, playerProps, state }: LegacyRendererProps) {
  // These come from the props built for the plugin, so the layers show the same entry and size as
  // the player does.
  const { entry, style, pluginConfiguration, isRunningPlayNext } = playerProps;
  const { playerState, paused, advertismentPlaying, loadedData } = state;
  const onAndroidTv = getPlatform() === 'android_tv';
  const isAudio = entry.type?.value === 'audio';
  // Covers the time before the first picture and waits that the player reports as events.
  // `isStalled` below adds the buffering that the player reports in its own state.
  const isLoading = playerState === 'waiting' || playerState === 'loadstart';
  const hasFailed = playerState === 'error';
  // A closed film unmounts the plugin but shows the spinner, so the area is not left empty until
  // the screen goes away.
  const isClosed = playerState === 'close';
  const Controls = PlayerControls?.module as ComponentType<object> | undefined;
  // The HUD and the programme information would cover each other, so the latter waits until the
  // HUD is hidden.
  const { isHudShown } = useContext(DisplayStateContext);
  const isStalled = usePlayerManager(() => !!playerManager.getState()?.buffering);
  // Some players draw their own spinner. This switches off the one here for loading, stalling and
  // closing alike.
  const hasOwnSpinner = usePlayerManager(() => !!playerManager.disableBufferAnimation());

  // Later siblings lie above earlier ones, so the order matters: controls must follow the player
  // and the spinner must follow the controls. `ErrorDisplay` has a z-index of its own. After
  // 'error' or 'close' the plugin is not rendered, which unmounts it.
  return (
    <>
      {isAudio && (
        <View style={StyleSheet.absoluteFill}>
          <AudioPlayer audio_item={entry} plugin_configuration={pluginConfiguration} style={style} />
        </View>
      )}
      {Player && !isClosed && !hasFailed && <Player {...playerProps} />}
      {isTV() && paused && !isHudShown && !advertismentPlaying && !PlayerControls && (
        <ProgramInfo
          isAudioContent={isAudio}
          title={entry.title}
          subtitle={entry.summary}
          plugin_configuration={pluginConfiguration}
          videoStyle={style}
        />
      )}
      {Controls && !onAndroidTv && loadedData && !isRunningPlayNext && (
        <Controls
          {...{
            configuration: PlayerControls?.configuration,
            playerConfig: pluginConfiguration,
            playerContent: entry,
            playerState: state,
          }}
        />
      )}
      {hasFailed && <ErrorDisplay />}
      {(isClosed || isLoading || isStalled) && !hasOwnSpinner && (
        <BufferAnimation isOverFilm videoStyle={style} />
      )}
    </>
  );
}
