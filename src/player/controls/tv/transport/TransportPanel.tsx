/*
 * Covers the film with the texts of the entry, the playback buttons and a bottom row with the back
 * button, the progress bar and the language button. Three refs link the buttons into one focus
 * map. PlayerControls mounts the panel only while the controls are visible and replaces it with
 * the language menu after onChooseLanguage, so the initial focus is requested anew each time the
 * panel appears.
 */
import { useContext, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DISPLAY_STATES, DisplayStateContext } from '../../../../core/contexts/DisplayStateContext';
import { useInitialFocus } from '../../../../core/focus/Focusable';
import type { FocusNode } from '../../../../core/focus/focusNode';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import type { PipesEntry } from '../../../../core/types/feed';
import { Label } from '../../../../host/views/Label';
import type { LanguageData } from '../../readLanguageData';
import { Button } from '../Button';
import { hasTracks } from '../language/tracks';
import type { ControlStyles } from '../look/parsedStyles';
import { Controls } from './Controls';
import { ProgressBar } from './ProgressBar';

interface TransportPanelProps {
  readonly isLive: boolean;
  readonly content: PipesEntry;
  readonly styles: ControlStyles;
  /** If undefined, the panel has no language button. */
  readonly languageData: LanguageData | undefined;
  readonly onChooseLanguage: () => void;
}

/** The title and summary of the playing entry and the playback buttons, over the whole film. */
export function TransportPanel(props: TransportPanelProps) {
  // PlayerControls passes undefined for languageData if captions are disabled. hasTracks then
  // returns false, which removes the language button even if there are several audio tracks.
  const { isLive, content, styles: look, languageData, onChooseLanguage } = props;
  const { goBack } = useNavigation();
  const { setDisplayState } = useContext(DisplayStateContext);
  // Down and left from the playback buttons lead to the back button, and right leads to the
  // language button. Up from either returns to the playback buttons. Without a language button,
  // the ref for it stays null.
  const controls = useRef<FocusNode>(null);
  const back = useRef<FocusNode>(null);
  const languages = useRef<FocusNode>(null);
  // A live entry counts as video only if its type value is exactly "video". Otherwise the content
  // type must contain the word, as "video/mp4" does. An entry without a type is treated as audio.
  const isFilm = looksLikeVideo(content, isLive);
  useInitialFocus(true, controls);

  // Leaving also resets the display state, so that HUD or PLAYER does not stay set after the
  // player is left.
  const leave = () => {
    goBack();
    setDisplayState(DISPLAY_STATES.DEFAULT);
  };

  // Audio gets its own overlay colour and extra space at the bottom instead of the text block.
  return (
    <View style={[styles.panel, isFilm ? look.overlay : [styles.audio, look.audioOverlay]]}>
      {isFilm ? (
        <View style={styles.info}>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={[styles.title, look.title]}>
              {content.title}
            </Text>
            <Label numberOfLines={3} style={look.summary}>
              {content.summary}
            </Label>
          </View>
        </View>
      ) : null}
      <View style={styles.controls}>
        <Controls
          ref={controls}
          isLive={isLive}
          styles={look}
          nextFocusDown={back}
          nextFocusLeft={back}
          nextFocusRight={languages}
        />
      </View>
      <View style={styles.progressRow}>
        <Button
          ref={back}
          id="player-controls-back"
          size="small"
          icon="backIcon"
          styles={look}
          nextFocusUp={controls}
          nextFocusRight={controls}
          onPress={leave}
        />
        <ProgressBar isLive={isLive} styles={look} />
        {hasTracks(languageData) ? (
          <Button
            ref={languages}
            id="player-controls-audio"
            size="small"
            icon="subtitleIcon"
            styles={look}
            nextFocusUp={controls}
            nextFocusLeft={controls}
            onPress={onChooseLanguage}
          />
        ) : null}
      </View>
    </View>
  );
}

/** Whether the panel shows title and summary. For audio, the audio player's picture already shows them. */
const looksLikeVideo = ({ type, content }: PipesEntry, isLive: boolean): boolean =>
  isLive ? type?.value === 'video' : !!content?.type?.includes('video');

/**
 * The title takes at least 75 + 15 = 90 of the 300 for the texts, which leaves up to 210 for the
 * summary. The bottom row is as high as a small button, 60.
 */
const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  audio: { paddingBottom: 36 },
  // may shrink, because a small browser window has less room above the texts
  info: { flexShrink: 1, height: 780, justifyContent: 'flex-end', marginHorizontal: 112 },
  texts: { height: 300, alignItems: 'flex-start' },
  title: { minHeight: 75, marginBottom: 15 },
  controls: { flexGrow: 1, justifyContent: 'flex-end' },
  progressRow: {
    height: 60,
    marginHorizontal: 92,
    marginVertical: 24,
    flexDirection: 'row',
    alignItems: 'center',
  },
});
