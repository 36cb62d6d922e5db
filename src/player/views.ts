import { whenDrawn } from '../core/late/whenDrawn';
import { preloadPlugins } from '../core/plugins/preload';
import { appStore } from '../core/store/appStore';
import { BufferAnimation } from './core/BufferAnimation';
import { lateManifest as playNextManifest } from './playnext/useConfiguration';

/** The player's views: no screen needs their code before something plays. */
export const HandlePlayable = whenDrawn(async () => {
  const players = appStore.get('plugins').filter(({ type }) => type === 'player');
  // one wait for everything, not one after the other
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
