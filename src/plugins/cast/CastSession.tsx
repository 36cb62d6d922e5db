/*
 * Connects the cast kit with the app's player and draws nothing itself. The settings, cast state
 * and session feed the hooks that yield the action's state and handler, which are bundled and
 * offered to the provider. Player events tell the receiver hook which entry is current, and the
 * end of a session may set the app's own player going again.
 */
import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { usePluginConfiguration } from '../../core/theme/useConfiguration';
import type { PipesEntry } from '../../core/types/feed';
import type { ActionPluginContext } from '../../core/types/plugin';
import { CAST_STATE, type CastSession as CastDeviceSession } from '../../host/castKit.types';
import { host } from '../../host/host';
import { playerManager } from '../../player/core/playerManager';
import { CAST_ACTION } from './identifier';
import { type CastConfiguration, getManifest } from './manifest';
import { useActionState } from './useActionState';
import { useCastSession, useCastState } from './useCastKit';
import { useCastReceiver } from './useCastReceiver';
import { useInvokeAction } from './useInvokeAction';

/** Plays the player's entry on the connected device, and passes the cast buttons' action to `offer`. */
export function CastSession({ offer }: { offer: (action: ActionPluginContext) => void }) {
  const { configurationFields, localizations } = usePluginConfiguration(CAST_ACTION, getManifest());
  const configuration = useMemo<CastConfiguration>(
    () => ({ configurationFields, localizations }),
    [configurationFields, localizations],
  );
  const castState = useCastState();
  const session = useCastSession();
  const state = useActionState(configuration, castState, session);
  const invokeAction = useInvokeAction(configuration, castState, session);
  const { setEntry } = useCastReceiver(playerManager, configuration, session);

  useContinueAfter(session);
  // The same follow function must be added and removed, so it is created inside the effect. An
  // event without an item clears the entry.
  useEffect(() => {
    const follow = (event?: { item?: PipesEntry }) => setEntry(event?.item);
    playerManager.on('source_changed', follow).on('player_did_close', follow);
    return () =>
      void playerManager.removeHandler('source_changed', follow).removeHandler('player_did_close', follow);
  }, [setEntry]);

  // Memoised because offering it sets state in the provider, which renders this component again. A
  // new object on each render would be offered each time and keep that cycle going.
  const value = useMemo(
    () => ({
      state,
      invokeAction,
      isActionAvailable: () => castState !== CAST_STATE.NO_DEVICES_AVAILABLE,
      initialEntryState: () => state,
    }),
    [state, invokeAction, castState],
  );
  useLayoutEffect(() => offer(value), [offer, value]);
  return null;
}

/** Continues a film in the app when casting ends. A film that was paused on the cast device stays paused. */
function useContinueAfter(session: CastDeviceSession | null): void {
  const wasPlaying = useRef(false);
  useEffect(
    () =>
      host.castKit?.onSessionEnding(() => {
        // Has to be read before the pause below changes it. A player without a state counts as not
        // playing.
        wasPlaying.current = playerManager.getState()?.paused === false;
        playerManager.pause();
      }),
    [],
  );
  useEffect(() => {
    if (session || !wasPlaying.current) return;
    // Cleared before playing, so one ending resumes the film at most once.
    wasPlaying.current = false;
    playerManager.play();
  }, [session]);
}
