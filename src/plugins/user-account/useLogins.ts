import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { localStorage } from '../../core/bridge/storage';
import { useNavigationValue } from '../../core/navigation/useNavigation';
import type { UIComponentProps } from '../../screens/river/types';
import { log_debug, log_error, log_info } from './accountLogger';
import { type LoginModel, loginModelForButton, withoutToken } from './loginModel';

/** The logins behind the component's buttons. */
export interface Logins {
  readonly button1Model: LoginModel | null;
  /** Undefined while button 2 is switched off. */
  readonly button2Model?: LoginModel | null;
}

/**
 * The stored logins, or null until they have been read. They are read again when a stored item changes, and
 * when the user returns from another screen.
 */
export function useLogins({
  component: { styles = {}, localizations },
  componentIndex,
  onLoadFinished,
  onLoadFailed,
}: UIComponentProps): Logins | null {
  const previousAction = useNavigationValue((navigator) => navigator.previousAction);
  const [logins, setLogins] = useState<Logins | null>(null);
  const lastReading = useRef(0);

  const read = useEffectEvent(async () => {
    lastReading.current += 1;
    const reading = lastReading.current;
    const isLatest = () => reading === lastReading.current;
    const isEnabled = styles.button_2_login_enabled;
    const isDummy = isDummyMode(styles);
    log_info(`preparePlugin: login button 2 is enabled: ${isEnabled}.`, { localizations, styles });
    try {
      const button1Model = await loginModelForButton(1, styles, isDummy);
      const button2Model = isEnabled ? await loginModelForButton(2, styles, isDummy) : undefined;
      if (!isLatest()) return;
      setLogins({ button1Model, button2Model });
      if (button1Model === null && button2Model === null) {
        log_error('Error: both login buttons are empty, check plugin configuration', {
          localizations,
          styles,
        });
      } else {
        const state = `login 1 has token: ${hasToken(button1Model)}, login 2 has token: ${hasToken(button2Model)}`;
        log_debug(`Login status changed, ${state}`, reportOf({ button1Model, button2Model }));
      }
      onLoadFinished();
    } catch (error) {
      log_error(`preparePlugin: error ${(error as Error).message}`, { error });
      if (isLatest()) onLoadFailed?.({ error, index: componentIndex });
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another screen may have changed the login
  useEffect(() => {
    void read();
    return () => {
      lastReading.current += 1;
      setLogins(null);
    };
  }, [previousAction]);

  // a login screen that closes at once does not change `previousAction`, so stored items are watched as well
  useEffect(() => {
    const stops = storedItems(logins ?? {}).map((item) => localStorage.addListener(item, () => void read()));
    return () => {
      for (const stop of stops) stop();
    };
  }, [logins]);

  return logins;
}

export const isDummyMode = (styles: UIComponentProps['component']['styles']) =>
  styles?.debug_dummy_data_source === 'on';

/** For logging, without the tokens. */
export const reportOf = ({ button1Model, button2Model }: Partial<Logins>) => ({
  button1Model: withoutToken(button1Model),
  button2Model: withoutToken(button2Model),
});

const hasToken = (model: LoginModel | null | undefined) => Boolean(model?.token);

const storedItems = ({ button1Model, button2Model }: Partial<Logins>) =>
  [button1Model, button2Model].flatMap((model) => {
    if (!model) return [];
    const { namespace, tokenKey, userIdKey, subscriptionPriceKey, subscriptionRenewsDateKey } =
      model.keysModel;
    const keys = [tokenKey, userIdKey, subscriptionPriceKey, subscriptionRenewsDateKey];
    return keys.flatMap((key) => (key ? [{ key, namespace }] : []));
  });
