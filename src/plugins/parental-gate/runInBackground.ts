import { omit } from 'es-toolkit';
import { getPlugin } from '../../core/plugins/lookup';
import type {
  HookCallback,
  HookCallbackPayload,
  HookPayload,
  HookPlugin,
  HookPluginModule,
} from '../../core/screenHooks/types';
import { appStore } from '../../core/store/appStore';
import { checkLogger } from './parentLockLogger';

/**
 * Opens the item without the gate if it needs no authentication, or if the user is logged in. Otherwise, and
 * after an error, calls `presentUI` to show the gate.
 */
export async function runInBackground(
  item: HookPayload,
  callback: HookCallback | undefined,
  hookPlugin: HookPlugin | undefined,
  presentUI: () => void,
): Promise<void> {
  const passes = await mayPass(item, hookPlugin).catch((err) => {
    checkLogger.error({
      message: `Something has gone wrong, presenting UI\n${err.message}`,
      data: { err, item, hookPlugin },
    });
    return false;
  });
  if (passes) callback?.({ success: true, payload: item });
  else presentUI();
}

async function mayPass(item: HookPayload, hookPlugin: HookPlugin | undefined): Promise<boolean> {
  if (!hookPlugin) throw new Error('The gate stands before nothing');
  const { user_authentication_switch, login_screen } = hookPlugin.general ?? {};

  if (!user_authentication_switch) {
    checkLogger.log({
      message: 'Authentication feature disabled, presenting UI',
      data: { item, hookPlugin, user_authentication_switch },
    });
    return false;
  }
  if (!needsAuthentication(item)) {
    checkLogger.log({
      message: "Item doesn't require authentication, skipping hook",
      data: { item, hookPlugin },
    });
    return true;
  }
  return isLoggedIn(item, login_screen);
}

function needsAuthentication(item: HookPayload): boolean {
  const { extensions, free, isFree } = item ?? {};
  return (
    String(extensions?.requires_authentication) === 'true' ||
    String(free) === 'false' ||
    String(isFree) === 'false'
  );
}

/** Asks the login plugin. If the plugin wants to show its login page, the user is not logged in. */
async function isLoggedIn(item: HookPayload, loginScreen: unknown): Promise<boolean> {
  const { rivers, plugins } = appStore.getState();
  const river = Object.values(rivers).find(({ id }) => id === loginScreen);
  if (!river) throw new Error(`There is no login screen ${loginScreen}`);
  checkLogger.log('Checking logged in status');

  const login = { ...river, ...getPlugin(river.type, plugins) } as HookPlugin;
  const module = login.module as HookPluginModule | undefined;
  if (!module?.runInBackground) throw new Error(`${river.type} cannot tell who is logged in`);

  const loginResult: { callback: HookCallbackPayload | null; presentUI: true | null } = {
    callback: null,
    presentUI: null,
  };
  await module.runInBackground(
    withoutSkipMark(item),
    (answer) => {
      loginResult.callback = answer;
    },
    login,
    () => {
      loginResult.presentUI = true;
    },
  );
  checkLogger.log({ message: 'Login check finished', data: { loginResult } });

  const isKnown = loginResult.callback?.success === true && !loginResult.presentUI;
  if (!isKnown) {
    checkLogger.log({ message: 'User not logged in, presenting lock UI', data: { loginResult } });
  }
  return isKnown;
}

/** With `skip_hook`, the login plugin lets an item pass without a login: a child would get past the gate. */
const withoutSkipMark = (item: HookPayload): HookPayload => ({
  ...item,
  extensions: omit(item.extensions ?? {}, ['skip_hook']),
});
