import { type RefObject, useContext, useEffect, useRef, useState } from 'react';
import type { WebView as NativeWebView, WebViewProps } from 'react-native-webview';
import { hostPlatform } from '../../host/device/platform';
import { takeSystemFocus } from '../../host/views/SystemFocus';
import { WebView } from '../../host/views/WebView';
import { CurtainContext } from '../layout/Curtain';
import { isTV } from '../utils/platform';
import { Focusable, useInitialFocus } from './Focusable';
import type { FocusNeighbours, FocusNode } from './focusNode';

interface Props extends WebViewProps {
  readonly ref: RefObject<NativeWebView | null>;
  /**
   * Gives the keys also to a page whose back key the app can't notice, such as a login page from another
   * server. Nobody could use that page otherwise.
   */
  readonly mayKeepKeys?: boolean;
}

/**
 * On a device, the app is also told about keys that the page handles, so these keys must not move the app's
 * focus. In a browser, the app is told only about keys that the page doesn't use.
 */
const neighbours: FocusNeighbours = hostPlatform.hasOwnScreen
  ? { nextFocusUp: null, nextFocusDown: null, nextFocusLeft: null, nextFocusRight: null }
  : {};

/** The page gets the focus once it has loaded. While it is focused, it receives the remote control's keys. */
function RemoteWebView({ ref, mayKeepKeys = false, onLoad, ...props }: Props) {
  /** Counts the pages that have loaded. It is 0 while the current page can't have the keys. */
  const [loads, setLoads] = useState(0);
  const node = useRef<FocusNode>(null);
  useInitialFocus(loads > 0, node);

  const countLoad: WebViewProps['onLoad'] = (event) => {
    const view = ref.current as { keepsKeys?(): boolean } | null;
    const canEnter = mayKeepKeys || !view?.keepsKeys?.();
    setLoads((count) => (canEnter ? count + 1 : 0));
    onLoad?.(event);
  };
  return (
    <Focusable ref={node} disableFocus={loads === 0} {...neighbours}>
      {(isFocused) => (
        <>
          <WebView ref={ref as never} {...props} onLoad={countLoad} />
          {isFocused ? <KeysTo key={loads} page={ref} /> : null}
        </>
      )}
    </Focusable>
  );
}

/**
 * Gives the remote control's keys to the page. This is needed after every load, and after a curtain has taken
 * the keys away. A layout effect would be too early: React would give the focus back to the previous element.
 */
function KeysTo({ page }: { readonly page: Props['ref'] }) {
  const isBehindCurtain = useContext(CurtainContext);
  useEffect(() => {
    if (isBehindCurtain) return undefined;
    page.current?.requestFocus();
    return takeSystemFocus;
  }, [page, isBehindCurtain]);
  return null;
}

/** A web page that can also be used with a television's remote control. */
export const FocusableWebView = isTV() ? RemoteWebView : WebView;
