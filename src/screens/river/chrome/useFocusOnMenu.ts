import { useEffect } from 'react';
import { focusManager } from '../../../core/focus/focusManager';

/**
 * For screens without anything to focus: on televisions the focus moves to the menu, so that the user can go
 * on. When the screen closes, the next screen gets the focus.
 */
export function useFocusOnMenu(): void {
  useEffect(() => {
    const before = focusManager.getFocused();
    focusManager.takeAnything();
    const taken = focusManager.getFocused();
    if (taken === before) return;
    return () => {
      if (focusManager.getFocused() === taken) focusManager.resetFocus();
    };
  }, []);
}
