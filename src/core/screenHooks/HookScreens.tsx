import { useContext, useState } from 'react';
import { whenDrawn } from '../late/whenDrawn';
import { VettoHookModalContext } from './VettoHookModalContext';

const VettoHooksModal = whenDrawn(async () => (await import('./VettoHooksModal')).VettoHooksModal);

/**
 * Shows the hooks of entries that open without a route. The modal is mounted when the first of these hooks
 * has a screen to show, and stays mounted.
 */
export function HookScreens() {
  const { state } = useContext(VettoHookModalContext);
  const [isUsed, setUsed] = useState(false);
  if (state.screenData && !isUsed) setUsed(true);
  return isUsed && <VettoHooksModal />;
}
