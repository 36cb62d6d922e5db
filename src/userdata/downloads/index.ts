import { noop } from 'es-toolkit';
import { exportPlugin } from '../../core/plugins/registry';
import { Context, contextProvider } from './DownloadsContext';
import { OFFLINE_CONTENT } from './identifier';
import { loadManager } from './loadManager';

export default exportPlugin(
  'offlineContentButton',
  {
    actionName: OFFLINE_CONTENT,
    contextProvider,
    context: Context,
    getDataSource: async () => (await loadManager()).getDataSource(),
    addDataSourceListener(reload: () => void) {
      const listening = loadManager().then((manager) => manager.addDataSourceListener(reload));
      return () => void listening.then((stop) => stop(), noop);
    },
    preload: () => loadManager().then(noop, noop),
  },
  'general',
  OFFLINE_CONTENT,
);
