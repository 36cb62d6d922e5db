import { createContext } from 'react';

/** Lets the content of a tab hide the tab bar, and show it again. */
export const TabsVisibilityContext = createContext<
  { readonly isTabsVisible: boolean; readonly setIsTabsVisible: (isVisible: boolean) => void } | undefined
>(undefined);
