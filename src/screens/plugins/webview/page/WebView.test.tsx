/*
 * Renders the web view with the host's view replaced by a stub, and plays the part of the page by
 * calling the props that the stub received. The tests follow where headers go, which pages may
 * send commands, what a hook is told and where results arrive. `show` must come first in a test,
 * because `post` and the checks use the props of the latest render.
 */
import { act, cleanup, render } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { WebViewProps } from 'react-native-webview';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../../../app/createVettoStore';
import { NavigationContext } from '../../../../core/navigation/NavigationContext';
import type { Navigator } from '../../../../core/navigation/types';
import { parseDefaultStyles } from '../../../../core/theme/configurationValues';
import { observable } from '../../../../core/utils/observable';
import { originsOf } from '../../../../core/utils/originOf';
import { host } from '../../../../host/host';
import { ConfigurationContext, type WebViewConfiguration } from '../contexts';
import { getGeneral, getLocalization, getStyles } from '../manifest/sections';
import type { HookProps } from '../types';
import { WebView } from './WebView';

/**
 * `vi.mock` is lifted above the imports, and `vi.hoisted` lifts this object with it, so the stub
 * and the tests share one record of props and scripts.
 */
const hostView = vi.hoisted(() => ({ props: {} as WebViewProps, scripts: [] as string[] }));
vi.mock('../../../../host/views/WebView', async () => {
  // Imported inside the factory, which is lifted above the file's own imports.
  const { useImperativeHandle } = await import('react');
  return {
    WebView: ({ ref, ...props }: WebViewProps & { ref: React.Ref<object> }) => {
      // Scripts are recorded and not run, so a test can later run one under an origin of its
      // choice.
      useImperativeHandle(ref, () => ({
        injectJavaScript: (script: string) => hostView.scripts.push(script),
      }));
      // Replaced on each render, so a test must read `hostView.props` again after a change.
      hostView.props = props;
      return null;
    },
  };
});

const PAGE = 'https://pages.example/play';
const ENTRY = { id: 'moon-boat' };
const navigator = {
  currentRoute: '/river/web',
  goBack: vi.fn(),
  push: vi.fn(),
};

// The navigator is shared by the tests, so its recorded calls are cleared. The list of scripts is
// no mock and has to be emptied by hand.
beforeEach(() => {
  vi.clearAllMocks();
  hostView.scripts = [];
});
afterEach(cleanup);

/**
 * Empty `hooksProps` make an ordinary page, with no hook to complete. `hasBridge` as false passes
 * an empty list of origins, which leaves the page without the bridge.
 */
function show(hooksProps: HookProps = {}, hasBridge = true) {
  const configuration: WebViewConfiguration = {
    general: { ...parseDefaultStyles(getGeneral()), hide_webview_nav_bar: false },
    styles: parseDefaultStyles(getStyles()),
    localization: parseDefaultStyles(getLocalization()),
    data: undefined,
  };
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  const store = createVettoStore({ initialState: {} });
  render(
    <Provider store={store}>
      <NavigationContext value={observable(navigator as unknown as Navigator)}>
        <SafeAreaProvider initialMetrics={metrics}>
          <ConfigurationContext value={configuration}>
            <WebView
              uri={PAGE}
              headers={{ Authorization: 'token' }}
              currentPageUrl={PAGE}
              hooksProps={hooksProps}
              bridgeOrigins={hasBridge ? originsOf(PAGE) : []}
            />
          </ConfigurationContext>
        </SafeAreaProvider>
      </NavigationContext>
    </Provider>,
  );
}

/**
 * `url` is the sender's address as the view reports it, and the message travels as JSON text, as
 * it does from `appBridge`.
 */
const post = (message: object, url = PAGE) =>
  hostView.props.onMessage?.({ nativeEvent: { data: JSON.stringify(message), url } } as never);

test('the headers are sent only to the server of the first page', () => {
  show();
  // Imitates a tap on a link. `act` lets the resulting state change render before `source` is
  // read.
  const follow = (url: string) =>
    act(() => {
      hostView.props.onShouldStartLoadWithRequest?.({ url, navigationType: 'click' } as never);
    });
  expect(hostView.props.source).toEqual({ uri: PAGE, headers: { Authorization: 'token' } });

  follow('https://pages.example/next');
  expect(hostView.props.source).toEqual({
    uri: 'https://pages.example/next',
    headers: { Authorization: 'token' },
  });
  // The `www` form of the host also loses the headers, although the next test lets the same form
  // send commands. Headers need the exact origin.
  for (const uri of ['https://elsewhere.example/', 'https://www.pages.example/']) {
    follow(uri);
    expect(hostView.props.source).toEqual({ uri, headers: {} });
  }
});

