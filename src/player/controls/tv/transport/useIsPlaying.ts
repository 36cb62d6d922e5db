import { useEffect, useState } from 'react';
import { isWeb } from '../../../../core/utils/platform';
import { playerManager } from '../../../core/playerManager';

/** Whether the film is playing, according to the player. */
export function useIsPlaying(): boolean {
  const [isPlaying, setPlaying] = useState(() => !playerManager.getState()?.paused);

  useEffect(() => {
    // the film may have been paused while its screen was covered
    setPlaying(!playerManager.getState()?.paused);
    const handlers = {
      play: () => setPlaying(true),
      pause: () => setPlaying(false),
      // some players in browsers send only this event
      ...(isWeb() && { statechange: ({ playing }: { playing: boolean }) => setPlaying(playing) }),
    };
    const names = Object.keys(handlers) as (keyof typeof handlers)[];
    for (const name of names) playerManager.on(name, handlers[name] as () => void);
    return () => {
      for (const name of names) playerManager.removeHandler(name, handlers[name] as () => void);
    };
  }, []);

  return isPlaying;
}
