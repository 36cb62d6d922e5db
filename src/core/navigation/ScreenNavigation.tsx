import { type ReactNode, useContext, useState } from 'react';
import { NavigationContext, type NavigationSource } from './NavigationContext';

/**
 * The navigator as one screen sees it: once another screen is shown, the values of this one's last moment stay, so that
 * nothing in a screen that is being left draws again.
 */
export function ScreenNavigation({ route, children }: { route: string; children: ReactNode }) {
  const source = useContext(NavigationContext);
  const [own] = useState(() => source && whileShown(source, route));
  return <NavigationContext value={own}>{children}</NavigationContext>;
}

function whileShown(source: NavigationSource, route: string): NavigationSource {
  let seen = source.get();
  return {
    get() {
      const latest = source.get();
      if (latest.currentRoute === route) seen = latest;
      return seen;
    },
    subscribe: source.subscribe,
  };
}
