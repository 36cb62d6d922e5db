import { exportPlugin } from '../../core/plugins/registry';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import { PLUGIN_ID } from './parentLockLogger';

export default exportPlugin(
  'parentLockLm',
  {
    isFlowBlocker: () => true,
    presentFullScreen: true,
    worksOffline: true,
    Component: whenDrawn(async () => (await import('./ParentalGate')).ParentalGate),
  },
  'general',
  PLUGIN_ID,
);
