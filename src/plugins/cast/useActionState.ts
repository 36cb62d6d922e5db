/*
 * Derives what the cast buttons and the player show from the cast state and the session. The state
 * picks a wording, the session delivers its device asynchronously, and the results are joined into
 * one memoized object.
 */
import { type ComponentType, useEffect, useMemo, useState } from 'react';
import { CAST_STATE, type CastDevice, type CastSession, type CastState } from '../../host/castKit.types';
import { CastButton, withConfiguration } from './CastButton';
import type { CastConfiguration, CastTexts } from './manifest';

/** The state of the cast buttons. It is the same for all entries. */
export interface CastActionState {
  readonly state: 0;
  readonly label: string;
  /** The text that the player shows while casting. */
  readonly friendlyStatus: string;
  readonly connected: boolean;
  readonly asset: ComponentType<object>;
}

interface Wording {
  readonly label: string;
  readonly prefix?: keyof CastTexts;
}

const WORDINGS: Readonly<Record<CastState, Wording>> = {
  [CAST_STATE.NO_DEVICES_AVAILABLE]: { label: 'No cast devices are available.' },
  [CAST_STATE.NOT_CONNECTED]: { label: 'Connect to device' },
  [CAST_STATE.CONNECTING]: { label: 'Connecting to device', prefix: 'connectingPrefix' },
  [CAST_STATE.CONNECTED]: { label: 'Disconnect from device', prefix: 'playingPrefix' },
};

export function useActionState(
  configuration: CastConfiguration,
  castState: CastState,
  session: CastSession | null,
): CastActionState {
  const device = useDeviceOf(session);
  const { label, prefix } = WORDINGS[castState] ?? WORDINGS[CAST_STATE.NO_DEVICES_AVAILABLE];
  const friendlyPrefix = (prefix && configuration.localizations[prefix]) ?? '';
  // "Playing on" and a device named "TV" give "Playing on TV". Until the device is known, the text
  // is empty.
  const friendlyStatus = device ? `${friendlyPrefix} ${device.friendlyName}` : '';
  // Already true while connecting, when there may be no session yet.
  const connected = session !== null || castState === CAST_STATE.CONNECTING;
  // A new component type at each render would make React remount the button, so this changes only
  // with the configuration.
  const asset = useMemo(() => withConfiguration(CastButton, configuration), [configuration]);

  return useMemo(
    () => ({ state: 0, label, friendlyStatus, connected, asset }),
    [label, friendlyStatus, connected, asset],
  );
}

function useDeviceOf(session: CastSession | null): CastDevice | null {
  const [device, setDevice] = useState<CastDevice | null>(null);

  useEffect(() => {
    // Set by the cleanup, so that a late answer from the previous session can't overwrite the
    // current device.
    let isOver = false;
    const keep = (found: CastDevice | null) => {
      if (!isOver) setDevice(found);
    };
    session?.getCastDevice().then(keep, () => keep(null));
    return () => {
      isOver = true;
      // Clears the old device at once, because the next one arrives later or, without a session,
      // not at all.
      setDevice(null);
    };
  }, [session]);

  return device;
}
