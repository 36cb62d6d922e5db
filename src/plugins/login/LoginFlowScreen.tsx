/*
 * When it opens, decides once whether to log the user out or in. A user who is logged in is logged
 * out and sent back. Otherwise, or if the check fails, loading ends and the login page is used. A
 * login posted there is stored first, and only then does the screen leave.
 */
import { useEffect, useState } from 'react';
import { useIsShown, useNavigation } from '../../core/navigation/useNavigation';
import { LoginPage } from './LoginPage';
import { log_error, log_info, reportOf } from './loginLogger';
import type { LoginFlow } from './useLoginFlow';

/** Logs the user out and goes back if the user is logged in. Shows the login page otherwise. */
export function LoginFlowScreen({ flow }: { flow: LoginFlow }) {
  const { general, screenStyles, dataModel, showGeneralErrorAlert } = flow;
  const { canGoBack, goBack } = useNavigation();
  const [loading, setLoading] = useState(true);
  const isShown = useIsShown();

  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once, when the screen opens
  useEffect(() => {
    async function start() {
      // When isLogout resolves with true, the tokens are not checked, so none are renewed just
      // before being removed.
      const isLoggedIn = (await flow.isLogout()) || (await dataModel.refreshToken());
      // The check can take seconds. If the user has left meanwhile, the login stays untouched.
      if (!isShown()) return;
      log_info(`startScreen: starting screen, refresh token completed, user isLoggerId: ${isLoggedIn}`);
      if (!isLoggedIn) return setLoading(false);

      try {
        await dataModel.logout();
        log_info('startScreen: logout completed', { isLogedIn: true });
      } catch (error) {
        log_error('startScreen: logout failed', { error: reportOf(error) });
        showGeneralErrorAlert();
      }
      if (isShown()) goBack();
    }
    // A failed renewal rejects, for example with a network error. Without this the page would keep
    // loading.
    start().catch((error) => {
      log_error('startScreen: Error', { error: reportOf(error) });
      setLoading(false);
    });
  }, []);

  const isBackHidden =
    screenStyles.back_button_hidden || general?.allow_screen_plugin_presentation == null || !canGoBack();
  return (
    <LoginPage
      flow={flow}
      loading={loading}
      getButtons={(page) => ({
        backHandler: isBackHidden ? null : () => (page.canGoBack ? page.goBack() : goBack()),
        closeHandler: null,
      })}
      onLogin={async (response) => {
        const isKept = await flow.keep(response);
        // A destination replaces goBack, so only one of the two navigations runs.
        if (isKept && isShown()) (flow.getDestination() ?? goBack)();
        return isKept;
      }}
      onError={showGeneralErrorAlert}
      onUnavailable={goBack}
    />
  );
}
