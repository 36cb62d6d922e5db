/*
 * Exports the login plugin with its screen, background check and protocol each behind a dynamic
 * import, so that loading this entry does not itself load their code.
 */
import { screenWhenDrawn } from '../../core/late/screenWhenDrawn';
import { whenAsked } from '../../core/late/whenAsked';
import { exportPlugin } from '../../core/plugins/registry';
import { PLUGIN_ID } from './loginLogger';

export default exportPlugin(
  'lumenoLoginFlow',
  {
    isFlowBlocker: () => true,
    presentFullScreen: true,
    Component: screenWhenDrawn(async () => (await import('./Login')).Login),
    runInBackground: whenAsked(async () => (await import('./runInBackground')).runInBackground),
    getLoginProtocol: whenAsked(async () => (await import('./getLoginProtocol')).getLoginProtocol),
  },
  'login',
  PLUGIN_ID,
);
