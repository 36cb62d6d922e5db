import { useState } from 'react';
import type { NavBarProps } from '../../types';
import { IMAGES } from './images';

/**
 * The icon of the back button, or of the menu button on the first screen. A first screen without a menu has a back
 * button that leads home, because not every phone has a back key.
 */
export function useLeftIcon({
  navigator,
  menu,
  assets = {},
}: Pick<NavBarProps, 'navigator' | 'menu' | 'assets'>) {
  const [leadsBack] = useState(() => navigator.canGoBack() || !(menu || navigator.activeRiver?.home));
  if (leadsBack) return { leadsBack, icon: assets.back_button || IMAGES.NAVBAR_BACK_BUTTON };
  // the button opens only drawers: with any other menu, it is shown only if the layout has an icon for it
  if (menu !== 'drawer' && !assets.menu_button) return undefined;
  return { leadsBack, icon: assets.menu_button || IMAGES.NAVBAR_MENU_ICON };
}
