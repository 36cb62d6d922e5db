import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { playerManager } from './playerManager';
import type { PlayerManagerEvent, RegisteredPlayer } from './types';

const EVENTS = [
  'close',
  'canplay',
  'canplaythrough',
  'loadeddata',
  'loadedmetadata',
  'loadstart',
  'playing',
  'seeked',
  'seeking',
  'stalled',
  'suspend',
  'waiting',
  'pause',
  'play',
  'load',
  'ended',
  'error',
  'ratechange',
  'volumechange',
  'onAdStateChange',
  'subtitle',
  'timeupdate',
  'toggleFullscreen',
] as const satisfies readonly PlayerManagerEvent[];

interface PlayerEventsOptions {
  readonly player: RefObject<RegisteredPlayer | null>;
  /** Runs before the player is registered. */
  readonly open: () => void;
  /** Runs before the player is unregistered. */
  readonly leave: () => void;
  /** Runs when the standing player is given another entry. */
  readonly changeItem: () => void;
  readonly itemId: unknown;
  readonly onEvent: (name: (typeof EVENTS)[number], ...args: unknown[]) => void;
}

/**
 * Registers the player while its screen stands. The screen before it may stay mounted for the length of a
 * transition: each acts only while no other player has taken its place.
 */
export function usePlayerEvents({
  player,
  open,
  leave,
  changeItem,
  itemId,
  onEvent,
}: PlayerEventsOptions): void {
  const onOpen = useEffectEvent(open);
  const onLeave = useEffectEvent(leave);
  const onChangeItem = useEffectEvent(changeItem);
  const answer = useEffectEvent(onEvent);

  useEffect(() => {
    const registered = player.current;
    const isInCharge = () => !playerManager.isRegistered() || playerManager.isRegisteredPlayer(registered);

    onOpen();
    playerManager.registerPlayer(registered);
    const handlers = EVENTS.map((name) => {
      const handler = (...args: unknown[]) => {
        if (isInCharge()) answer(name, ...args);
      };
      playerManager.on(name, handler);
      return { name, handler };
    });

    return () => {
      if (isInCharge()) {
        onLeave();
        playerManager.unregisterPlayer();
      }
      for (const { name, handler } of handlers) playerManager.removeHandler(name, handler);
    };
  }, [player]);

  const openedId = useRef(itemId);
  useEffect(() => {
    if (openedId.current === itemId) return;
    openedId.current = itemId;
    onChangeItem();
  }, [itemId]);
}
