/*
 * Shows a popup with the actions reload and share above a backdrop that closes it. The menu keeps
 * no visibility state: the backdrop, the items and the back button call `dismiss`, and the owner
 * is expected to change `visible`.
 */
import { useContext, useEffect, useRef } from 'react';
import { Easing, Pressable, StyleSheet } from 'react-native';
import { FocusableGroup, FocusLayer } from '../../../../core/focus/Focusable';
import { useBackHandler } from '../../../../core/navigation/useBackHandler';
import { platformSelect } from '../../../../core/utils/platform';
import { hostPlatform } from '../../../../host/device/platform';
import { Animated } from '../../../../host/motion/animated';
import { ReloadIcon, ShareButtonIcon } from '../../icons';
import { ConfigurationContext, WebViewContext } from '../contexts';
import { MenuItem } from './MenuItem';
import { shadow } from './shadow';

interface Props {
  readonly visible: boolean;
  readonly onSharePress: () => void;
  readonly dismiss: () => void;
}

/**
 * A closed menu is unmounted, so its back handler exists only while it is open, and the next
 * opening fades in from 0 again.
 */
export const Menu = ({ visible, ...menu }: Props) => (visible ? <OpenMenu {...menu} /> : null);

function OpenMenu({ onSharePress, dismiss }: Omit<Props, 'visible'>) {
  const { styles, localization } = useContext(ConfigurationContext);
  const { reload } = useContext(WebViewContext);
  const opacity = useRef(new Animated.Value(0)).current;

  // Reports the press as handled, so that back closes the menu instead of also moving through the
  // page's history.
  useBackHandler(() => {
    dismiss();
    return true;
  });
  useEffect(() => {
    const useNativeDriver = hostPlatform.hasNativeAnimations;
    Animated.timing(opacity, { toValue: 1, duration: 200, easing: Easing.linear, useNativeDriver }).start();
  }, [opacity]);

  // Asks for the menu to close before the action starts, so an action that throws does not leave
  // it open.
  const dismissAnd = (act: () => void) => () => {
    dismiss();
    act();
  };
  return (
    <FocusLayer>
      <Pressable testID="dismiss-touchable" style={layout.backdrop} onPress={dismiss}>
        <Animated.View
          style={[
            layout.panel,
            { opacity, backgroundColor: styles.menu_background_color },
            shadow('menu', styles),
          ]}
        >
          <FocusableGroup vertical>
            <MenuItem
              title={localization.reload_button_text}
              Icon={ReloadIcon}
              customIcon={styles.refresh_asset_switch ? styles.refresh_button_asset : undefined}
              onPress={dismissAnd(reload)}
            />
            <MenuItem
              title={localization.share_button_text}
              Icon={ShareButtonIcon}
              customIcon={styles.share_asset_switch ? styles.share_button_asset : undefined}
              onPress={dismissAnd(onSharePress)}
            />
          </FocusableGroup>
        </Animated.View>
      </Pressable>
    </FocusLayer>
  );
}

/**
 * The `top` values 34 and 46 are each 10 less than the bar's heights in `NavBar`, 44 on iOS and 56
 * elsewhere. Changing those heights shifts the panel relative to the bar.
 */
const layout = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 1 },
  panel: {
    position: 'absolute',
    ...platformSelect({ ios: { right: 14, top: 34 }, default: { right: 13, top: 46 } }),
    paddingVertical: 8,
    borderRadius: 4,
  },
});
