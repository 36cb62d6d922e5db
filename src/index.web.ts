import './host/browser/polyfills';
import './app/start/preloadConfiguration';
import './host/browser/fonts';
import './app/start/installBrowserHost';
import './app/entry';
import { preloadWithRest } from './core/plugins/preload';
import { forgetReloads } from './host/browser/lostScripts';

// the code of the keychain is loaded early, so that the host can store secrets while offline
preloadWithRest(async () => {
  await import('./host/browser/keychain').catch(() => undefined);
});
preloadWithRest(forgetReloads);
