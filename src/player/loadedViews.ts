/*
 * Defines the player's views as wrappers around dynamic imports, so that loading this module does
 * not load the views. Two of the loaders also preload something that their view depends on and
 * wait for it before they return the view.
 */
import { whenDrawn } from '../core/plugins/whenDrawn';
import { isTV } from '../core/utils/platform';
import { lateManifest as playNextManifest } from './playnext/useConfiguration';

/** The player's views: no screen needs their code before something plays. */
export const VideoModal = whenDrawn(() => import('./core/VideoModal').then((module) => module.VideoModal));
export const HandlePlayable = whenDrawn(() =>
  import('./core/HandlePlayable').then((module) => module.HandlePlayable),
);
export const PlayerController = whenDrawn(async () => {
  // The preload starts before the import is awaited, so the two run side by side. Awaiting it
  // afterwards holds the controller back until both are ready.
  const settings = playNextManifest.preload();
  const module = await import('./core/PlayerController');
  await settings;
  return module.PlayerController;
});
/** Phones and televisions have their own controls, and fetch no others. */
export const PlayerControls = isTV()
  ? whenDrawn(() => import('./controls/tv/PlayerControls').then((module) => module.PlayerControls))
  : whenDrawn(() => import('./controls/mobile/PlayerControls').then((module) => module.PlayerControls));
export const LumenoPlayerPlugin = whenDrawn(async () => {
  // Started first for the same reason: awaiting the plugin's import before this call would load
  // the two one after the other.
  const controls = PlayerControls.preload();
  const module = await import('./default/LumenoPlayerPlugin');
  await controls;
  return module.LumenoPlayerPlugin;
});
export const PlayNextOverlay = whenDrawn(() =>
  import('./playnext/PlayNextOverlay').then((module) => module.PlayNextOverlay),
);
export const VideoPreloadScreen = whenDrawn(() =>
  import('./preload/VideoPreloadScreen').then((module) => module.VideoPreloadScreen),
);
