/*
 * Turns a press on a login or logout button into navigation: the button's stored login selects a
 * login screen among the rivers, and that screen is pushed with a callback that handles its
 * result. In dummy mode the presses go to the mimicked logins instead and open no screen. A logout
 * needs a model with a token, and it tries the plugin's own login protocol before the screen when
 * the device is not online.
 */
import { useNavigationSource } from '../../core/navigation/useNavigation';
import { isOnline } from '../../core/network/connection';
import { getPlugin } from '../../core/plugins/lookup';
import type { HookCallbackPayload } from '../../core/screenHooks/types';
import { appStore } from '../../core/store/appStore';
import type { RiverRecord, UIComponentRecord } from '../../core/types/configuration';
import { log_debug, log_error } from './accountLogger';
import { mimicLogin, mimicLogout } from './dummyLogins';
import type { ButtonNumber } from './loginKeys';
import type { LoginModel } from './loginModel';
import { screenFromRivers } from './screenFromRivers';
import { isDummyMode, type Logins, reportOf } from './useLogins';

/** The function of a login plugin that is used here. */
interface LoginModule {
  /**
   * Both the function and its result may be missing; `logOut` then presents the screen.
   */
  readonly getLoginProtocol?: () => Promise<{ logout(): void } | undefined>;
}

/** Returns the functions of the login and logout buttons, which open the login screens. */
export function useLoginButtons({ styles, general }: UIComponentRecord, logins: Partial<Logins>) {
  const { get: getNavigator } = useNavigationSource();
  const isDummy = isDummyMode(styles);

  // The pushed screen calls this for a login and for a logout. The navigator is fetched when the
  // result arrives, not when the screen opens. A result with neither success nor error changes
  // nothing.
  const onLoginResult = ({ success, error, payload }: HookCallbackPayload) => {
    const completion_action = general?.completion_action;
    const { goBack, goHome } = getNavigator();
    if (success) {
      log_debug('UserAccount: login success', { payload, completion_action });
      if (completion_action === 'go_back') goBack();
      if (completion_action === 'go_home') goHome();
    } else if (error) {
      log_error('UserAccount: login error', { error });
    }
  };

  // A missing model ends in the error log too, because `screenFromRivers` finds nothing for it.
  const findScreen = (pressed: string, model: LoginModel | null | undefined, isLogout = false) => {
    const plugin = screenFromRivers({ rivers: appStore.get('rivers'), loginDataModel: model }, isLogout);
    if (plugin) {
      log_debug(`${pressed} was clicked ${model?.title}`, { ...reportOf(logins), plugin });
    } else {
      log_error(
        `Screen for login type: ${model?.title} not exist. Check screen of the plugin created in vetto layout`,
        reportOf(logins),
      );
    }
    return plugin;
  };

  // Does nothing without a river, so a failed search ends with the log entry of `findScreen`. The
  // spread leaves the record in the store without the callback.
  const present = (river: RiverRecord | undefined) =>
    river && getNavigator().push({ ...river, presented_by_user_account: true, callback: onLoginResult });

  return {
    logIn(number: ButtonNumber) {
      if (isDummy) return tryOut(mimicLogin(number));
      const model = number === 1 ? logins.button1Model : logins.button2Model;
      present(findScreen(`Login Button ${number}`, model));
    },

    async logOut() {
      if (isDummy) return tryOut(mimicLogout());
      const active = activeLoginModel(logins);
      if (!active) return log_error('Logout failed, no active model with token exist', reportOf(logins));
      const river = findScreen('Logout Button', active, true);
      // a login screen cannot open offline, but the plugin can remove the stored login without the screen
      const protocol = isOnline() !== true ? await protocolOf(river) : undefined;
      if (protocol) protocol.logout();
      else present(river);
    },
  };
}

/**
 * Button 1 wins if both models hold a token.
 */
export const activeLoginModel = ({ button1Model, button2Model }: Partial<Logins>) =>
  [button1Model, button2Model].find((model) => model?.token);

/**
 * The button handlers do not wait for the change, so a rejection has to be caught here.
 */
const tryOut = (change: Promise<void>) =>
  void change.catch((error) => log_error('The dummy login failed', { error }));

async function protocolOf(river: RiverRecord | undefined) {
  const module = getPlugin(river?.type, appStore.get('plugins'))?.module as LoginModule | undefined;
  return module?.getLoginProtocol?.();
}
