import { useContext, useEffect, useEffectEvent } from 'react';
import { FocusParentContext } from '../../../../core/focus/Focusable';
import { focusManager } from '../../../../core/focus/focusManager';
import { pathOf } from '../../../../core/focus/focusNode';
import { onRemoteKey } from '../../../../host/device/keys';
import type { RemoteKey } from '../../../../host/device/keys.types';
import { playerManager } from '../../../core/playerManager';
import { getToggleCommand, runCommand, type TransportCommand } from './transportCommands';

/**
 * Lets the remote control's own keys for playing, pausing and skipping do the same as the buttons of the
 * controls. Keys are ignored while something else has the focus, such as the language menu or a dialog.
 */
export function useHandleNativeRemoteEvents(isLive: boolean): void {
  const controls = useContext(FocusParentContext);
  const answer = useEffectEvent((key: RemoteKey) => {
    const command = commandOf(key, isLive);
    if (!command || !pathOf(focusManager.getFocused()).some((node) => node === controls)) return undefined;
    runCommand(command);
    return true;
  });
  useEffect(() => onRemoteKey((key) => answer(key)), []);
}

function commandOf(key: RemoteKey, isLive: boolean): TransportCommand | undefined {
  switch (key) {
    case 'MediaPlayPause':
      return getToggleCommand(!playerManager.getState()?.paused);
    case 'MediaPlay':
      return 'play';
    case 'MediaPause':
      return 'pause';
    case 'MediaRewind':
      return isLive ? undefined : 'rewind';
    case 'MediaFastForward':
      return isLive ? undefined : 'forward';
    default:
      return undefined;
  }
}
