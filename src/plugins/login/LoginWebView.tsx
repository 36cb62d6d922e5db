import { type Ref, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { FocusableWebView } from '../../core/focus/FocusableWebView';
import { getPlatform } from '../../core/utils/platform';
import { host } from '../../host/host';
import { log_error, reportOf } from './loginLogger';
import { getRiversConfigurationId } from './loginStorage';
import type { LoginStyles } from './manifest';

export interface PageHandle {
  goBack(): void;
}

type PageEvents = Pick<WebViewProps, 'onMessage' | 'onError' | 'onLoadProgress' | 'onNavigationStateChange'>;

interface Props extends PageEvents {
  readonly ref: Ref<PageHandle>;
  readonly uri: string;
  readonly screenId: string;
  readonly screenStyles: LoginStyles;
  readonly loading: boolean;
}

/** The login page. It learns which screen of which layout asks for it, so it loads once that is known. */
export function LoginWebView({ ref, uri, screenId, screenStyles, loading, ...events }: Props) {
  const [layoutId, setLayoutId] = useState<unknown>(null);

  useEffect(() => {
    getRiversConfigurationId()
      .then(setLayoutId)
      .catch((error) => log_error('No layout id for the login page', { error: reportOf(error) }));
  }, []);

  if (loading || layoutId === null || layoutId === undefined) {
    return (
      <View style={layout.waiting}>
        <ActivityIndicator size="large" color={screenStyles.activity_indicator_color} />
      </View>
    );
  }
  const headers = { 'x-tessaline-layout-id': String(layoutId), 'x-tessaline-screen-id': screenId };
  return (
    <View style={[layout.fill, { backgroundColor: screenStyles.background_color_web_view || 'red' }]}>
      <FocusableWebView
        ref={ref as never}
        mayKeepKeys
        source={{ uri, headers }}
        javaScriptCanOpenWindowsAutomatically
        onShouldStartLoadWithRequest={staysInPage}
        style={layout.page}
        {...events}
      />
    </View>
  );
}

/** On iOS a page can send a link out of the app. */
function staysInPage({ url }: { url: string }): boolean {
  if (getPlatform() !== 'ios' || !url.includes('open_external_url=true')) return true;
  host.linking.openURL(url).catch((error) => log_error('Could not open a link', { error: reportOf(error) }));
  return false;
}

const layout = StyleSheet.create({
  fill: { flex: 1 },
  waiting: { flex: 1, justifyContent: 'center' },
  page: { flex: 1, backgroundColor: 'transparent' },
});
