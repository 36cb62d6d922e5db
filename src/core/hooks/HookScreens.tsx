import { useContext, useState } from 'react';
import { whenDrawn } from '../plugins/whenDrawn';
import { VettoHookModalContext } from './VettoHookModalContext';

const VettoHooksModal = whenDrawn(async () => (await import('./VettoHooksModal')).VettoHooksModal);

/** Stands above the app from the first hook on that an entry runs without a route. */
export function HookScreens() {
  const { isHooksExecutionInProgress } = useContext(VettoHookModalContext);
  const [isUsed, setUsed] = useState(false);
  if (isHooksExecutionInProgress && !isUsed) setUsed(true);
  return isUsed && <VettoHooksModal />;
}
