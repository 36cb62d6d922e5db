/*
 * Shows a web page together with an optional bar, a menu and a floating close button. The page
 * view reports its navigation, and the latest report becomes `page`, which feeds the bar, the back
 * handler, sharing and the browsing events. Commands such as going back travel the other way,
 * through the `webView` ref. The entry decides whether the page has a bridge to the app, and this
 * in turn decides whether the screen must offer its own way to close.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import { StatusBar, type StatusBarStyle, StyleSheet, View } from 'react-native';
import { AppBarContext } from '../../../core/contexts/AppBarContext';
import { DockedFilmContext } from '../../../core/contexts/DockedFilmContext';
import { FocusableGroup } from '../../../core/focus/Focusable';
import { PressArea } from '../../../core/focus/PressArea';
import { useBackHandler } from '../../../core/navigation/useBackHandler';
import { useLeave } from '../../../core/screenHooks/useLeave';
import { useTheme } from '../../../core/theme/ThemeManager';
import type { PipesEntry } from '../../../core/types/feed';
import { useStatusBarHeight } from '../../../core/utils/dimensions';
import { originOf } from '../../../core/utils/originOf';
import { getPlatform } from '../../../core/utils/platform';
import { host } from '../../../host/host';
import { hasWebView } from '../../../host/views/WebView';
import { CloseButtonIcon } from '../icons';
import { highlight } from './bar/BarButton';
import { Menu } from './bar/Menu';
import { NavBar } from './bar/NavBar';
import { mayCommand, originsWithBridge } from './bridge/mayCommand';
import { ConfigurationContext, type PageState, WebViewContext } from './contexts';
import { webViewLogger } from './logger';
import type { NavigationReport, WebViewHandle } from './page/types';
import { WebView } from './page/WebView';
import { withLinkHandler } from './page/withLinkHandler';
import { withPipesEndpoint } from './page/withPipesEndpoint';
import { withUserAgent } from './page/withUserAgent';
import { skipHookHandler } from './skipHookHandler';
import { getHooksProps, type WebViewScreenProps } from './types';
import { useBrowsingEvents } from './useBrowsingEvents';
import { usePageAddress } from './usePageAddress';
import { useScreenOrientation } from './useScreenOrientation';
import { withAnalytics } from './withAnalytics';
import { withConfiguration } from './withConfiguration';

/**
 * Both page components are composed once, at module level. Composing them during a render would
 * create a new component type each time, and React would then remount the page.
 */
const Page = withLinkHandler(withUserAgent(WebView));
const PageOfEndpoint = withPipesEndpoint(Page);

/**
 * Null means that the page has not reported yet; the back handler treats it like `false`.
 */
const NOTHING_YET: PageState = {
  title: '',
  uri: '',
  isLoading: true,
  canGoBack: null,
  canGoForward: null,
};

