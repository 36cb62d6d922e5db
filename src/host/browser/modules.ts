/*
 * Gathers the browser's modules into one object. Only the constants, the session items and the
 * linking take values from the published app. `LocalStorage` joins the page's storage with the
 * keychain, and the two offline modules are undefined where their flags are false.
 */
import type { HostKeychain, HostModules } from '../contract';
import { analytics } from './analytics';
import { appState } from './appState';
import { backHandler } from './backHandler';
import { hostConstants, type PublishedApp, sessionItems } from './constants';
import { dialogs } from './dialogs';
import { hasOfflineContent, offlineContent } from './downloads/offlineContent';
import { announce, events } from './events';
import { linkingFor } from './linking';
import { network } from './network';
import { hasOfflineAssets, offlineAssets } from './offlineAssets';
import { pluginsManager } from './pluginsManager';
import { pose } from './pose';
import { pageStorage, sessionStorage } from './storage';

/**
 * The keychain's code loads at its first use. Later calls get the same module, and a failed load
 * rejects the call.
 */
const secrets = async () => (await import('./keychain')).keychain;
const keychain: HostKeychain = {
  getKeychainItem: async (...item) => (await secrets()).getKeychainItem(...item),
  setKeychainItem: async (...item) => (await secrets()).setKeychainItem(...item),
  removeKeychainItem: async (...item) => (await secrets()).removeKeychainItem(...item),
};

export const browserModules = (app: PublishedApp): HostModules => ({
  LumenoCommunicationModule: {
    ...hostConstants(app),
    // Both values travel in one object, as the listener in `followOrientations` expects.
    lumenoEvent: (name, payload) => announce('lumenoEvent', { name, payload }),
  },
  LocalStorage: { ...pageStorage(() => globalThis.localStorage), ...keychain },
  SessionStorage: sessionStorage(sessionItems(app)),
  AnalyticsBridge: analytics,
  OfflineAssetsBridge: hasOfflineAssets ? offlineAssets : undefined,
  OfflineContentModule: hasOfflineContent ? offlineContent : undefined,
  PluginsManagerBridge: pluginsManager,
  events,
  network,
  appState,
  backHandler,
  linking: linkingFor(app.urlScheme),
  dialogs,
  locale: { identifier: pose.locale },
  // Browsers throw if `sendBeacon` is called detached from `navigator`, so it cannot be passed on
  // directly.
  sendBeacon: (url) => navigator.sendBeacon(url),
});
