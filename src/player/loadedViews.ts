import { loadedWhenShown } from '../core/utils/loadedWhenShown';

/** The player's views: no screen needs their code before something plays. */
export const VideoModal = loadedWhenShown(() =>
  import('./core/VideoModal').then((module) => module.VideoModal),
);
export const HandlePlayable = loadedWhenShown(() =>
  import('./core/HandlePlayable').then((module) => module.HandlePlayable),
);
export const PlayerController = loadedWhenShown(() =>
  import('./core/PlayerController').then((module) => module.PlayerController),
);
export const LumenoPlayerPlugin = loadedWhenShown(() =>
  import('./default/LumenoPlayerPlugin').then((module) => module.LumenoPlayerPlugin),
);

/** Fetches the code while nothing else waits, so that the first film opens at once. */
export function preloadPlayer(): void {
  for (const view of [VideoModal, LumenoPlayerPlugin]) view.preload();
}
