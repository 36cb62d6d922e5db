import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';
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
