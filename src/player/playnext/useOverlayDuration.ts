import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useTotalDuration } from './useConfiguration';

const TICK = 1000;

/** Counts the seconds until the next item, and tells the docked player's ring. */
export function useOverlayDuration(onDone: () => void) {
  const total = useTotalDuration();
  const [remaining, setRemaining] = useState(total);
  const percent = getPercent(remaining, total);
  const { resetPlayNextItem, resetPlayNextPercentsOfComplete, setPlayNextPercentsOfComplete } =
    useNavigation();
  const done = useEffectEvent(onDone);

  useEffect(() => {
    const timer = setInterval(() => setRemaining((seconds) => Math.max(0, seconds - 1)), TICK);
    return () => clearInterval(timer);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once a second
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
