import {
  type RefCallback,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { observable } from '../../core/utils/observable';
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
  /** Runs when the player's screen opens. */
  readonly open: () => void;
  /** Runs before the player is unregistered. */
  readonly leave: () => void;
  /** Runs when the standing player is given another entry. */
  readonly changeItem: () => void;
  readonly itemId: unknown;
  readonly onEvent: (name: (typeof EVENTS)[number], ...args: unknown[]) => void;
}

/**
 * Registers the player that the answered ref is given, while its screen stands. The screen before it may stay mounted
 * for the length of a transition: each acts only while no other player has taken its place.
 */
export function usePlayerEvents(options: PlayerEventsOptions): RefCallback<RegisteredPlayer> {
  const [given] = useState(() => observable<RegisteredPlayer | null>(null));
  const own = useRef<RegisteredPlayer>(null);
  const onOpen = useEffectEvent(options.open);
  const onLeave = useEffectEvent(options.leave);
  const onChangeItem = useEffectEvent(options.changeItem);
  const answer = useEffectEvent(options.onEvent);

  useEffect(() => {
    const isInCharge = () => !playerManager.isRegistered() || playerManager.isRegisteredPlayer(own.current);
    const handlers = EVENTS.map((name) => {
      const handler = (...args: unknown[]) => {
        if (isInCharge()) answer(name, ...args);
      };
      playerManager.on(name, handler);
      return { name, handler };
    });
    onOpen();

    return () => {
      if (isInCharge()) onLeave();
      for (const { name, handler } of handlers) playerManager.removeHandler(name, handler);
    };
  }, []);

  // The player's code may arrive after its screen. Registering it draws nothing.
  useEffect(() => {
    const unregister = () => {
      if (playerManager.isRegisteredPlayer(own.current)) playerManager.unregisterPlayer();
    };
    const register = () => {
      unregister();
      const player = given.get();
      if (!player) return;
      own.current = player;
      playerManager.registerPlayer(player);
    };
    register();
    const unfollow = given.subscribe(register);
    return () => {
      unfollow();
      unregister();
    };
  }, [given]);

  // the player loses its ref first, and is still needed for taking leave
  const isLeaving = useRef(false);
  useLayoutEffect(() => {
    isLeaving.current = false;
    return () => {
      isLeaving.current = true;
    };
  }, []);

  const { itemId } = options;
  const openedId = useRef(itemId);
  useEffect(() => {
    if (openedId.current === itemId) return;
    openedId.current = itemId;
    onChangeItem();
  }, [itemId]);

  return useCallback(
    (player) => {
      if (!isLeaving.current) given.set(player);
    },
    [given],
  );
}
