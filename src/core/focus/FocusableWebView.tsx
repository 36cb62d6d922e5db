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
  /** Also a page that keeps the back key gets the keys: nobody could use it otherwise. */
  readonly mayKeepKeys?: boolean;
}

/** A device tells the app of the page's keys too; in a browser, only of those that the page has no use for. */
const ways: FocusNeighbours = hostPlatform.hasOwnScreen
  ? { nextFocusUp: null, nextFocusDown: null, nextFocusLeft: null, nextFocusRight: null }
  : {};

/** The page takes the focus once it has loaded, and has the remote control's keys while the focus is on it. */
function RemoteWebView({ ref, mayKeepKeys = false, onLoad, ...props }: Props) {
  /** None while a page is shown that can't have the keys. */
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
    <Focusable ref={node} disableFocus={loads === 0} {...ways}>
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
 * Every page that loads has to be given the keys anew, and so has one from which a curtain took them, however briefly it
 * was drawn. A layout effect can't take them back: React undoes it.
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

/** A web page that televisions reach with the remote control. */
export const FocusableWebView = isTV() ? RemoteWebView : WebView;