test('only pages of the opened server can send commands to the app', () => {
  show();
  // Another host, another scheme, an opaque origin and an empty address are all refused.
  for (const url of ['https://elsewhere.example/play', 'http://pages.example/', 'null', '']) {
    post({ type: 'CLOSE_WEBVIEW' }, url);
  }
  // Both come from the accepted page but do nothing: `constructor` is not a command of its own,
  // and the second message names no entry. The exact list of pushes below would show an extra one.
  post({ type: 'constructor' });
  post({ type: 'NAVIGATE_TO_ENTRY' });
  expect(navigator.goBack).not.toHaveBeenCalled();

  post({ type: 'NAVIGATE_TO_ENTRY', payload: { entry: ENTRY } });
  expect(navigator.push.mock.calls).toEqual([[ENTRY, expect.anything()]]);
  post({ type: 'CLOSE_WEBVIEW' });
  post({ type: 'CLOSE_WEBVIEW' }, 'https://www.pages.example/play');
  // Six close messages were sent, and only the last two count: one from the page's origin and one
  // from its `www` form.
  expect(navigator.goBack).toHaveBeenCalledTimes(2);
});

test('a page without the bridge cannot send messages, and cannot dial a number without a tap', () => {
  const openURL = vi.spyOn(host.linking, 'openURL').mockResolvedValue(true);
  const load = (navigationType: string) =>
    hostView.props.onShouldStartLoadWithRequest?.({ url: 'tel:123', navigationType } as never);

  show({}, false);
  expect(hostView.props.onMessage).toBeUndefined();
  expect(hostView.props.injectedJavaScriptBeforeContentLoaded).toBeUndefined();
  // Both loads return false, so the view itself does not open the number. The count of `openURL`
  // calls tells them apart: 0 without a tap, 1 after it.
  expect([load('other'), openURL.mock.calls.length]).toEqual([false, 0]);
  expect([load('click'), openURL.mock.calls.length]).toEqual([false, 1]);
});

test('a hook is completed before the app opens the entry that the page names', () => {
  const callback = vi.fn();
  show({ callback, payload: ENTRY });
  post({ type: 'CLOSE_WEBVIEW' });
  post({ type: 'DISMISS_HOOK', payload: { success: false } });
  post({ type: 'NAVIGATE_TO_ENTRY', payload: { entry: ENTRY } });
  // The three messages give three calls in order: closing returns the hook's own payload,
  // dismissing passes on the page's payload unchanged, and opening an entry adds a callback.
  expect(callback.mock.calls).toEqual([
    [{ success: true, payload: ENTRY }],
    [{ success: false }],
    [{ success: true, payload: {}, callback: expect.any(Function) }],
  ]);
  // The entry waits for the hook's flow: nothing is pushed until the callback handed to it is run.
  expect(navigator.push).not.toHaveBeenCalled();
  callback.mock.calls[2]?.[0].callback();
  expect(navigator.push.mock.calls).toEqual([[ENTRY, expect.anything()]]);
});

test('the result of an action reaches only pages of the server that asked for it', async () => {
  show();
  // The quotes and brackets in this `meta` must come back as plain text, which works because it is
  // written into the script as JSON.
  post({ type: 'GET_APP_INFORMATION', meta: '");steal("' });
  post({ type: 'GET_APP_INFORMATION' });
  post({ type: 'NOTHING_KNOWN', meta: 2 });
  // Actions are answered after an `await`, so the script appears later. Only one is expected: the
  // second message has no `meta`, and the third names an unknown action.
  await vi.waitFor(() => expect(hostView.scripts).toHaveLength(1));

  const [script = ''] = hostView.scripts;
  const run = (origin: string) => {
    const answer = vi.fn();
    // Passes `location` and `window` as parameters, so the script sees the given origin and a fake
    // bridge in place of the real globals.
    new Function('location', 'window', script)({ origin }, { appBridge: { answer } });
    return answer.mock.calls;
  };
  // The view may show another server's page by the time the result is ready, and there the script
  // must call nothing.
  expect(run('https://elsewhere.example')).toEqual([]);
  for (const own of ['https://pages.example', 'https://www.pages.example']) {
    expect(run(own)).toEqual([['");steal("', [expect.objectContaining({ platform: 'ios' })]]]);
  }
});
