import { useContext, useState } from 'react';
import { whenDrawn } from '../late/whenDrawn';
import { VettoHookModalContext } from './VettoHookModalContext';

const VettoHooksModal = whenDrawn(async () => (await import('./VettoHooksModal')).VettoHooksModal);

/** Stands above the app from the first hook screen on that an entry shows without a route. */
export function HookScreens() {
  const { state } = useContext(VettoHookModalContext);
  const [isUsed, setUsed] = useState(false);
  if (state.screenData && !isUsed) setUsed(true);
  return isUsed && <VettoHooksModal />;
}
