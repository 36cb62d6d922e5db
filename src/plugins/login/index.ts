import { exportPlugin } from '../../core/plugins/registry';
import { whenAsked } from '../../core/plugins/whenAsked';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import { PLUGIN_ID } from './loginLogger';

export default exportPlugin(
  'lumenoLoginFlow',
  {
    isFlowBlocker: () => true,
    presentFullScreen: true,
    Component: whenDrawn(async () => (await import('./Login')).Login),
    runInBackground: whenAsked(async () => (await import('./runInBackground')).runInBackground),
    getLoginProtocol: whenAsked(async () => (await import('./getLoginProtocol')).getLoginProtocol),
  },
  'login',
  PLUGIN_ID,
);
