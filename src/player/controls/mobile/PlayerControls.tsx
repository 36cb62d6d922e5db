/*
 * Assembles the touch controls from shading, a layout, a lock overlay and a language overlay, and
 * decides which of them show. Settings are read through the one function `value`. The lock, the
 * tracks and the language overlay each have a hook that listens to events of `playerManager`.
 * `VisibilityHandler` passes `visible` and `keepAlive` down to the parts. While the player is
 * locked, the layout counts as hidden, and a tap brings up the lock overlay instead.
 */
import { isEqual } from 'es-toolkit';
import { memo, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '../../../core/navigation/useBackHandler';
import { BufferAnimation } from '../../core/BufferAnimation';
import { isLive } from '../../core/isLive';
import { PlayerLayer } from '../../core/PlayerLayer';
import { playerManager } from '../../core/playerManager';
import type { PlayerConfiguration, PlayerControlsProps } from '../../core/types';
import { isBuffering, usePlayerManager } from '../../core/usePlayerManager';
import { type LanguageData, readLanguageData } from '../readLanguageData';
import { LockOverlay } from './LockOverlay';
import { LanguageOverlay } from './language/LanguageOverlay';
import { Overlay } from './Overlay';
import { SafeArea } from './SafeArea';
import { DefaultLayout } from './transport/DefaultLayout';
import { DockedLayout } from './transport/DockedLayout';
import type { LayoutState, ReadValue } from './types';
import { VisibilityHandler } from './VisibilityHandler';

const ACTION_BUTTONS = 2;

/** The player's controls on phones and tablets. */
export const PlayerControls = memo(function PlayerControls(props: PlayerControlsProps) {
  // `memo` compares the props by content, so new objects with equal content cause no new render.
  const { configuration, playerContent, controlsAlwaysVisible } = props;
  const { inline = false, docked = false, isModal = false } = props;
  // `VisibilityHandler` compares this object by identity. Without `useMemo`, each render would
  // look like a change of layout, which hides the controls and shows them again a moment later.
  const layoutState = useMemo<LayoutState>(() => ({ inline, docked, isModal }), [inline, docked, isModal]);
  const value = useReadValue(configuration);
  const locked = useLock(!!value('lock_controls_when_player_opens'), props.onLockChange);
  const [languageData, getLanguageData] = useLanguageData();
  const [isChoosingLanguage, closeLanguages] = useLanguageOverlay(languageData);
  const buttons = value('player_action_buttons');
  // The layout receives the same array until the text of the setting changes.
  const actionButtons = useMemo(() => getActionButtons(buttons), [buttons]);
  const live = usePlayerManager(() => isLive(playerContent));
  const buffering = usePlayerManager(isBuffering);
  const isFullscreen = !inline && !docked;
  const Layout = docked ? DockedLayout : DefaultLayout;
  // a locked film stays full screen: below a smaller film, a child could open another film
  useBackHandler(() => locked && isFullscreen);

  // A docked layout takes touches in every state and gets neither shading nor a buffer animation
  // here. For the others, the animation appears only while the layout is hidden or locked, and
  // touches reach the layout only while it is visible and unlocked.
  return (
    <View style={StyleSheet.absoluteFill}>
      <VisibilityHandler layoutState={layoutState} disabled={controlsAlwaysVisible}>
        {(visible, keepAlive) => (
          <>
            {!docked && <Overlay visible={visible} inline={inline} value={value} />}
            <View style={[styles.fill, { pointerEvents: docked || (visible && !locked) ? 'auto' : 'none' }]}>
              <SafeArea isFullscreen={isFullscreen}>
                <Layout
                  live={live}
                  layoutState={layoutState}
                  playerContent={playerContent}
                  value={value}
                  visible={visible && !locked}
                  keepAlive={keepAlive}
                  languageData={languageData}
                  extraButtons={props.extraButtons}
                  extraInfoText={props.extraInfoText}
                  actionButtons={actionButtons}
                  playerDimensions={props.playerDimensions}
                  isRunningPlayNext={props.isRunningPlayNext}
                  onDismissPlayNext={props.onDismissPlayNext}
                />
              </SafeArea>
            </View>
            {buffering && !docked && (!visible || locked) ? (
              <BufferAnimation isOverFilm color={(value('buffering_color') as string) || 'white'} />
            ) : null}
            {visible && locked ? (
              <PlayerLayer>
                <LockOverlay value={value} keepAlive={keepAlive} isFullscreen={isFullscreen} />
              </PlayerLayer>
            ) : null}
            {isChoosingLanguage ? (
              <LanguageOverlay
                isFullscreen={isFullscreen}
                value={value}
                keepAlive={keepAlive}
                languageData={languageData}
                getLanguageData={getLanguageData}
                onClose={closeLanguages}
              />
            ) : null}
          </>
        )}
      </VisibilityHandler>
    </View>
  );
}, isEqual);

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Reads the identifiers of at most two action plugins from a comma-separated text. */
const getActionButtons = (text: unknown): readonly string[] =>
  String(text ?? '')
    .split(',')
    .map((identifier) => identifier.trim())
    .slice(0, ACTION_BUTTONS);

/** Returns a function that reads a setting. The function stays the same object until a setting changes. */
function useReadValue(configuration: PlayerConfiguration): ReadValue {
  const latest = useRef(configuration);
  // Keeps the former object if the new one has equal content. `value` then stays the same function
  // and can be a dependency of hooks without running them again.
  if (!isEqual(latest.current, configuration)) latest.current = configuration;
  const values = latest.current;
  // A missing setting reads as null, not as undefined.
  return useCallback((key) => values[key] ?? null, [values]);
}

/**
 * Holds the lock state. The event carries the wanted state and does not flip the current one, so a
 * repeated message changes nothing. `initially` counts only for the first render: a later change
 * of the setting neither locks nor unlocks.
 */
function useLock(initially: boolean, onChange: PlayerControlsProps['onLockChange']): boolean {
  const [locked, setLocked] = useState(initially);
  useEffect(() => {
    const toggle = (change: { locked: boolean }) => setLocked(change.locked);
    playerManager.on('toggleLock', toggle);
    return () => void playerManager.removeHandler('toggleLock', toggle);
  }, []);
  useEffect(() => {
    onChange?.(locked);
    // Runs before each new report and on unmount. A change to locked is thus reported as `false`,
    // then `true`, and a player that closes while locked leaves no lock behind in the parent.
    return () => onChange?.(false);
  }, [locked, onChange]);
  return locked;
}

/**
 * Returns the track data and a function that reads it again. The data is undefined during the
 * first render, because it is first read in an effect.
 */
function useLanguageData() {
  const [data, setData] = useState<LanguageData>();
  const refresh = useCallback(() => {
    const next = readLanguageData();
    // Keeping the former object for equal data avoids a render. It also keeps the effect in
    // `useLanguageOverlay` from calling `pause` or `play` when no track has changed.
    setData((former) => (isEqual(former, next) ? former : next));
  }, []);

  useEffect(() => {
    // a film may have loaded before its controls are rendered: the "load" event has then already passed
    refresh();
    playerManager.on('load', refresh);
    return () => void playerManager.removeHandler('load', refresh);
  }, [refresh]);

  return [data, refresh] as const;
}

/** Whether the language overlay is open. The player is paused while the overlay is open. */
function useLanguageOverlay(languageData: LanguageData | undefined) {
  const [isOpen, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);

  useEffect(() => {
    // The same event opens and closes the overlay. The updater form reads the current state, so
    // the handler can stay registered from mount to unmount.
    const toggle = () => setOpen((open) => !open);
    playerManager.on('subtitle', toggle);
    return () => void playerManager.removeHandler('subtitle', toggle);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new tracks restart playback, which must be paused again under the open overlay
  useEffect(() => {
    // This also runs after mounting and on new tracks while the overlay is closed. `play` is then
    // called only if the player has a state that reports `buffering` as false: with no state the
    // comparison fails and nothing is called.
    if (isOpen) playerManager.pause();
    else if (playerManager.getState()?.buffering === false) playerManager.play();
  }, [isOpen, languageData]);

  return [isOpen, close] as const;
}