/** Shows a web page: as a screen, as the target of a link, or as a hook that the page itself completes. */
function WebViewScreen(props: WebViewScreenProps) {
  const { general, styles } = useContext(ConfigurationContext);
  const hooksProps = getHooksProps(props);
  const entry = props.screenData as PipesEntry | undefined;
  const webView = useRef<WebViewHandle>(null);
  const [page, setPage] = useState(NOTHING_YET);
  const [isMenuVisible, setMenuVisible] = useState(false);
  const statusBarHeight = useStatusBarHeight();
  const { dockedHeight } = useContext(DockedFilmContext);
  // Settled when the screen mounts. While it is true, the screen draws its own status bar and
  // moves down by the bar's height.
  const [ownsStatusBar] = useState(
    () => getPlatform() === 'ios' && general.hide_app_nav_bar && !general.allow_screen_plugin_presentation,
  );

  const uri = usePageAddress(entry);
  // Decided once, for the entry the screen opened with; a later entry does not change the answer.
  const [hasBridge] = useState(() => mayCommand(entry));
  const bridgeOrigins = hasBridge ? originsWithBridge(entry, uri) : [];
  // Once the page has reported an address, its origin must be among the bridge origins. A page
  // that has moved on to another origin therefore no longer counts as able to close the screen.
  // Until then `hasBridge` alone decides.
  const canCloseItself = page.uri ? bridgeOrigins.includes(originOf(page.uri) ?? '') : hasBridge;
  const close = useLeave(hooksProps);
  useScreenOrientation();
  useBrowsingEvents(page.uri);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the screen mounts
  useEffect(() => skipHookHandler.setShouldSkipHookProperty(general), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the screen closes only once
  useEffect(() => {
    if (hasWebView) return;
    webViewLogger.warning({ message: 'This device shows no web pages' });
    close();
  }, []);

  // Back goes through the page's own history first. The strict comparison turns the null of a page
  // that has not reported into `false`, so that press counts as not handled here.
  useBackHandler(() => {
    if (page.canGoBack) webView.current?.goBack();
    return page.canGoBack === true;
  });

  // The three commands read the ref at the time of the call, so they do nothing while no page is
  // mounted.
  const shownPage = {
    ...page,
    goBack: () => webView.current?.goBack(),
    goForward: () => webView.current?.goForward(),
    reload: () => webView.current?.reload(),
  };
  const share = () => void sharePage(page);
  // An entry with `showNavBar` gets the bar even if the general settings hide it.
  const hasNavBar = !general.hide_webview_nav_bar || Boolean(entry?.extensions?.showNavBar);
  const hasAppBar = useContext(AppBarContext);
  // Covers the case in which the user would have no button to leave with. For example, a page with
  // a bridge and no bars starts without the floating button, and gets it when a link leads to an
  // origin outside `bridgeOrigins`.
  const mustClose = !hasNavBar && !hasAppBar && !canCloseItself;
  // A change of this setting while the screen is open would swap the component type and so remount
  // the page.
  const PageView = general.use_pipes_endpoint ? PageOfEndpoint : Page;

  // Comes after the hooks, so that their order stays the same on a device without web pages. The
  // effect above then closes the empty screen.
  if (!hasWebView) return null;
  return (
    <View
      style={[
        layout.screen,
        {
          backgroundColor: styles.background_color,
          marginTop: ownsStatusBar ? statusBarHeight : 0,
          paddingBottom: dockedHeight,
        },
      ]}
    >
      <FocusableGroup vertical>
        <FocusableGroup horizontal>
          {hasNavBar ? (
            <WebViewContext value={shownPage}>
              <NavBar
                onMenuPress={() => setMenuVisible((isVisible) => !isVisible)}
                onSharePress={share}
                onClosePress={close}
                mustClose={!hasBridge}
              />
              <Menu visible={isMenuVisible} onSharePress={share} dismiss={() => setMenuVisible(false)} />
            </WebViewContext>
          ) : null}
          {mustClose || (general.hide_webview_nav_bar && general.show_floating_close_button) ? (
            <View style={[layout.close, mustClose && layout.onAnyPage]}>
              <PressArea
                style={highlight}
                testID="webview_close_button"
                accessibilityLabel="webview_close_button"
                onPress={close}
              >
                {() => <CloseButtonIcon fill={mustClose ? undefined : general.close_button_color} />}
              </PressArea>
            </View>
          ) : null}
        </FocusableGroup>
        <SafeStatusBar enableStatusBar={ownsStatusBar} />
        <PageView
          ref={webView}
          uri={uri}
          currentPageUrl={page.uri}
          hooksProps={hooksProps}
          bridgeOrigins={bridgeOrigins}
          onNavigationStateChange={(report) => setPage(readReport(report))}
        />
      </FocusableGroup>
    </View>
  );
}

export default withAnalytics(withConfiguration(WebViewScreen));

/**
 * React Native merges the props of the mounted `StatusBar` components, so rendering null leaves
 * the values set elsewhere in force.
 */
function SafeStatusBar({ enableStatusBar }: { enableStatusBar: boolean }) {
  const theme = useTheme();
  return enableStatusBar ? (
    <StatusBar
      barStyle={theme.status_theme as StatusBarStyle}
      backgroundColor={theme.status_background_color as string}
    />
  ) : null;
}

/**
 * A report replaces the whole state and nothing is merged with the previous page, so every field
 * of `PageState` has to be filled in here.
 */
const readReport = ({ loading, canGoBack, canGoForward, title, url }: NavigationReport): PageState => ({
  title,
  uri: url,
  isLoading: loading,
  canGoBack,
  canGoForward,
});

/**
 * On Android the message is the address itself, so the link arrives even where the receiving app
 * takes only the text. Elsewhere the message is the title, and the address travels in `url`.
 */
async function sharePage({ title, uri }: PageState): Promise<void> {
  try {
    await host.dialogs.share({ message: getPlatform() === 'android' ? uri : title, url: uri });
  } catch (error) {
    // The caller discards the promise with `void`, so an error that escaped from here would become
    // an unhandled rejection.
    webViewLogger.warning({ message: 'Could not share a page', error });
  }
}

/**
 * The close button lies over the page and takes no room in the layout. When it is forced onto a
 * page of unknown colours, `onAnyPage` puts a nearly opaque white behind the icon to keep it
 * visible.
 */
const layout = StyleSheet.create({
  screen: { flex: 1 },
  close: { position: 'absolute', top: 24, right: 24, zIndex: 1 },
  onAnyPage: { borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
});
