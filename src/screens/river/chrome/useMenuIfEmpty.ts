import { useLayoutEffect } from 'react';
import { mountLoadedScreen } from '../../../core/focus/focusManager';

/**
 * On televisions, the menu gets the focus if a screen has loaded without anything to focus, so that the user can go
 * on. The screen gets the focus as soon as it has something to focus, unless the user has moved the focus.
 */
export function useMenuIfEmpty(hasLoaded = true): void {
  useLayoutEffect(() => (hasLoaded ? mountLoadedScreen() : undefined), [hasLoaded]);
}
