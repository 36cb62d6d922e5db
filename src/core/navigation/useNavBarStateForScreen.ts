import { useState } from 'react';
import { useNavigation } from './useNavigation';

/** Whether the nav bar is visible on this screen. A screen that is being left keeps its last value. */
export function useNavBarStateForScreen(route: string): { isNavBarVisible: boolean } {
  const { isNavBarVisible, currentRoute } = useNavigation();
  const [own, setOwn] = useState(isNavBarVisible);
  if (route === currentRoute && own !== isNavBarVisible) setOwn(isNavBarVisible);
  return { isNavBarVisible: own };
}
