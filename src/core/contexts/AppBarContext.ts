import { createContext } from 'react';

/** True while the app shows its own bar with the screen: a phone's nav bar or a television's menu. */
export const AppBarContext = createContext(false);
