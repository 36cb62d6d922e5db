import { Alert, Share } from 'react-native';
import type { HostModules, HostStorage } from '../contract';

const pageStorage = (area: () => Storage): HostStorage => ({
  getItem: async (key, namespace) => area().getItem(`${namespace}/${key}`),
  setItem: async (key, value, namespace) => area().setItem(`${namespace}/${key}`, value),
  removeItem: async (key, namespace) => area().removeItem(`${namespace}/${key}`),
  getAllItems: async (namespace) => {
    const items = Object.entries(area()).filter(([key]) => key.startsWith(`${namespace}/`));
    return Object.fromEntries(items.map(([key, value]) => [key.slice(namespace.length + 1), value]));
  },
});

export const browserModules: HostModules = {
  LumenoCommunicationModule: { lumenoEvent: () => {} },
  LocalStorage: {
    ...pageStorage(() => globalThis.localStorage),
    getKeychainItem: async () => null,
    setKeychainItem: async () => false,
    removeKeychainItem: async () => false,
  },
  SessionStorage: pageStorage(() => globalThis.sessionStorage),
  events: { addListener: () => () => {} },
  network: {
    addListener: (listener) => {
      listener({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} });
      return () => {};
    },
  },
  appState: { currentState: 'active', addListener: () => () => {} },
  backHandler: { addListener: () => () => {} },
  linking: {
    getInitialURL: async () => null,
    openURL: async (url) => globalThis.open(url, '_blank', 'noopener'),
    canOpenURL: async () => true,
  },
  dialogs: {
    alert: (title, message) => Alert.alert(title, message),
    share: async (content) => Share.share({ ...content, message: content.message ?? '' }),
  },
  locale: { identifier: 'en_US', isRTL: false },
};
