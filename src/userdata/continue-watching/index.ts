/*
 * Registers continue watching as a plugin. The shared manager supplies the local feed, its
 * listeners and the feed decoration, while the player hook sits behind a dynamic import and is not
 * loaded together with this module.
 */
import { whenAsked } from '../../core/late/whenAsked';
import { exportPlugin } from '../../core/plugins/registry';
import { Context, ContinueWatchingContextProvider } from './ContinueWatchingContext';
import { Manager } from './Manager';
import { CONTINUE_WATCHING } from './manifest';

const manager = Manager.getInstance();

/**
 * The manager's methods are handed over without their object, so they must not depend on the
 * caller for `this`.
 */
export default exportPlugin(
  'Continue Watching',
  {
    actionName: 'continue watching',
    hasPlayerHook: true,
    worksOffline: true,
    isFlowBlocker: false,
    run: whenAsked(async () => (await import('./playerHook')).playerHook),
    contextProvider: ContinueWatchingContextProvider,
    context: Context,
    getDataSource: manager.getLocalDataSource,
    addDataSourceListener: manager.addDataSourceListener,
    decorateFeed: manager.mergeMiddlewareFeed,
  },
  'general',
  CONTINUE_WATCHING,
);
