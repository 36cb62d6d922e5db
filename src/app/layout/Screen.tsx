import { type ComponentType, type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnalytics } from '../../core/analytics/AnalyticsContext';
import { AppBarContext } from '../../core/contexts/AppBarContext';
import type { ScreenData } from '../../core/navigation/types';
import { useCurrentScreenData } from '../../core/navigation/useCurrentScreenData';
import { useNavBarStateForScreen } from '../../core/navigation/useNavBarStateForScreen';
import { isMenuVisible, isNavBarVisible } from '../../core/navigation/visibility';
import { getPlugin } from '../../core/plugins/lookup';
import { useStoreState } from '../../core/store/bindings';
import { useTheme } from '../../core/theme/ThemeManager';
import type { PluginRecord } from '../../core/types/plugin';
import { InertView } from '../../host/views/InertView';
import type { NavBarProps } from '../../menus/types';
import { useScreenConfiguration } from '../../screens/river/useScreenConfiguration';
import { RouteManager } from './RouteManager';
import { useOrientationHandler } from './useOrientationHandler';

interface OfflineFallbackProps {
  readonly screenData: ScreenData;
  readonly children?: ReactNode;
}

interface Props {
  readonly pathname: string;
  readonly screenData?: ScreenData;
  /** Undefined on televisions, which have no nav bar. */
  readonly NavBar?: ComponentType<NavBarProps>;
  readonly navBarProps?: NavBarProps;
  /** While true, only the nav bar takes touches and keys. */
  readonly isInert?: boolean;
  readonly style?: StyleProp<ViewStyle>;
}

/** A screen with its background and nav bar. While offline, the offline plugin may replace the content. */
export function Screen({ pathname, screenData, NavBar, navBarProps, isInert = false, style }: Props) {
  const current = useCurrentScreenData() as ScreenData;
  const { backgroundColor } = useScreenConfiguration(current.id as string | undefined);
  const theme = useTheme();
  const { isNavBarVisible: navBarFlag } = useNavBarStateForScreen(pathname);
  const { sendScreenEvent } = useAnalytics();
  const OfflineFallback = useStoreState(({ plugins }) => findOfflineFallback(plugins));

  useOrientationHandler(pathname, current);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the event is sent once for each route
  useEffect(() => sendScreenEvent(screenData), [pathname]);

  // for the route of a hook, `current` is the river of the hook's screen, which has no `hookPlugin`
  const shown = { ...current, hookPlugin: screenData?.hookPlugin };
  const background = isVisibleColour(backgroundColor) ? backgroundColor : theme?.app_background_color;
  const hasBar = NavBar ? isNavBarVisible(pathname, shown, navBarFlag) : isMenuVisible(pathname, screenData);
  return (
    <View style={[styles.screen, { backgroundColor: background as string | undefined }, style]}>
      {NavBar && navBarProps && hasBar ? <NavBar key={pathname} {...navBarProps} /> : null}
      <AppBarContext value={hasBar}>
        <InertView isInert={isInert}>
          <OfflineFallback screenData={screenData ?? {}}>
            <RouteManager pathname={pathname} screenData={screenData} />
          </OfflineFallback>
        </InertView>
      </AppBarContext>
    </View>
  );
}

/** Whether the screen's colour replaces the theme's: only an rgba() text with an alpha above zero does. */
function isVisibleColour(colour: unknown): boolean {
  if (typeof colour !== 'string') return false;
  const alpha = colour.replace('rgba(', '').replace(')', '').split(',')[3];
  return Number(alpha?.trim() || 0) > 0;
}

function findOfflineFallback(plugins: readonly PluginRecord[]): ComponentType<OfflineFallbackProps> {
  const plugin = getPlugin('offline-experience', plugins);
  const module = plugin?.module as
    | { OfflineFallbackScreen?: ComponentType<OfflineFallbackProps> }
    | undefined;
  return module?.OfflineFallbackScreen ?? Bare;
}

const Bare = ({ children }: OfflineFallbackProps) => children;

const styles = StyleSheet.create({ screen: { flex: 1 } });
