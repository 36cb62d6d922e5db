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
  /** Runs when the open player gets another entry. */
  readonly changeItem: () => void;
  readonly itemId: unknown;
  /** Whether the player's code has loaded, so that the player should have set its ref. */
  readonly isPlayerLoaded: boolean;
  readonly onEvent: (name: (typeof EVENTS)[number], ...args: unknown[]) => void;
}

/**
 * Returns a ref for the player, and keeps that player registered while its screen is mounted. During a
 * transition the previous screen is still mounted too, so a screen handles events only while no other player
 * is registered.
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

  // The player's code may load after its screen has mounted. Registering the player does not render the
  // screen again.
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

  const { isPlayerLoaded } = options;
  useEffect(() => {
    if (isPlayerLoaded && !given.get()) playerManager.registerPlayer(null); // logs a warning for the player's author
  }, [isPlayerLoaded, given]);

  // React clears the ref before `onLeave` runs, but `onLeave` still needs the player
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
