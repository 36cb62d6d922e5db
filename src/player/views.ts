import { whenDrawn } from '../core/late/whenDrawn';
import { preloadPlugins } from '../core/plugins/preload';
import { appStore } from '../core/store/appStore';
import { BufferAnimation } from './core/BufferAnimation';
import { lateManifest as playNextManifest } from './playnext/useConfiguration';

/** The player's components. Their code is loaded only when something is played. */
export const HandlePlayable = whenDrawn(async () => {
  const players = appStore.get('plugins').filter(({ type }) => type === 'player');
  // loads in parallel with the module below
  const rest = Promise.all([preloadPlugins(players), playNextManifest.preload()]);
  const module = await import('./core/HandlePlayable');
  await rest;
  return module.HandlePlayable;
}, BufferAnimation);
export const PlayerController = whenDrawn(async () => {
  const settings = playNextManifest.preload();
  const module = await import('./core/PlayerController');
  await settings;
  return module.PlayerController;
});
