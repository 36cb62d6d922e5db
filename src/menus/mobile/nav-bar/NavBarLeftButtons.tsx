import { useState } from 'react';
import { View } from 'react-native';
import { MIRRORED } from '../../../core/layout/mirrored';
import { Touchable } from '../../../core/layout/Touchable';
import { useIsRTL } from '../../../core/utils/localization';
import { Picture } from '../../../host/views/Picture';
import type { NavBarProps } from '../../types';
import { IMAGES } from './images';
import { navBarLayout } from './navBarStyles';

interface Props extends Pick<NavBarProps, 'navigator' | 'menu' | 'assets'> {
  readonly toggleMenu: () => void;
  readonly sendMenuToggleEvent: () => void;
  readonly sendBackButtonClickEvent: () => void;
}

/**
 * A back button, or a menu button on the first screen. A first screen without a menu has a back button that
 * leads home, because not every phone has a back key.
 */
export function NavBarLeftButtons(props: Props) {
  const { navigator, menu, assets = {}, toggleMenu, ...analytics } = props;
  const isRTL = useIsRTL();
  const [leadsBack] = useState(() => navigator.canGoBack() || !(menu || navigator.activeRiver?.home));
  // the button opens only drawers: with any other menu, it is shown only if the layout has an icon for it
  if (!leadsBack && menu !== 'drawer' && !assets.menu_button) return null;

  const { icon, flip } = leadsBack
    ? { icon: assets.back_button || IMAGES.NAVBAR_BACK_BUTTON, flip: isRTL }
    : { icon: assets.menu_button || IMAGES.NAVBAR_MENU_ICON, flip: false };

  const press = () => {
    if (leadsBack) {
      analytics.sendBackButtonClickEvent();
      navigator.goBack();
    } else {
      analytics.sendMenuToggleEvent();
      toggleMenu();
    }
  };

  return (
    <View style={navBarLayout.leftButtons}>
      <Touchable testID="nav_bar_left_icon" activeOpacity={0.5} onPress={press}>
        <View style={flip && MIRRORED}>
          <Picture uri={icon as string} style={navBarLayout.icon} resizeMode="contain" />
        </View>
      </Touchable>
    </View>
  );
}
