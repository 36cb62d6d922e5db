/*
 * Gathers React Native's services and the app's native modules into the one object that serves as
 * the host. Subscriptions are wrapped so that each `addListener` returns a plain function that
 * ends it. Events come by two ways: on iOS, names with certain beginnings have a native emitter of
 * their own, and the rest use the shared `DeviceEventEmitter`.
 */
import {
  AppState,
  BackHandler,
  DeviceEventEmitter,
  I18nManager,
  Linking,
  NativeEventEmitter,
  NativeModules,
} from 'react-native';
import type { ForegroundState, HostModules, LumenoCommunicationModule } from '../contract';
import { hostPlatform } from '../device/platform';
import { castKit } from './castKit';
import { dialogs } from './dialogs';
import { readLocale } from './locale';
import { network } from './network';

/**
 * Built before the object below, which offers it as a module and also takes the locale from its
 * constants.
 */
const communication = communicationModule();

export const nativeModules: HostModules = {
  LumenoCommunicationModule: communication,
  LocalStorage: NativeModules.LocalStorage,
  SessionStorage: NativeModules.SessionStorage,
  AnalyticsBridge: NativeModules.AnalyticsBridge ?? undefined,
  AppLoaderBridge: NativeModules.AppLoaderBridge ?? undefined,
  OfflineAssetsBridge: NativeModules.OfflineAssetsBridge ?? undefined,
  OfflineContentModule: NativeModules.OfflineContentModule ?? undefined,
  PluginsManagerBridge: NativeModules.PluginsManagerBridge ?? undefined,
  castKit,
  events: {
    addListener: (name, listener) => {
      const subscription = emitterOf(name).addListener(name, listener);
      return () => subscription.remove();
    },
    // True for events of the shared emitter. An event with its own emitter counts as sent only if
    // the native app contains that emitter.
    isSent: (name) => {
      const emitter = ownEmitterOf(name);
      return !emitter || Boolean(NativeModules[emitter]);
    },
  },
  network,
  appState: {
    // A getter, so that each reading gives the present state and not the one at load.
    get currentState() {
      return AppState.currentState as ForegroundState;
    },
    addListener: (listener) => {
      const subscription = AppState.addEventListener('change', (state) => listener(state as ForegroundState));
      return () => subscription.remove();
    },
  },
  backHandler: {
    addListener: (listener) => {
      // The listener is passed on as it is, because its result matters: true tells React Native
      // that the key has been handled.
      const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
      return () => subscription.remove();
    },
  },
  linking: {
    getInitialURL: () => Linking.getInitialURL(),
    openURL: (url) => Linking.openURL(url),
    canOpenURL: (url) => Linking.canOpenURL(url),
  },
  dialogs,
  locale: { identifier: readLocale(I18nManager.getConstants(), communication) },
};

/** On iOS, events that start with these texts come only from the native emitters named here. */
const OWN_EMITTERS: Readonly<Record<string, string>> = {
  'OfflineContentModule:': 'OfflineContentModuleEmitter',
  'analytics:vetto-analytics-plugin-jw-player:': 'VettoAnalyticsPluginJWPlayerEventEmitter',
};

/**
 * On iOS, a name such as 'OfflineContentModule:x' gives 'OfflineContentModuleEmitter'; on Android
 * it gives undefined. Must not be called while `nativeModules` is being built, since these
 * constants are set only afterwards.
 */
const ownEmitterOf = (name: string): string | undefined => {
  const sender = Object.keys(OWN_EMITTERS).find((start) => name.startsWith(start));
  return hostPlatform.os === 'ios' && sender ? OWN_EMITTERS[sender] : undefined;
};

function emitterOf(name: string): Pick<typeof DeviceEventEmitter, 'addListener'> {
  // Where the native app lacks the emitter, the listener goes to the shared one, as
  // `NativeEventEmitter` needs a module.
  const module = NativeModules[ownEmitterOf(name) ?? ''];
  return module ? new NativeEventEmitter(module) : DeviceEventEmitter;
}

/** React Native returns the constants from a method, but the app reads them as properties of the module. */
function communicationModule(): LumenoCommunicationModule | undefined {
  const module = NativeModules.LumenoCommunicationModule;
  if (!module) return undefined;
  return {
    ...module.getConstants?.(),
    // The spread brings in only the constants, so the method is added by hand, and called on the
    // native module itself.
    lumenoEvent: (name, payload) => module.lumenoEvent(name, payload),
  };
}
