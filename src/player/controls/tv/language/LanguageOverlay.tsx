/*
 * Shows the track menu beside the paused film and passes the viewer's choice to the player.
 * Closing takes two steps: the close button and PlayerLayer's onClose only set the display state
 * to PLAYER, and an effect that watches this state then calls onClose and resumes playback.
 * Setting PLAYER from elsewhere therefore closes the menu too.
 */
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DISPLAY_STATES, DisplayStateContext } from '../../../../core/contexts/DisplayStateContext';
import { FocusableGroup } from '../../../../core/focus/Focusable';
import { FocusableList } from '../../../../core/focus/FocusableList';
import type { FocusNode } from '../../../../core/focus/focusNode';
import { PlayerLayer } from '../../../core/PlayerLayer';
import { playerManager } from '../../../core/playerManager';
import type { PlayerTrack } from '../../../core/types';
import type { LanguageData } from '../../readLanguageData';
import { Button } from '../Button';
import type { ControlStyles } from '../look/parsedStyles';
import { LanguageList } from './LanguageList';
import { getSections } from './tracks';

interface LanguageOverlayProps {
  readonly styles: ControlStyles;
  readonly languageData: LanguageData | undefined;
  /** Restarts the timer that hides the controls. */
  readonly keepAlive: () => void;
  readonly onClose: () => void;
}

/**
 * In milliseconds. If the state changes away from PLAYER within this time, the cleanup cancels the
 * closing.
 */
const CLOSES_AFTER = 10;

/** Lets the viewer choose subtitle and audio tracks while the film is paused. */
export function LanguageOverlay(props: LanguageOverlayProps) {
  const { styles: look, languageData } = props;
  const { displayState, setDisplayState } = useContext(DisplayStateContext);
  // The lists and the close button name each other as neighbours: right from the button enters the
  // lists, left from the lists returns to it.
  const lists = useRef<FocusNode>(null);
  const closeButton = useRef<FocusNode>(null);
  const scroller = useRef<ScrollView>(null);

  // keepAlive is a new function on each render of VisibilityHandler. As an effect dependency it
  // would pause the film and restart the timer each time. Calling it on mount also replaces a
  // pending opening timer, which would otherwise set PLAYER and so close this menu.
  const rest = useEffectEvent(() => {
    playerManager.pause();
    props.keepAlive();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new track may restart the film, which is then paused again
  useEffect(() => rest(), [languageData]);

  // Playback resumes on every way out of the menu that goes through the display state.
  const leave = useEffectEvent(() => {
    props.onClose();
    playerManager.play();
  });
  useEffect(() => {
    if (displayState !== DISPLAY_STATES.PLAYER) return undefined;
    const timer = setTimeout(() => leave(), CLOSES_AFTER);
    return () => clearTimeout(timer);
  }, [displayState]);
  const close = () => setDisplayState(DISPLAY_STATES.PLAYER);

  return (
    <PlayerLayer onClose={close}>
      <View style={styles.panes}>
        <View style={[styles.film, look.overlay]}>
          <Button
            ref={closeButton}
            id="language-overlay-close"
            size="big"
            icon="close"
            styles={look}
            nextFocusRight={lists}
            onPress={close}
          />
        </View>
        <View style={[styles.menu, look.menu]}>
          <ScrollView
            ref={scroller}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.lists}
          >
            <FocusableGroup ref={lists} id="language-overlay-list" preferredFocus nextFocusLeft={closeButton}>
              <FocusableList
                holdsElements
                data={getSections(languageData)}
                keyOf={({ id }) => id}
                renderItem={({ item }) => (
                  <LanguageList
                    {...item}
                    styles={look}
                    setLanguage={setLanguage}
                    scrollTo={(y) => scroller.current?.scrollTo({ y })}
                  />
                )}
              />
            </FocusableGroup>
          </ScrollView>
          <View style={[styles.mask, styles.top, look.topOverlay]} />
          <View style={[styles.mask, styles.bottom, look.bottomOverlay]} />
        </View>
      </View>
    </PlayerLayer>
  );
}

/**
 * Ignores a track that has no type, or neither language nor title. Types are matched by substring,
 * so both "text" and "text/vtt" count as subtitles.
 */
function setLanguage({ language: locale, type, title, index }: PlayerTrack): void {
  if (!type || !(locale || title)) return;
  if (type.includes('text')) {
    // Index -1 marks the "Off" entry, whose title is not passed on. Real tracks keep theirs,
    // because two of them may share a language. toggleSubtitles follows in both cases, after the
    // new choice is set.
    playerManager.setLanguage({ type, locale, title: index === -1 ? undefined : title });
    playerManager.toggleSubtitles();
  } else if (type.includes('audio')) {
    playerManager.setLanguage({ type, locale, title });
  }
}

const styles = StyleSheet.create({
  panes: { flex: 1, flexDirection: 'row' },
  film: { flex: 1, alignItems: 'flex-end', paddingTop: 90, paddingEnd: 10 },
  menu: { width: 750 },
  lists: { paddingTop: 100, paddingHorizontal: 100, paddingBottom: 140 },
  mask: { position: 'absolute', left: 0, right: 0, height: 90, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
