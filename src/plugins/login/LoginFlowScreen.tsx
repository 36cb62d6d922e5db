import { useEffect, useRef, useState } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { LoginPage } from './LoginPage';
import { log_error, log_info, reportOf } from './loginLogger';
import type { LoginFlow } from './useLoginFlow';

/** Logs a user out and goes back, or lets one log in. */
export function LoginFlowScreen({ flow }: { flow: LoginFlow }) {
  const { general, screenStyles, dataModel, showGeneralErrorAlert } = flow;
  const { canGoBack, goBack } = useNavigation();
  const [loading, setLoading] = useState(true);
  const isMounted = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once for each showing
  useEffect(() => {
    isMounted.current = true;

    async function start() {
      const isLoggedIn = await dataModel.refreshToken();
      if (!isMounted.current) return;
      log_info(`startScreen: starting screen, refresh token completed, user isLoggerId: ${isLoggedIn}`);
      if (!isLoggedIn) return setLoading(false);

      await dataModel.logout();
      log_info('startScreen: logout completed', { isLogedIn: true });
      if (isMounted.current) goBack();
    }
    start().catch((error) => {
      log_error('startScreen: Error', { error: reportOf(error) });
      setLoading(false);
    });
    return () => {
      isMounted.current = false;
    };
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
        if ((await flow.keep(response)) && isMounted.current) (flow.getDestination() ?? goBack)();
      }}
      onError={showGeneralErrorAlert}
      onUnavailable={goBack}
    />
  );
}
