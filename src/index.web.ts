import './host/browser/polyfills';
import './host/browser/fonts';
import './host/browser/install';
import './app/entry';
import { preloadWithRest } from './core/plugins/preload';

// what the host asks or keeps, it asks and keeps without a network too
preloadWithRest(async () => {
  await Promise.allSettled([import('./host/browser/dialog'), import('./host/browser/keychain')]);
});
