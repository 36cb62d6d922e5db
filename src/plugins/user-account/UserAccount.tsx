import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { localStorage } from '../../core/bridge/storage';
import { Focusable } from '../../core/focus/Focusable';
import type { HookCallbackPayload } from '../../core/hooks/types';
import { useNavigation } from '../../core/navigation/useNavigation';
import { usePickFromState } from '../../core/store/bindings';
import { mergeStyles } from '../../core/theme/configurationValues';
import { useTheme } from '../../core/theme/ThemeManager';
import { useLocalizedStrings } from '../../core/utils/localization';
import { isTV } from '../../core/utils/platform';
import type { UIComponentProps } from '../../screens/river/types';
import { log_debug, log_error, log_info } from './accountLogger';
import { getAccountTitles } from './accountTitles';
import { mimicLogin, mimicLogout } from './dummyLogins';
import type { ButtonNumber } from './loginKeys';
import { type LoginModel, loginModelForButton, withoutToken } from './loginModel';
import { defaultTexts } from './manifest';
import { screenFromRivers } from './screenFromRivers';
import { AccountInfo, LoginFlow } from './views';

interface Models {
  readonly button1Model: LoginModel | null;
  /** Missing while its button is off. */
  readonly button2Model?: LoginModel | null;
}

const MARGIN = 20;

/** Who is logged in, and the way to the screens that log in and out. It reads what those have stored. */
export function UserAccount({ component, componentIndex, onLoadFinished, onLoadFailed }: UIComponentProps) {
  const { localizations, general } = component;
  const styles = component.styles ?? {};
  const isDummy = styles.debug_dummy_data_source === 'on';
  const texts = mergeStyles(defaultTexts, useLocalizedStrings({ localizations }));
  const theme = useTheme();
  const { rivers } = usePickFromState('rivers');
  const { previousAction, push, goBack, goHome } = useNavigation();
  const [models, setModels] = useState<Models | null>(null);
  const isMounted = useRef(false);

  const load = async () => {
    const isEnabled = styles.button_2_login_enabled;
    log_info(`preparePlugin: login button 2 is enabled: ${isEnabled}.`, { localizations, styles });
    try {
      const button1Model = await loginModelForButton(1, styles, isDummy);
      const button2Model = isEnabled ? await loginModelForButton(2, styles, isDummy) : undefined;
      if (!isMounted.current) return;
      setModels({ button1Model, button2Model });
      onLoadFinished();
    } catch (error) {
      log_error(`preparePlugin: error ${(error as Error).message}`, { error });
      if (isMounted.current) onLoadFailed?.({ error, index: componentIndex });
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the login may have changed once another screen was left
  useEffect(() => {
    isMounted.current = true;
    setModels(null);
    void load();
    return () => {
      isMounted.current = false;
    };
  }, [previousAction]);

  const { button1Model, button2Model } = models ?? {};
  // a login screen that is left at once leaves this one as it was
  useStoredLogins([button1Model, button2Model], () => void load());

  const reported = { button1Model: withoutToken(button1Model), button2Model: withoutToken(button2Model) };
  const activeLoginModel = [button1Model, button2Model].find((model) => model?.token);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told for each state that was read
  useEffect(() => {
    if (!models) return;
    if (button1Model === null && button2Model === null) {
      log_error('Error: both login buttons are empty, check plugin configuration', { localizations, styles });
    } else {
      const has = (model?: LoginModel | null) => Boolean(model?.token);
      const state = `login 1 has token: ${has(button1Model)}, login 2 has token: ${has(button2Model)}`;
      log_debug(`Login status changed, ${state}`, reported);
    }
  }, [models]);

  const onLoginResult = ({ success, error, payload }: HookCallbackPayload) => {
    const completion_action = general?.completion_action;
    if (success) {
      log_debug('UserAccount: login success', { payload, completion_action });
      if (completion_action === 'go_back') goBack();
      if (completion_action === 'go_home') goHome();
    } else if (error) {
      log_error('UserAccount: login error', { error });
    }
  };

  const openLoginScreen = (pressed: string, model: LoginModel | null | undefined, isLogout = false) => {
    const plugin = screenFromRivers({ rivers, loginDataModel: model }, isLogout);
    if (plugin) {
      log_debug(`${pressed} was clicked ${model?.title}`, { ...reported, plugin });
      push({ ...plugin, presented_by_user_account: true, callback: onLoginResult });
    } else {
      log_error(
        `Screen for login type: ${model?.title} not exist. Check screen of the plugin created in vetto layout`,
        reported,
      );
    }
  };

  const tryOut = (change: Promise<void>) =>
    change.then(load).catch((error) => log_error('The dummy login failed', { error }));

  const logIn = (number: ButtonNumber) => {
    if (isDummy) void tryOut(mimicLogin(number));
    else openLoginScreen(`Login Button ${number}`, number === 1 ? button1Model : button2Model);
  };

  const logOut = () => {
    if (isDummy) {
      void tryOut(mimicLogout());
    } else if (activeLoginModel) {
      openLoginScreen('Logout Button', activeLoginModel, true);
    } else {
      log_error('Logout failed, no active model with token exist', reported);
    }
  };

  const titles = activeLoginModel ? getAccountTitles(activeLoginModel, texts) : undefined;
  const box = {
    maxWidth: '100%',
    alignItems: 'center',
    paddingLeft: theme.component_padding_left,
    paddingRight: theme.component_padding_right,
    paddingBottom: theme.component_margin_bottom,
    marginTop: marginOf(styles.custom_margin_top),
    marginBottom: marginOf(styles.custom_margin_bottom),
  } as const;
  return (
    <View style={box}>
      {!models ? (
        <Waiting />
      ) : titles?.user_name_title && titles.subscription_expiration_title ? (
        <AccountInfo styles={styles} titles={titles} onLogout={logOut} />
      ) : (
        <LoginFlow
          styles={styles}
          texts={texts}
          titles={titles}
          onLogin1={() => logIn(1)}
          onLogin2={() => logIn(2)}
          onLogout={logOut}
        />
      )}
    </View>
  );
}

/** Keeps the remote control's focus for the buttons that are to come. */
const Waiting = isTV() ? () => <Focusable>{() => null}</Focusable> : () => null;

/** Calls `onChange` when one of the logins, or its user, changes on the device. */
function useStoredLogins(models: readonly (LoginModel | null | undefined)[], onChange: () => void): void {
  const latest = useRef(onChange);
  latest.current = onChange;
  const items = models.flatMap((model) => {
    const { namespace, tokenKey, userIdKey } = model?.keysModel ?? {};
    return [tokenKey, userIdKey].flatMap((key) => (key ? [{ key, namespace }] : []));
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the items themselves count
  useEffect(() => {
    const stops = items.map((item) => localStorage.addListener(item, () => latest.current()));
    return () => {
      for (const stop of stops) stop();
    };
  }, [JSON.stringify(items)]);
}

function marginOf(value: unknown): number {
  const margin = value == null ? Number.NaN : Number(value);
  return Number.isNaN(margin) ? MARGIN : margin;
}
