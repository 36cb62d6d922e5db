/*
 * Mounts the web view only when the login page is needed and the layout id has been read, because
 * both ids go out as headers with the first request. Until the first load ends, an activity
 * indicator lies over the area. Events of the page go straight to the parent, which can also send
 * the page back through the ref.
 */
import { type Ref, useContext, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { DockedFilmContext } from '../../core/contexts/DockedFilmContext';
import { FocusableWebView } from '../../core/focus/FocusableWebView';
import { getPlatform } from '../../core/utils/platform';
import { host } from '../../host/host';
import { log_error, reportOf } from './loginLogger';
import { getRiversConfigurationId } from './loginStorage';
import type { LoginStyles } from './manifest';

export interface PageHandle {
  goBack(): void;
}

/**
 * onLoadEnd is left out on purpose: these events are spread after the view's own props, so a
 * handler of that name would replace the one that removes the indicator.
 */
type PageEvents = Pick<WebViewProps, 'onMessage' | 'onError' | 'onLoadProgress' | 'onNavigationStateChange'>;

interface Props extends PageEvents {
  readonly ref: Ref<PageHandle>;
  readonly uri: string;
  readonly screenId: string;
  readonly screenStyles: LoginStyles;
  readonly loading: boolean;
}

/** The login page's web view. It loads once the layout's id is known, which it sends in a header. */
export function LoginWebView({ ref, uri, screenId, screenStyles, loading, ...events }: Props) {
  const [layoutId, setLayoutId] = useState<unknown>(null);
  // Never returns to false, so the indicator covers only the first load and not later navigation
  // within the page. A load that fails ends too, and also removes it.
  const [hasLoaded, setLoaded] = useState(false);
  const { dockedHeight } = useContext(DockedFilmContext);

  useEffect(() => {
    getRiversConfigurationId()
      .then(setLayoutId)
      .catch((error) => log_error('No layout id for the login page', { error: reportOf(error) }));
  }, []);

  // Checks for null and undefined only, so an id such as 0 or an empty string still lets the page
  // load.
  const isReady = !loading && layoutId !== null && layoutId !== undefined;
  // While the id is unknown, String(layoutId) gives 'null'. isReady keeps that text from being
  // sent.
  const headers = { 'x-tessaline-layout-id': String(layoutId), 'x-tessaline-screen-id': screenId };
  const backgroundColor = screenStyles.background_color_web_view || 'red';
  return (
    <View style={[layout.fill, { backgroundColor, paddingBottom: dockedHeight }]}>
      {isReady ? (
        <FocusableWebView
          ref={ref as never}
          mayKeepKeys
          source={{ uri, headers }}
          javaScriptCanOpenWindowsAutomatically
          onShouldStartLoadWithRequest={staysInPage}
          style={layout.page}
          onLoadEnd={() => setLoaded(true)}
          {...events}
        />
      ) : null}
      {hasLoaded ? null : (
        <View pointerEvents="none" style={layout.waiting}>
          <ActivityIndicator size="large" color={screenStyles.activity_indicator_color} />
        </View>
      )}
    </View>
  );
}

/** On iOS, opens marked links outside the app. Returns whether the web view may follow the link. */
function staysInPage({ url }: { url: string }): boolean {
  // On iOS, an address ending in ?open_external_url=true leaves the app. On other platforms the
  // same address loads in the page.
  if (getPlatform() !== 'ios' || !url.includes('open_external_url=true')) return true;
  // Not awaited, because the web view needs its answer at once. The page does not follow the link
  // even if opening it fails.
  host.linking.openURL(url).catch((error) => log_error('Could not open a link', { error: reportOf(error) }));
  return false;
}

const layout = StyleSheet.create({
  fill: { flex: 1 },
  waiting: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  page: { flex: 1, backgroundColor: 'transparent' },
});
