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

/** Takes what the player shows to the connected device, and tells what the cast buttons show and do. */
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

  useGoOnAfter(session);
  useEffect(() => {
    const follow = (event?: { item?: PipesEntry }) => setEntry(event?.item);
    playerManager.on('source_changed', follow).on('player_did_close', follow);
    return () =>
      void playerManager.removeHandler('source_changed', follow).removeHandler('player_did_close', follow);
  }, [setEntry]);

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

/** A film that played on the device plays on here; one that was paused there stays paused. */
function useGoOnAfter(session: CastDeviceSession | null): void {
  const wasPlaying = useRef(false);
  useEffect(
    () =>
      host.castKit?.onSessionEnding(() => {
        wasPlaying.current = playerManager.getState()?.paused === false;
        playerManager.pause();
      }),
    [],
  );
  useEffect(() => {
    if (session || !wasPlaying.current) return;
    wasPlaying.current = false;
    playerManager.play();
  }, [session]);
}
