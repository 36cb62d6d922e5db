/*
 * Arranges the screens with their menu and nav bar, and places videos and hook screens after them
 * so that they lie on top. The outer component follows just two values of the navigator, while the
 * inner one reads the navigator itself and derives the props of both bars from the current route.
 * The menu acts back on the content through two state setters: one supplies a style for it, the
 * other makes the screen inert.
 */
import { type ComponentType, memo, useContext, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MenuToggleContext } from '../../core/contexts/MenuToggleContext';
import { isCoveredByFilm } from '../../core/navigation/covers';
import { getNavigationProps } from '../../core/navigation/navigations';
import { ScreenNavigation } from '../../core/navigation/ScreenNavigation';
import { homeRiverSelector } from '../../core/navigation/state';
import { useAdvertisingInterstitial } from '../../core/navigation/useAdvertisingInterstitial';
import { useNavigation, useNavigationValue } from '../../core/navigation/useNavigation';
import { isMenuVisible } from '../../core/navigation/visibility';
import { HookScreens } from '../../core/screenHooks/HookScreens';
import { VettoHookModalContext } from '../../core/screenHooks/VettoHookModalContext';
import { useStoreState } from '../../core/store/bindings';
import { useIsRTL } from '../../core/utils/localization';
import { InertView } from '../../host/views/InertView';
import type { MenuComponent, NavBarProps } from '../../menus/types';
import { VideoModal } from '../../player/core/VideoModal';
import { getNavigationPluginModule } from './navigationPlugins';
import { OpeningSign } from './OpeningSign';
import { Screen } from './Screen';
import { Transitioner } from './Transitioner';
import { usePreloadedScreens } from './usePreloadedScreens';

/** The layout for phones and tablets: screens, menu and nav bar, with videos and hook screens above them. */
export function Layout() {
  const isVideoVisible = useNavigationValue((navigator) => navigator.videoModalState.visible);
  // Separate from the visibility above: this value makes the screens and the menu inert, while the
  // other decides whether the video is mounted.
  const isCovered = useNavigationValue(isCoveredByFilm);

  usePreloadedScreens();

  return (
    <>
      <InertView isInert={isCovered}>
        <LayoutWithMenu />
      </InertView>
      <Video isVisible={isVideoVisible} />
      <HookScreens />
    </>
  );
}

/**
 * The hooks of videos have a context of their own: a docked video may end, or go on with the next one, while a
 * hook before a download waits for the user.
 */
const Video = VettoHookModalContext.withProvider(({ isVisible }: { isVisible: boolean }) => (
  <>
    {isVisible ? <VideoModal /> : null}
    <HookScreens />
  </>
));

/**
 * It has no props, so memo spares the screens a render when a video opens or closes. Until
 * appReady is true the inner layout is not mounted, so its hooks, the advertising interstitial
 * among them, do not run either.
 */
const LayoutWithMenu = memo(function LayoutWithMenu() {
  const isReady = useStoreState((state) => state.appState.appReady);
  return isReady && <LayoutWithoutVideoModal />;
});

function LayoutWithoutVideoModal() {
  const navigator = useNavigation();
  const signals = useContext(MenuToggleContext);
  const window = useWindowDimensions();
  // Keeps the same object until the window changes, so that the menu does not get a new prop at
  // each render.
  const dimensions = useMemo(() => ({ window }), [window]);
  const isRTL = useIsRTL();
  const [extraStyle, setContentExtraStyle] = useState<object>();
  const [isContentCovered, setContentCovered] = useState(false);
  const { Menu, NavBar } = useNavigationPlugins();
  useAdvertisingInterstitial();

  const { currentRoute, screenKey, screenData, previousAction } = navigator;
  // The route must allow a menu, and the navigator must not have hidden the bottom bar. If either
  // fails, the menu is unmounted and the style it set for the content is no longer applied.
  const hasMenu = isMenuVisible(currentRoute, screenData) && navigator.isBottomBarVisible;

  const menuProps = hasMenu ? getNavigationProps({ navigator, category: 'menu' }) : null;
  // The spread at the end wins over signals, navigator and menu if names coincide. For the nav
  // bar, menu is 'bar' if the menu is always open, 'drawer' if it is not, and undefined if this
  // screen has none.
  const navBarProps: NavBarProps = {
    ...signals,
    navigator,
    menu: menuProps ? (Menu.isAlwaysOpen ? 'bar' : 'drawer') : undefined,
    ...getNavigationProps({ navigator, category: 'nav_bar' }),
  };

  // A new screenKey mounts the screen afresh, so it does not inherit the state of the screen
  // before. In the style list, content comes after the menu's extra style, so its full height
  // prevails.
  return (
    <>
      <View style={[hasMenu && extraStyle, styles.content]}>
        <Transitioner action={previousAction} isRTL={isRTL}>
          <ScreenNavigation key={screenKey} screenKey={screenKey}>
            <Screen
              pathname={currentRoute}
              screenData={screenData}
              NavBar={NavBar}
              navBarProps={navBarProps}
              isInert={isContentCovered}
            />
          </ScreenNavigation>
        </Transitioner>
        <OpeningSign />
      </View>
      {hasMenu ? (
        <Menu
          {...signals}
          navigator={navigator}
          dimensions={dimensions}
          {...menuProps}
          setContentExtraStyle={setContentExtraStyle}
          setContentCovered={setContentCovered}
          isRTL={isRTL}
        />
      ) : null}
    </>
  );
}

/** Returns the menu and the nav bar of the home screen, which are used on all screens. */
function useNavigationPlugins(): { Menu: MenuComponent; NavBar: ComponentType<NavBarProps> } {
  // Read from the home screen and not from the current route, so changing screens does not by
  // itself change the type of the menu, which would make React remount it and lose its state.
  const home = useStoreState(homeRiverSelector);
  const plugins = useStoreState((state) => state.plugins);
  return useMemo(
    () => ({
      NavBar: getNavigationPluginModule<NavBarProps>('nav_bar', home, plugins),
      Menu: getNavigationPluginModule('menu', home, plugins) as MenuComponent,
    }),
    [home, plugins],
  );
}

const styles = StyleSheet.create({ content: { height: '100%' } });
