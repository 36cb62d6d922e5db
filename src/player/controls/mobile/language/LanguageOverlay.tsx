/*
 * Shows the audio and subtitle lists side by side and sends the viewer's choice to the player
 * manager. The choice is also kept here and laid over `languageData`, so the mark moves at once.
 * Closing has two steps: the fade-out starts, and `onClose` runs after it. The delayed calls share
 * one array of timers, which is cleared on unmount.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedInOut } from '../../../../core/layout/AnimatedInOut';
import { PlayerLayer } from '../../../core/PlayerLayer';
import { playerManager } from '../../../core/playerManager';
import type { LanguageSelection, PlayerTrack } from '../../../core/types';
import type { LanguageData } from '../../readLanguageData';
import { delayedFadeIn, languageOverlayFadeIn, OUT_DURATION } from '../animations';
import { Button } from '../buttons/Button';
import { SafeArea } from '../SafeArea';
import type { ReadValue } from '../types';
import { LanguageList } from './LanguageList';

interface LanguageOverlayProps {
  readonly value: ReadValue;
  readonly keepAlive: () => void;
  readonly isFullscreen: boolean;
  /**
   * While this is undefined, the audio list is empty and the subtitle list has only the "Off" row.
   */
  readonly languageData: LanguageData | undefined;
  readonly getLanguageData: () => void;
  readonly onClose: () => void;
}

/** The player needs this many milliseconds before it reports the newly chosen track. */
const REFRESH_AFTER = 10;
/** The language value that means "no subtitles". */
const OFF = 'Off';
/**
 * Shaped like a real track, so it passes through the list and `setLanguage` like the others. An
 * empty or missing subtitle language is turned into `OFF`, which selects this row.
 */
const OFF_ROW: PlayerTrack = { language: OFF, title: OFF, type: 'text', index: 0 };

/** Lets the viewer choose audio and subtitle tracks while the player is paused. */
export function LanguageOverlay(props: LanguageOverlayProps) {
  const { value, keepAlive, isFullscreen, languageData, getLanguageData, onClose } = props;
  // Turned off only by `close`, so both animated layers can fade out while still mounted.
  const [isShown, setShown] = useState(true);
  // Holds just the fields that the viewer has changed; the others still come from `languageData`.
  const [chosen, setChosen] = useState<Partial<LanguageData>>({});
  // the player reports a newly chosen track only later
  const current = { ...languageData, ...chosen };
  // The array stays the same for the component's whole life, so adding a timer neither renders
  // again nor restarts the effect.
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]).current;

  // Calls the latest `keepAlive` without making it a dependency. As a dependency, a new callback
  // would run the cleanup and cancel pending timers.
  const open = useEffectEvent(keepAlive);
  // The cleanup reads the array at unmount, so it also covers timers added later, and neither
  // callback fires after the overlay has gone.
  useEffect(() => {
    open();
    return () => timers.forEach(clearTimeout);
  }, [timers]);

  // Tells the player first, then schedules the refresh, because an immediate read would still give
  // the old track. Only the pair of the matching kind is replaced, so an audio choice survives a
  // later subtitle choice. A type with neither word leaves the marks unchanged.
  const setLanguage = (selection: LanguageSelection) => {
    playerManager.setLanguage(selection);
    timers.push(setTimeout(getLanguageData, REFRESH_AFTER));
    const { type, locale, title } = selection;
    if (type?.includes('text'))
      setChosen({ ...chosen, subtitlesLanguage: locale, subtitlesTrackTitle: title });
    else if (type?.includes('audio'))
      setChosen({ ...chosen, audioTrackLanguage: locale, audioTrackTitle: title });
  };
  // Calling `onClose` at once could remove the overlay before its fade-out; the extra millisecond
  // puts the call after the end of the fade.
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
                choice={{ language: current.audioTrackLanguage, title: current.audioTrackTitle }}
                setLanguage={setLanguage}
                value={value}
              />
              <View style={styles.spacer} />
              <LanguageList
                label="Subtitles"
                data={[OFF_ROW, ...(languageData?.subtitles ?? [])]}
                choice={{ language: current.subtitlesLanguage || OFF, title: current.subtitlesTrackTitle }}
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
