import type { EdgeInsets } from 'react-native-safe-area-context';
import type { Rivers } from '../../../../core/store/types';
import type { HookProps } from '../types';

/**
 * Returns the script that creates `appBridge` in the page. `appBridge.send(type, payload)` sends a command to
 * the app, and `appBridge.call(type, payload)` returns a promise of an action's result. `appBridge` also
 * holds the app's screens, the safe area insets and, in a hook, the item that the user is about to open.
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

/** Returns a script that resolves the promise of the page's `appBridge.call` with the results. */
export const invokeWebCallback = (meta: unknown, results: readonly unknown[]): string =>
  `window.appBridge.answer(${JSON.stringify(meta)}, ${JSON.stringify(results)});`;
