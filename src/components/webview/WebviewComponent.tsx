/*
 * Shows a web page with a configured size, and tells the screen whether it loaded. The address
 * comes from the feed or from the rules; without one, nothing is drawn and a failure is reported
 * instead. Success is reported at most once, while each error of the web view is passed on.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../core/theme/ThemeManager';
import { useLayoutConfiguration } from '../../core/theme/useConfiguration';
import { useDimensions } from '../../core/utils/dimensions';
import { WebView } from '../../host/views/WebView';
import { androidLayerType } from '../../host/views/webViewLayer';
import type { UIComponentProps } from '../../screens/river/types';
import { manifest } from './manifest';
import { getPageAddress } from './pageAddress';

/** Shows a web page as one row of the screen. */
export function WebviewComponent({
  component,
  componentIndex,
  vettoPipesData,
  onLoadFinished,
  onLoadFailed,
}: UIComponentProps) {
  const theme = useTheme();
  const { width } = useDimensions('window');
  const { styles, rules } = useLayoutConfiguration(component, manifest);
  const address = getPageAddress(vettoPipesData?.data, rules.url);
  // A ref and not a state, because a change must not cause another render.
  const hasReported = useRef(false);

  const fail = (error: unknown) => onLoadFailed?.({ error, index: componentIndex });
  const finish = () => {
    // A web view can fire `onLoad` again, for instance after the user follows a link, but the
    // screen should hear of the first load only.
    if (!hasReported.current) onLoadFinished();
    hasReported.current = true;
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: reports a missing address only once
  useEffect(() => {
    // Reported from an effect, since a render must not change the state of a parent.
    if (!address) fail(new Error('no url defined for the webview component '));
  }, [address]);

  // Has to stay below the hooks, which React needs to be called in the same order at every render.
  if (!address) return null;
  // The ratio is height to width: 0.5 in a window 400 wide gives a height of 200. A ratio that is
  // 0 or empty selects the fixed height. Margins and paddings use `??`, so a configured 0 is kept
  // and only an empty value takes the theme's.
  const box = {
    height: styles.webview_aspect_ratio ? width * styles.webview_aspect_ratio : styles.webview_height,
    marginTop: styles.webview_margin_top ?? theme.component_margin_top,
    marginBottom: styles.webview_margin_bottom ?? theme.component_margin_bottom,
    paddingLeft: styles.webview_padding_left ?? theme.component_padding_left,
    paddingRight: styles.webview_padding_right ?? theme.component_padding_right,
    paddingTop: styles.webview_padding_top ?? theme.component_padding_top,
    paddingBottom: styles.webview_padding_bottom ?? theme.component_padding_bottom,
    backgroundColor: styles.webview_background_color,
  };
  return (
    <View style={[layout.box, box]}>
      <WebView
        source={{ uri: address }}
        style={layout.page}
        sharedCookiesEnabled={rules.shared_cookies}
        scrollEnabled={rules.allow_scrolling_x || rules.allow_scrolling_y}
        androidLayerType={androidLayerType}
        onLoad={finish}
        onError={({ nativeEvent }) => fail(nativeEvent.description)}
      />
    </View>
  );
}

const layout = StyleSheet.create({
  box: { width: '100%' },
  page: { flex: 1 },
});
