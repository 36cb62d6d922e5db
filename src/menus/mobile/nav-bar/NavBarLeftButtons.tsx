/*
 * Shows one button at the left of the nav bar, which either goes back or toggles the menu.
 * useLeftIcon chooses the kind and the icon, and the press follows the same leadsBack flag, so
 * that picture and action agree. The analytics event is sent before the action in both cases.
 */
import { View } from 'react-native';
import { MIRRORED } from '../../../core/layout/mirrored';
import { Touchable } from '../../../core/layout/Touchable';
import { useIsRTL } from '../../../core/utils/localization';
import { Picture } from '../../../host/views/Picture';
import type { NavBarProps } from '../../types';
import { navBarLayout } from './navBarStyles';
import { useLeftIcon } from './useLeftIcon';

interface Props extends Pick<NavBarProps, 'navigator' | 'menu' | 'assets'> {
  readonly toggleMenu: () => void;
  readonly sendMenuToggleEvent: () => void;
  readonly sendBackButtonClickEvent: () => void;
}

export function NavBarLeftButtons(props: Props) {
  const { navigator, toggleMenu, sendMenuToggleEvent, sendBackButtonClickEvent } = props;
  const isRTL = useIsRTL();
  const leftIcon = useLeftIcon(props);
  // This return has to stay below the hooks, which React needs to run in the same order in each
  // render.
  if (!leftIcon) return null;
  // leadsBack also limits the mirroring to the back icon; the menu icon looks the same in a
  // right-to-left layout.
  const { leadsBack, icon } = leftIcon;

  const press = () => {
    if (leadsBack) {
      sendBackButtonClickEvent();
      navigator.goBack();
    } else {
      sendMenuToggleEvent();
      toggleMenu();
    }
  };

  return (
    <View style={navBarLayout.leftButtons}>
      <Touchable testID="nav_bar_left_icon" activeOpacity={0.5} onPress={press}>
        <View style={leadsBack && isRTL && MIRRORED}>
          <Picture uri={icon as string} style={navBarLayout.icon} resizeMode="contain" />
        </View>
      </Touchable>
    </View>
  );
}
