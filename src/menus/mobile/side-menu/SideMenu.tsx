/*
 * Shows the app's navigation as a drawer that slides in below the nav bar. useDrawer supplies the
 * visibility flags and the animated values, and this component turns them into a backdrop, a
 * sliding sheet and the list of items. Selecting an item either opens a web link or replaces the
 * current screen and closes the drawer. Nothing is drawn until a delay has passed or the drawer
 * becomes visible, whichever comes first.
 */
import { startTransition, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAnalytics } from '../../../core/analytics/AnalyticsContext';
import { whenDrawn } from '../../../core/late/whenDrawn';
import { findRiver } from '../../../core/navigation/routes';
import { appStore } from '../../../core/store/appStore';
import type { NavItemRecord } from '../../../core/types/configuration';
import { pluginsLogger } from '../../../core/utils/logger';
import { host } from '../../../host/host';
import { Animated } from '../../../host/motion/animated';
import { InertView } from '../../../host/views/InertView';
import type { MenuProps } from '../../types';
import { BAR_HEIGHT } from '../nav-bar/navBarStyles';
import { getMenuStyle } from './menuStyles';
import { useDrawer } from './useDrawer';

/**
 * Drawing the hidden drawer ahead of time lets this import start before the first opening.
 */
const MenuItems = whenDrawn(async () => (await import('./MenuItems')).MenuItems);

const logger = pluginsLogger.addSubsystem('sideMenu');

const DRAWING_DELAY = 2000;

/** A drawer below the nav bar, with the list of the app's screens. */
export function SideMenu(props: MenuProps) {
  const { styles, assets, nav_items, selected, navigator } = props;
  const { width, height: windowHeight } = props.dimensions.window;
  // An undefined BAR_HEIGHT counts as 0. With a top inset of 47 and a bar of 44 the drawer starts
  // at 91, and a window 844 high leaves it 753.
  const topMargin = useSafeAreaInsets().top + (BAR_HEIGHT ?? 0);
  const { sendMenuClickEvent } = useAnalytics(props);
  const drawer = useDrawer(props);
  // The hook has to come first: to the right of `||` it would be skipped while the menu is
  // visible, and React needs the same hooks in each render.
  const isDrawn = useDrawnAhead() || drawer.isMenuVisible;

  if (!nav_items || !isDrawn) return null;

  const selectItem = (item: NavItemRecord) => {
    sendMenuClickEvent({ item });
    if (item.type === 'url-nav-item' && item.data?.source) {
      host.linking.openURL(item.data.source).catch((error) => logger.error(error));
      // Returns before drawer.close, so a web link leaves the drawer open.
      return;
    }
    // An item of type 'label' stands for the river it targets; other types go to the navigator as
    // they are. If the river is not found, the drawer closes without a change of screen.
    const target = item.type === 'label' ? findTarget(item) : item;
    if (target) navigator.replace(target);
    drawer.close();
  };

  const height = windowHeight - topMargin;
  const sheet = getMenuStyle({ width, height, topMargin, styles });
  // The two flags are used apart: the container's width follows the backdrop, while its opacity,
  // aria-hidden and inertness follow the menu. At width 0 the container covers nothing of the
  // screen.
  const { isMenuVisible, isBackdropVisible, opacity, translateX } = drawer;

  return (
    <View
      style={[sheet.container, { width: isBackdropVisible ? width : 0, opacity: isMenuVisible ? 1 : 0 }]}
      aria-hidden={!isMenuVisible}
      testID="side_menu"
    >
      <InertView isInert={!isMenuVisible}>
        {isBackdropVisible ? (
          <Pressable style={StyleSheet.absoluteFill} onPress={drawer.toggle} testID="side_menu_backdrop">
            <Animated.View style={[sheet.backDrop, { opacity }]} renderToHardwareTextureAndroid />
          </Pressable>
        ) : null}
        <Animated.View
          style={[sheet.menuContainer, { transform: [{ translateX }] }]}
          renderToHardwareTextureAndroid
        >
          <View style={sheet.menuItemsContainer}>
            <MenuItems
              styleAssets={styles}
              assets={assets}
              items={nav_items}
              onItemSelected={selectItem}
              selected={selected}
              hidden={!drawer.isMenuVisible}
            />
          </View>
        </Animated.View>
      </InertView>
    </View>
  );
}

/** Returns true some time after the first render, so that the drawer is rendered before anybody opens it. */
function useDrawnAhead(): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    // The transition marks this drawing as not urgent, so React can interrupt it for more pressing
    // updates.
    const timer = setTimeout(() => startTransition(() => setDrawn(true)), DRAWING_DELAY);
    // Stops a pending timer when the menu is unmounted before the delay is over.
    return () => clearTimeout(timer);
  }, []);
  return isDrawn;
}

/**
 * Looks the river up at the time of the press, so it uses the rivers that the store holds then.
 */
function findTarget(item: NavItemRecord) {
  const river = findRiver({ screen_id: item.data?.target ?? undefined, rivers: appStore.get('rivers') });
  if (!river) logger.warning({ message: "Couldn't find the menu item's screen", data: { item } });
  return river;
}
