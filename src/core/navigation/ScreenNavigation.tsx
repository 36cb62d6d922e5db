import { type ReactNode, useContext, useState } from 'react';
import { NavigationContext, type NavigationSource } from './NavigationContext';

/**
 * The navigator as one screen sees it: once another screen is shown, the values of this one's last moment stay, so that
 * nothing in a screen that is being left draws again.
 */
export function ScreenNavigation({ screenKey, children }: { screenKey: string; children: ReactNode }) {
  const source = useContext(NavigationContext);
  const [own] = useState(() => source && whileShown(source, screenKey));
  return <NavigationContext value={own}>{children}</NavigationContext>;
}

function whileShown(source: NavigationSource, screenKey: string): NavigationSource {
  const isShown = () => source.get().screenKey === screenKey;
  let seen = source.get();
  return {
    get() {
      if (isShown()) seen = source.get();
      return seen;
    },
    subscribe: source.subscribe,
    isShown,
  };
}
