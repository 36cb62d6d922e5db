/*
 * Lays out the bar above a screen: the safe area, the status bar, the title and the buttons on
 * both sides. It picks the title from the navigator's data and wraps the menu setters as plain
 * callbacks for the buttons. The title box takes up the row, while the two groups of buttons are
 * positioned absolutely and rendered after it, so they lie on top of it.
 */
import { StatusBar, type StatusBarStyle, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAnalytics } from '../../../core/analytics/AnalyticsContext';
import { useTheme } from '../../../core/theme/ThemeManager';
import type { NavBarProps } from '../../types';
import { NavBarLeftButtons } from './NavBarLeftButtons';
import { NavBarRightButtons } from './NavBarRightButtons';
import { NavBarTitle } from './NavBarTitle';
import { barColour, navBarLayout } from './navBarStyles';

/** The bar above a screen. Each route has a new bar. */
export function NavBar(props: NavBarProps) {
  // Missing nav_items become an empty list, for which NavBarRightButtons renders nothing.
  const { styles, assets, nav_items = [], home, navigator, setToggleMenu, setCloseMenu } = props;
  const theme = useTheme();
  // If this is unset or empty, the safe area takes the bar's own background colour instead.
  const statusColour = theme.status_background_color as string | undefined;
  const { sendMenuToggleEvent, sendBackButtonClickEvent, sendOnNavItemClickEvent } = useAnalytics(props);
  // screenData can be missing, hence the empty object. The navigator's screenTitle wins over this
  // title, and the title wins over the name; an empty string counts as missing.
  const { title, name } = navigator.screenData ?? {};
  const backgroundColor = barColour(styles);

  return (
    <SafeAreaView
      edges={['top', 'left', 'right']}
      style={{ backgroundColor: statusColour || backgroundColor, zIndex: 100 }}
    >
      <View style={{ backgroundColor }}>
        <StatusBar barStyle={theme.status_theme as StatusBarStyle} backgroundColor={statusColour} />
        <View style={navBarLayout.bar} testID="nav_bar">
          <NavBarTitle
            title={(navigator.screenTitle || title || name) as string | undefined}
            home={home}
            menu={props.menu}
            assets={assets}
            styles={styles}
            navigator={navigator}
          />
          <NavBarLeftButtons
            navigator={navigator}
            menu={props.menu}
            assets={assets}
            toggleMenu={() => setToggleMenu({})}
            sendMenuToggleEvent={sendMenuToggleEvent}
            sendBackButtonClickEvent={sendBackButtonClickEvent}
          />
          <NavBarRightButtons
            nav_items={nav_items}
            closeMenu={() => setCloseMenu({})}
            sendOnNavItemClickEvent={sendOnNavItemClickEvent}
          />
        </View>
      </View>
    </SafeAreaView>
  );
}
