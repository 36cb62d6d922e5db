import { whenDrawn } from '../../core/late/whenDrawn';
import { isTV } from '../../core/utils/platform';

/** Phones and televisions have their own controls, and fetch no others. */
export const PlayerControls = isTV()
  ? whenDrawn(async () => (await import('./tv/PlayerControls')).PlayerControls)
  : whenDrawn(async () => (await import('./mobile/PlayerControls')).PlayerControls);
