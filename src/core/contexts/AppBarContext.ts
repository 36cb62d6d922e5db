import { createContext } from 'react';

/** Whether the app's own bar stands above the screen: a phone's nav bar, or a television's menu. */
export const AppBarContext = createContext(false);
