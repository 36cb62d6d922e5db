import { useCallback, useEffect, useState } from 'react';
import { getDurationInMinutes } from '../../../../cells/engine/cellUtils';
import { playerManager } from '../../../core/playerManager';

export interface ProgressState {
  /** In whole percent. */
  readonly progress: number;
  readonly elapsed: string;
  readonly remaining: string;
  readonly currentTime: number;
  readonly duration: number;
}

const START: ProgressState = {
  progress: 0,
  elapsed: '00:00',
  remaining: '00:00',
  currentTime: 0,
  duration: 0,
};

/** In seconds. A chosen position this close to the player's own time is replaced by the player's time. */
const SAME_TIME = 1;

/** The playback position and duration. While the viewer drags the slider, only `update` changes them. */
export function useProgressState(isSeeking = false) {
  const [state, setState] = useState(() => readProgress(START));
  const update = useCallback((position?: number) => setState((former) => readProgress(former, position)), []);

  useEffect(() => {
    if (isSeeking) return undefined;
    const follow = () => update();
    playerManager.on('timeupdate', follow);
    return () => void playerManager.removeHandler('timeupdate', follow);
  }, [isSeeking, update]);

  return [state, update] as const;
}

function readProgress(former: ProgressState, position?: number): ProgressState {
  const duration = Number(playerManager.getDuration());
  const now = Number(playerManager.getCurrentTime());
  const isChosen = position !== undefined && !(Math.abs(position - now) <= SAME_TIME);
  const shown = isChosen ? position : now;
  if (!duration || Number.isNaN(shown)) return former;

  return {
    progress: Math.round((shown / duration) * 100),
    elapsed: getDurationInMinutes(shown),
    remaining: getDurationInMinutes(duration - shown),
    currentTime: shown,
    duration: Math.max(0, duration),
  };
}
