/*
 * Registers the gate as a full-screen plugin that blocks the flow, and imports its component only
 * on demand.
 */
import { screenWhenDrawn } from '../../core/late/screenWhenDrawn';
import { exportPlugin } from '../../core/plugins/registry';
import { PLUGIN_ID } from './parentLockLogger';

export default exportPlugin(
  'parentLockLm',
  {
    isFlowBlocker: () => true,
    presentFullScreen: true,
    worksOffline: true,
    Component: screenWhenDrawn(async () => (await import('./ParentalGate')).ParentalGate),
  },
  'general',
  PLUGIN_ID,
);
