import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { mayPlay } from '../core/mayPlay';
import { playerManager } from '../core/playerManager';
import { useTotalDuration } from './useConfiguration';

const TICK = 1000;

/** Counts down to the next item and updates the docked player's ring. Pauses while the film may not play. */
export function useOverlayDuration(onDone: () => void) {
  const total = useTotalDuration();
  const [remaining, setRemaining] = useState(total);
  const percent = getPercent(remaining, total);
  const { resetPlayNextItem, resetPlayNextPercentsOfComplete, setPlayNextPercentsOfComplete } =
    useNavigation();
  const done = useEffectEvent(onDone);

  useEffect(() => {
    const tick = () => {
      if (mayPlay(playerManager.getPluginConfiguration()))
        setRemaining((seconds) => Math.max(0, seconds - 1));
    };
    const timer = setInterval(tick, TICK);
    return () => clearInterval(timer);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once a second, when `remaining` changes
  useEffect(() => {
    if (remaining <= 0) {
      resetPlayNextItem();
      resetPlayNextPercentsOfComplete();
      done();
    }
    setPlayNextPercentsOfComplete(percent);
  }, [remaining]);

  return { remaining, total, percent };
}

export const getPercent = (remaining: number, total: number): number =>
  remaining <= 0 ? 0 : Math.round((100 * (total - remaining)) / total);
