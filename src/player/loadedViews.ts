import { whenDrawn } from '../core/plugins/whenDrawn';

/** The player's views: no screen needs their code before something plays. */
export const VideoModal = whenDrawn(() => import('./core/VideoModal').then((module) => module.VideoModal));
export const HandlePlayable = whenDrawn(() =>
  import('./core/HandlePlayable').then((module) => module.HandlePlayable),
);
export const PlayerController = whenDrawn(() =>
  import('./core/PlayerController').then((module) => module.PlayerController),
);
export const LumenoPlayerPlugin = whenDrawn(() =>
  import('./default/LumenoPlayerPlugin').then((module) => module.LumenoPlayerPlugin),
);
export const PlayNextOverlay = whenDrawn(() =>
  import('./playnext/PlayNextOverlay').then((module) => module.PlayNextOverlay),
);
export const VideoPreloadScreen = whenDrawn(() =>
  import('./preload/VideoPreloadScreen').then((module) => module.VideoPreloadScreen),
);
