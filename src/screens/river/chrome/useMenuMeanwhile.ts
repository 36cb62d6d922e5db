import { useEffect } from 'react';
import { focusManager } from '../../../core/focus/focusManager';

/** For screens that have nothing to focus: on televisions the menu leads on, until there is something after all. */
export function useMenuMeanwhile(): void {
  useEffect(() => {
    if (focusManager.getFocused()) return;
    focusManager.takeAnything();
    const taken = focusManager.getFocused();
    return () => {
      if (taken && focusManager.getFocused() === taken) focusManager.resetFocus();
    };
  }, []);
}
