import { whenDrawn } from '../core/late/whenDrawn';
import { lateManifest as playNextManifest } from './playnext/useConfiguration';

/** The player's views: no screen needs their code before something plays. */
export const VideoModal = whenDrawn(async () => (await import('./core/VideoModal')).VideoModal);
export const HandlePlayable = whenDrawn(async () => (await import('./core/HandlePlayable')).HandlePlayable);
export const PlayerController = whenDrawn(async () => {
  const settings = playNextManifest.preload();
  const module = await import('./core/PlayerController');
  await settings;
  return module.PlayerController;
});
