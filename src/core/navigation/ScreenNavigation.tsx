import { type ReactNode, useContext, useState } from 'react';
import { NavigationContext, type NavigationSource } from './NavigationContext';

/**
 * Gives one screen its own view of the navigator. Once another screen is shown, the view keeps its last
 * values, so that the screen being left does not render again.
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
