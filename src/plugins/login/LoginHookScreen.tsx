/*
 * Stands in front of another screen and reports through the callback whether that screen may open.
 * An item that needs no login finishes at once with success, while the login page stays in its
 * loading state. Otherwise the page is shown, and a login, an error, the close button or a missing
 * web view leads to the same finishing step.
 */
import { useEffect, useRef, useState } from 'react';
import { PresentHookPluginOneTime } from '../../core/screenHooks/PresentHookPluginOneTime';
import type { HookPayload, HookScreenProps } from '../../core/screenHooks/types';
import { LoginPage } from './LoginPage';
import type { LoginResponse } from './LoginResponse';
import { log_error, log_info, PLUGIN_ID, reportOf } from './loginLogger';
import type { LoginFlow } from './useLoginFlow';

interface Props extends Pick<HookScreenProps, 'callback' | 'payload'> {
  readonly flow: LoginFlow;
}

/** Shows the login page before another screen opens, if the item for that screen requires a login. */
export function LoginHookScreen({ callback, payload, flow }: Props) {
  const { general, screenId, screenStyles, dataModel } = flow;
  const [loading, setLoading] = useState(true);
  // The initialiser runs once for the mounted screen, so finish and the close button use the same
  // object.
  const [showOnce] = useState(() => PresentHookPluginOneTime(PLUGIN_ID, screenId, general));
  const isMounted = useRef(false);

  // The order matters: first it is recorded that the page was shown, then the callback runs, then
  // the next screen opens. A failed record is only logged and does not hold the user up. If the
  // screen is unmounted during the wait, neither the callback nor openNext is called.
  const finish = async (success: boolean, error: unknown = null, openNext?: () => void) => {
    await showOnce
      .onFinishHookSuccessfully()
      .catch((failure) => log_error('Could not keep that the page was shown', { error: reportOf(failure) }));
    if (!isMounted.current) return;
    callback({ success, error, payload });
    openNext?.();
  };

  /** After a login, the settings may lead the user elsewhere than to the item. */
  const finishLogin = () => {
    const destination = flow.getDestination();
    // A stored login can still report success as false: with a destination, or with the action
    // 'go_back', the item is not opened.
    const opensItem = !destination && general?.login_completion_action !== 'go_back';
    return finish(opensItem, null, destination);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once, when the screen opens
  useEffect(() => {
    // Set here and not only as the initial value, since React may run the cleanup and then the
    // effect again, which would leave it false.
    isMounted.current = true;
    // Debug mode shows the page even for an item that needs no login.
    if (isAuthenticationRequired(payload) || dataModel.isDebugEnabled()) {
      setLoading(false);
    } else {
      log_info('startScreenHook: authentefication does not require, hook finished with success');
      void finish(true);
    }
    return () => {
      isMounted.current = false;
    };
  }, []);

  // Only an explicit false hides the button here. A missing setting leaves it visible.
  const isCloseHidden =
    general?.allow_screen_plugin_presentation === false || screenStyles.close_button_hidden;
  return (
    <LoginPage
      flow={flow}
      loading={loading}
      getButtons={({ canGoBack, goBack }) => ({
        backHandler: canGoBack && !screenStyles.back_button_hidden ? goBack : null,
        closeHandler: isCloseHidden ? null : () => void finish(showOnce.isEnabled() && !payload),
      })}
      onLogin={async (response: LoginResponse) => {
        const isKept = await flow.keep(response);
        if (isKept) await finishLogin();
        return isKept;
      }}
      onError={(error) => void finish(false, error)}
      onUnavailable={() => void finish(false)}
    />
  );
}

/** An item requires a login only if it is marked so. Without an item, a login is always required. */
function isAuthenticationRequired(payload: HookPayload): boolean {
  if (!payload) {
    log_info('isAuthenticationRequired: No payload exist, authentefication required');
    return true;
  }
  const isRequired = Boolean(payload.extensions?.requires_authentication);
  log_info(`isAuthenticationRequired: Payload entry is requires_authentication: ${isRequired}`);
  return isRequired;
}
