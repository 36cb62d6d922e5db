/*
 * Renders one web page in a native web view and holds the state around it: load progress, the
 * address to load and the first address requested. Each load request passes through `mayLoad`,
 * which lets it load here, hands it to `openOutside`, or drops it. The injected script, the app's
 * replies and the page's messages are all limited to `bridgeOrigins`, while the request headers go
 * only to the origin of the first `uri`. Navigation reports reach the caller and also switch the
 * loading stripe.
 */
import { useContext, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { WebView as NativeWebView, WebViewProps } from 'react-native-webview';
import { FocusableWebView } from '../../../../core/focus/FocusableWebView';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { isTabBarVisible } from '../../../../core/navigation/visibility';
import { usePickFromState } from '../../../../core/store/bindings';
import { originOf } from '../../../../core/utils/originOf';
import { getPlatform } from '../../../../core/utils/platform';
import { androidLayerType } from '../../../../host/views/webViewLayer';
import { jsBridge } from '../bridge/jsBridge';
import { usePageMessages } from '../bridge/usePageMessages';
import { ConfigurationContext } from '../contexts';
import { openOutside } from '../openOutside';
import { LoadingStripe } from './LoadingStripe';
import { maximumHeight } from './maximumHeight';
import { onlyAt } from './onlyAt';
import { opensOutside } from './opensOutside';
import type { PageProps } from './types';

/** Shows the page with a loading stripe, decides where links open, and connects the page to the app. */
export function WebView({ ref, ...props }: PageProps) {
  const { uri, headers, userAgent, currentPageUrl, hooksProps, onNavigationStateChange } = props;
  const { general, styles } = useContext(ConfigurationContext);
  const { rivers } = usePickFromState('rivers');
  const hasTabs = isTabBarVisible(useNavigation());
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();

  const webView = useRef<NativeWebView>(null);
  // Without a dependency list the handle is assigned again after every render, so the caller's ref
  // follows `webView.current`, which is null until the native view mounts.
  useImperativeHandle(ref, () => webView.current as NativeWebView);
  const [progress, setProgress] = useState(0);
  const [isLoading, setLoading] = useState(true);
  const initialUrl = useRef('');
  // `first` and `source` take `uri` from the first render only, so a later `uri` prop loads
  // nothing. If it is undefined at that moment, no web view is rendered, so the caller must mount
  // this component with the address already known.
  const [first] = useState(uri);
  const [source, setSource] = useState(uri);

  const origin = originOf(first);
  // Kept from the first render, so injection, replies and the message check all use the same list.
  const [bridgeOrigins] = useState(props.bridgeOrigins);
  const hasBridge = bridgeOrigins.length > 0;
  const [bridge] = useState(() => onlyAt(bridgeOrigins, jsBridge(hooksProps, rivers, insets)));
  // A reply can arrive after the user has moved to another page, so it gets the same origin check
  // as the bridge itself.
  const onPageMessage = usePageMessages(hooksProps, (script) =>
    webView.current?.injectJavaScript(onlyAt(bridgeOrigins, script)),
  );

  const mayLoad: WebViewProps['onShouldStartLoadWithRequest'] = ({ url, navigationType, isTopFrame }) => {
    // frames inside the page may load any address
    if (isTopFrame === false) return true;
    // Only the first top-level request fills this; `opensOutside` compares later addresses with it
    // on Android.
    initialUrl.current ||= url;
    const isOutside = opensOutside({
      url,
      navigationType,
      platform: getPlatform(),
      hasNavBar: !general.hide_webview_nav_bar,
      currentPageUrl,
      initialUrl: initialUrl.current,
    });
    // a page without the bridge may leave the app only after a tap; only iOS reports taps
    const mayLeave = hasBridge || navigationType === 'click' || getPlatform() !== 'ios';
    // When a request belongs outside but may not leave, it is dropped: on iOS, a script that sends
    // a page without the bridge to a `mailto:` address opens nothing.
    if (isOutside && mayLeave) openOutside(url);
    if (!isOutside && navigationType === 'click') setSource(url);
    return !isOutside;
  };

  const maxHeight = maximumHeight(frame.height, general, hasTabs);
  return (
    <View style={[layout.page, { maxHeight, backgroundColor: styles.background_color }]}>
      {source ? (
        <FocusableWebView
          ref={webView}
          // the headers may contain a token, which only the first page's server may receive
          source={{ uri: source, headers: originOf(source) === origin ? { ...headers } : {} }}
          style={{ backgroundColor: styles.background_color }}
          userAgent={userAgent}
          originWhitelist={EVERYWHERE}
          setSupportMultipleWindows={false}
          mediaPlaybackRequiresUserAction={!general.auto_play_media}
          allowsInlineMediaPlayback={!general.play_media_fullscreen}
          allowsFullscreenVideo={!general.block_full_screen_for_inline_videos}
          cacheEnabled
          androidLayerType={androidLayerType}
          injectedJavaScriptBeforeContentLoaded={hasBridge ? bridge : undefined}
          onShouldStartLoadWithRequest={mayLoad}
          onMessage={
            hasBridge
              ? ({ nativeEvent }) => {
                  // The web view may show a page of another origin by now, and its messages are
                  // ignored.
                  if (bridgeOrigins.includes(originOf(nativeEvent.url) ?? ''))
                    onPageMessage(nativeEvent.data);
                }
              : undefined
          }
          onLoadStart={props.onLoadStart}
          onLoadEnd={props.onLoadEnd}
          onLoadProgress={({ nativeEvent }) => setProgress(nativeEvent.progress)}
          onNavigationStateChange={(report) => {
            onNavigationStateChange?.(report);
            setLoading(report.loading);
          }}
        />
      ) : null}
      {general.enable_loading_stripe && isLoading ? (
        <View pointerEvents="none" style={layout.stripe}>
          <LoadingStripe progress={progress} />
        </View>
      ) : null}
    </View>
  );
}
WebView.displayName = 'WebView';

/** The web view allows all addresses, because `mayLoad` decides which addresses load. */
const EVERYWHERE = ['*'];

const layout = StyleSheet.create({
  page: { flex: 1 },
  stripe: { position: 'absolute', top: 0, left: 0, right: 0 },
});
