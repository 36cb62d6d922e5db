/*
 * Lines up the buttons at the end of the top bar, each with a separator before it. Tracks, action
 * plugins, AirPlay support and the kind of screen decide which of them appear. The language and
 * close buttons do no work themselves: they send an event to the handlers registered with
 * `playerManager`.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PipesEntry } from '../../../../core/types/feed';
import { playerManager } from '../../../core/playerManager';
import type { LanguageData } from '../../readLanguageData';
import { ActionButton } from '../buttons/ActionButton';
import { AirPlayButton, shouldRenderAirPlayBtn } from '../buttons/AirPlayButton';
import { Button } from '../buttons/Button';
import { HorizontalSeparator } from '../buttons/HorizontalSeparator';
import type { ControlProps } from '../types';

interface TransportButtonsProps extends Omit<ControlProps, 'visible'> {
  readonly content: PipesEntry;
  readonly languageData: LanguageData | undefined;
  readonly isFullscreen: boolean;
  readonly isModal: boolean;
  /** Identifiers of action plugins. */
  readonly actionButtons: readonly string[];
}

/** The buttons at the top right: languages, actions on the entry, AirPlay and close. */
export function TransportButtons(props: TransportButtonsProps) {
  // The names in `actionButtons` also serve as React keys, so each may occur only once.
  const { content, value, keepAlive, languageData, isFullscreen, isModal, actionButtons } = props;
  const closeSetting = `${isFullscreen ? 'fullscreen' : 'inline'}_player_close_button_enabled`;
  // Outside the modal the close button is always there. Inside it, the setting decides:
  // `fullscreen_player_close_button_enabled` in full screen and
  // `inline_player_close_button_enabled` otherwise. A missing setting hides the button.
  const hasClose = !isModal || !!value(closeSetting);

  // Returns the press handler, so `send('close')` during a render sends nothing yet. The press
  // restarts the hiding timer before the event goes out.
  const send = (event: 'subtitle' | 'close') => () => {
    keepAlive();
    playerManager.invokeHandler(event);
  };

  return (
    <View style={styles.row}>
      {hasTrackChoice(languageData) && (
        <>
          <HorizontalSeparator />
          <Button icon="subtitle_on" size="small" value={value} onPress={send('subtitle')} />
        </>
      )}
      {actionButtons.map((name) => (
        <Fragment key={name}>
          <HorizontalSeparator />
          <ActionButton name={name} content={content} />
        </Fragment>
      ))}
      {shouldRenderAirPlayBtn() && (
        <>
          <HorizontalSeparator />
          <AirPlayButton size="small" />
        </>
      )}
      {hasClose ? (
        <>
          <HorizontalSeparator />
          <Button icon="close" size="medium" value={value} onPress={send('close')} />
        </>
      ) : null}
    </View>
  );
}

/**
 * One audio track leaves nothing to choose, but a single subtitle track is enough. One audio track
 * without subtitles gives false, as does missing data.
 */
const hasTrackChoice = (data: LanguageData | undefined): boolean =>
  !!data && (data.audioTracks.length > 1 || data.subtitles.length > 0);

/**
 * The row grows over the free width, and `flex-end` then pushes the buttons to its end.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'flex-end' },
});
