import { exportPlugin } from '../../core/plugins/registry';
import { whenAsked } from '../../core/plugins/whenAsked';
import { PLUGIN_ID } from './loginLogger';

export default exportPlugin(
  'lumenoLoginFlow',
  {
    isFlowBlocker: () => true,
    presentFullScreen: true,
    runInBackground: whenAsked(async () => (await import('./runInBackground')).runInBackground),
    getLoginProtocol: whenAsked(async () => (await import('./getLoginProtocol')).getLoginProtocol),
  },
  'login',
  PLUGIN_ID,
);
