import { exportPlugin } from '../../core/plugins/registry';
import { DownloadManager } from './DownloadManager';
import { Context, contextProvider } from './DownloadsContext';
import { OFFLINE_CONTENT } from './manifest';

const { getDataSource, addDataSourceListener } = DownloadManager.instance;

export default exportPlugin(
  'offlineContentButton',
  { actionName: OFFLINE_CONTENT, contextProvider, context: Context, getDataSource, addDataSourceListener },
  'general',
  OFFLINE_CONTENT,
);
