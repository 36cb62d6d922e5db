import { whenDrawn } from '../../core/late/whenDrawn';
import { isTV } from '../../core/utils/platform';

/** Phones and televisions have different controls. A device loads only the code of its own controls. */
export const PlayerControls = isTV()
  ? whenDrawn(async () => (await import('./tv/PlayerControls')).PlayerControls)
  : whenDrawn(async () => (await import('./mobile/PlayerControls')).PlayerControls);
