/*
 * Renders the login page with its bar and web view replaced, and passes messages directly to the
 * handler that the page gave to the web view. The counts of calls show when a login is accepted,
 * ignored or refused.
 */
import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { LoginPage } from './LoginPage';
import type { LoginFlow } from './useLoginFlow';

type Hear = (event: { nativeEvent: { data: string; url: string } }) => void;

/**
 * Vitest moves vi.mock above the other code, so a variable used in its factory has to be hoisted
 * too.
 */
const page = vi.hoisted(() => ({ hear: undefined as unknown as Hear }));
vi.mock('./BarView', () => ({ BarView: () => null }));
vi.mock('./LoginWebView', () => ({
  LoginWebView: ({ onMessage }: { onMessage: Hear }) => {
    page.hear = onMessage;
    return null;
  },
}));

const ADDRESS = 'https://login.example/';

test('only a login that could not be stored can be repeated on the same page', async () => {
  // The first login can't be stored, the later ones can.
  const onLogin = vi.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  const showGeneralErrorAlert = vi.fn();
  const flow = { dataModel: { loginEndpoint: () => ADDRESS }, screenStyles: {}, showGeneralErrorAlert };
  render(
    <LoginPage
      flow={flow as unknown as LoginFlow}
      loading={false}
      getButtons={() => ({ backHandler: null, closeHandler: null })}
      onLogin={onLogin}
      onError={vi.fn()}
      onUnavailable={vi.fn()}
    />,
  );
  const post = (...messages: readonly object[]) =>
    act(async () => {
      // The messages are not awaited one by one, so the second arrives while onLogin for the first
      // is still pending.
      for (const message of messages)
        page.hear({ nativeEvent: { data: JSON.stringify(message), url: ADDRESS } });
    });
  const login = { access_token: 'token' };

  await post({});
  expect(showGeneralErrorAlert).toHaveBeenCalledTimes(1);
  await post(login, login);
  expect(onLogin).toHaveBeenCalledTimes(1);
  await post(login, login);
  expect(onLogin).toHaveBeenCalledTimes(2);
  // After the stored login, even the refused message {} is ignored, and the alert count stays at
  // 1.
  await post(login, {});
  expect(onLogin).toHaveBeenCalledTimes(2);
  expect(showGeneralErrorAlert).toHaveBeenCalledTimes(1);
});
