import type { EdgeInsets } from 'react-native-safe-area-context';
import type { Rivers } from '../../../../core/store/types';
import type { HookProps } from '../types';

/**
 * The page's side of the bridge, as text, for a page shares no code with the app:
 * `appBridge.send(type, payload)` gives a command, `appBridge.call(type, payload)` promises an action's answer. The page
 * also learns which screens there are, which edges the device covers, and what a hook lets the visitor through to.
 */
export function jsBridge({ callback, payload }: HookProps, rivers: Rivers, insets: EdgeInsets): string {
  const screens = Object.values(rivers).map(({ id, name }) => ({ id, name }));
  const told = JSON.stringify({ screens, insets, isHook: Boolean(callback), payload });
  return `window.appBridge = (function () {
    var waiting = {};
    var calls = 0;
    function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
    return Object.assign(${told}, {
      send: function (type, payload) { post({ type: type, payload: payload }); },
      call: function (type, payload) {
        return new Promise(function (resolve) {
          var meta = ++calls;
          waiting[meta] = resolve;
          post({ type: type, payload: payload, meta: meta });
        });
      },
      answer: function (meta, results) {
        var resolve = waiting[meta];
        delete waiting[meta];
        if (resolve) resolve.apply(null, results);
      }
    });
  })();`;
}

/** A script that hands the results to whoever waits for them in the page. */
export const invokeWebCallback = (meta: unknown, results: readonly unknown[]): string =>
  `window.appBridge.answer(${JSON.stringify(meta)}, ${JSON.stringify(results)});`;
