import { whenAsked } from '../../core/late/whenAsked';
import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';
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
