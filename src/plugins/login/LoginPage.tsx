import { useEffect, useRef, useState } from 'react';
import type { WebViewMessageEvent } from 'react-native-webview';
import { FocusableGroup } from '../../core/focus/Focusable';
import { hasWebView } from '../../host/views/WebView';
import { type BarState, BarView } from './BarView';
import type { LoginResponse } from './LoginResponse';
import { LoginWebView, type PageHandle } from './LoginWebView';
import { log_error, log_info } from './loginLogger';
import { readPageMessage, trustedOrigins } from './pageMessage';
import { showAlert } from './showAlert';
import type { LoginFlow } from './useLoginFlow';

interface Page extends Pick<PageHandle, 'goBack'> {
  readonly canGoBack: boolean;
}

interface Props {
  readonly flow: LoginFlow;
  /** True until it is known that the login page is needed. */
  readonly loading: boolean;
  readonly getButtons: (page: Page) => Omit<BarState, 'title'>;
  /** Resolves with whether the login could be stored. */
  readonly onLogin: (response: LoginResponse) => Promise<boolean>;
  readonly onError: (error: unknown) => void;
  /** Called if the device cannot show web pages. */
  readonly onUnavailable: () => void;
}

/**
 * Right after loading, a web page always reports that it can't go back. Its report is therefore used only
 * after this delay.
 */
const SETTLING_MS = 100;

/** The web page that logs the user in, with a bar above it. */
export function LoginPage({ flow, loading, getButtons, onLogin, onError, onUnavailable }: Props) {
  const { general, texts, screenStyles, screenId, dataModel, showGeneralErrorAlert } = flow;
  const uri = dataModel.loginEndpoint() ?? '';
  const handle = useRef<PageHandle>(null);
  const [title, setTitle] = useState('');
  const [canGoBack, setCanGoBack] = useState(false);
  /** A second press of the page's button must not log in again while the next screen opens. */
  const isLoggedIn = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the alert is shown only once
  useEffect(() => {
    if (loading || hasWebView) return;
    showAlert(texts.general_error_dialog_title, NO_WEB_VIEW);
    onUnavailable();
  }, [loading]);

  const hear = async ({ nativeEvent }: WebViewMessageEvent) => {
    const message = readPageMessage(nativeEvent, trustedOrigins(uri, general?.login_origins));
    if (message?.kind === 'title') {
      setTitle(message.title);
      log_info(`onMessage: Set new webview title: ${message.title}`, {
        parsedResponse: { screenTitle: message.title },
      });
    }
    if (isLoggedIn.current) return;
    if (message?.kind === 'refused') {
      log_error(`onMessage: A message is no login: ${message.reason}`);
      showGeneralErrorAlert();
    }
    if (message?.kind === 'login') {
      isLoggedIn.current = true;
      const { status } = message.response;
      setTitle('');
      log_info(`onMessage: Login response recieved: ${status}`, { status });
      // the page stays open: its title returns, unless the page has sent a new one
      isLoggedIn.current = await onLogin(message.response);
      if (!isLoggedIn.current) setTitle((newer) => newer || title);
    }
  };

  const page = { canGoBack, goBack: () => handle.current?.goBack() };
  return (
    <FocusableGroup vertical>
      <FocusableGroup horizontal>
        <BarView screenStyles={screenStyles} barState={{ ...getButtons(page), title }} />
      </FocusableGroup>
      {hasWebView ? (
        <LoginWebView
          ref={handle}
          uri={uri}
          screenId={screenId}
          screenStyles={screenStyles}
          loading={loading}
          onMessage={hear}
          onLoadProgress={({ nativeEvent }) => setCanGoBack(nativeEvent.canGoBack)}
          onNavigationStateChange={(state) => setTimeout(() => setCanGoBack(state.canGoBack), SETTLING_MS)}
          onError={({ nativeEvent }) => {
            const { code, description } = nativeEvent;
            log_error(`onError: Web view loading error: ${description}`, { error: { code, description } });
            onError(new Error(description));
          }}
        />
      ) : null}
    </FocusableGroup>
  );
}

const NO_WEB_VIEW = 'Logging in needs a web page, which this device cannot show.';
