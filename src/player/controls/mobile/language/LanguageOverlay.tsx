import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedInOut } from '../../../../core/layout/AnimatedInOut';
import { PlayerLayer } from '../../../core/PlayerLayer';
import { playerManager } from '../../../core/playerManager';
import type { LanguageSelection, PlayerTrack } from '../../../core/types';
import { delayedFadeIn, languageOverlayFadeIn, OUT_DURATION } from '../animations';
import { Button } from '../buttons/Button';
import { SafeArea } from '../SafeArea';
import type { LanguageData, ReadValue } from '../types';
import { LanguageList, OFF } from './LanguageList';

interface LanguageOverlayProps {
  readonly value: ReadValue;
  readonly keepAlive: () => void;
  readonly isFullscreen: boolean;
  readonly languageData: LanguageData | undefined;
  readonly getLanguageData: () => void;
  readonly onClose: () => void;
}

/** The player needs this many milliseconds before it reports the newly chosen track. */
const REFRESH_AFTER = 10;
const OFF_ROW: PlayerTrack = { language: OFF, title: OFF, type: 'text', index: 0 };

/** Lets the viewer choose audio and subtitle tracks while the player is paused. */
export function LanguageOverlay(props: LanguageOverlayProps) {
  const { value, keepAlive, isFullscreen, languageData, getLanguageData, onClose } = props;
  const [isShown, setShown] = useState(true);
  const [chosenAudio, setChosenAudio] = useState<string>();
  const [chosenSubtitles, setChosenSubtitles] = useState<string>();
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]).current;

  const open = useEffectEvent(keepAlive);
  useEffect(() => {
    open();
    return () => timers.forEach(clearTimeout);
  }, [timers]);

  const setLanguage = (selection: LanguageSelection) => {
    playerManager.setLanguage(selection);
    timers.push(setTimeout(getLanguageData, REFRESH_AFTER));
    if (selection.type?.includes('text')) setChosenSubtitles(selection.locale);
    else if (selection.type?.includes('audio')) setChosenAudio(selection.locale);
  };
  const close = () => {
    setShown(false);
    timers.push(setTimeout(onClose, OUT_DURATION + 1));
  };

  return (
    <PlayerLayer onClose={close}>
      <AnimatedInOut visible={isShown} animationConfig={languageOverlayFadeIn} style={styles.backdrop}>
        <AnimatedInOut visible={isShown} animationConfig={delayedFadeIn} style={styles.panel}>
          <SafeArea isFullscreen={isFullscreen}>
            <View style={styles.row}>
              <LanguageList
                label="Audio"
                data={languageData?.audioTracks ?? []}
                selectedLanguage={chosenAudio ?? languageData?.audioTrackLanguage}
                setLanguage={setLanguage}
                value={value}
              />
              <View style={styles.spacer} />
              <LanguageList
                label="Subtitles"
                data={[OFF_ROW, ...(languageData?.subtitles ?? [])]}
                selectedLanguage={chosenSubtitles ?? languageData?.subtitlesLanguage}
                setLanguage={setLanguage}
                value={value}
              />
              <Button icon="close" size="medium" value={value} onPress={close} />
            </View>
          </SafeArea>
        </AnimatedInOut>
      </AnimatedInOut>
    </PlayerLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
  panel: { flex: 1, backgroundColor: '#000' },
  row: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingTop: 20,
  },
  spacer: {
    width: 1,
    borderRightWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.15)',
    marginTop: 80,
    marginBottom: 40,
    marginHorizontal: 20,
  },
});
