import { createContext } from 'react';

/** By which what a tab shows can hide the tabs, and bring them back. */
export const TabsVisibilityContext = createContext<
  { readonly isTabsVisible: boolean; readonly setIsTabsVisible: (isVisible: boolean) => void } | undefined
>(undefined);
