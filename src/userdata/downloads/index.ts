/*
 * Registers the download button as a plugin whose manager is loaded on demand. A load started by
 * getDataSource or preload publishes the code in the downloads observable, and listeners
 * registered earlier attach to the manager at that moment.
 */
import { noop } from 'es-toolkit';
import { exportPlugin } from '../../core/plugins/registry';
import type { Unsubscribe } from '../../host/contract';
import { Context, contextProvider } from './DownloadsContext';
import { OFFLINE_CONTENT } from './identifier';
import { downloads, loadManager } from './loadManager';

export default exportPlugin(
  'offlineContentButton',
  {
    actionName: OFFLINE_CONTENT,
    contextProvider,
    context: Context,
    getDataSource: async () => (await loadManager()).getDataSource(),
    addDataSourceListener(reload: () => void) {
      let stop: Unsubscribe | undefined;
      // the manager's code may load later, for example when a lost network returns
      const listen = () => {
        // Before the code has loaded, this leaves stop undefined, so the next publication tries
        // again; once attached, later publications add no second listener.
        stop ??= downloads.get()?.manager.addDataSourceListener(reload);
      };
      listen();
      const release = downloads.subscribe(listen);
      return () => {
        release();
        stop?.();
      };
    },
    // A failed preload ends quietly; getDataSource calls loadManager again.
    preload: () => loadManager().then(noop, noop),
  },
  'general',
  OFFLINE_CONTENT,
);
