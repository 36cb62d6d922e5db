import { useState } from 'react';
import { useNavigation } from './useNavigation';

/** The nav bar's visibility; a screen that is being left keeps the one it had. */
export function useNavBarStateForScreen(route: string): { isNavBarVisible: boolean } {
  const { isNavBarVisible, currentRoute } = useNavigation();
  const [own, setOwn] = useState(isNavBarVisible);
  if (route === currentRoute && own !== isNavBarVisible) setOwn(isNavBarVisible);
  return { isNavBarVisible: own };
}
