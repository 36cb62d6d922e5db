import { localStorage } from '../../src/core/bridge/storage';
import { merge } from '../../src/core/store/appData';
import { appStore } from '../../src/core/store/appStore';
import { installTestPlugins } from './testPlugins';
import { openTestSheet } from './testSheet';

/** Functions that browser tests call in the app's page. Only the build for browser tests contains them. */
const testTools = { installTestPlugins, openTestSheet, localStorage };

declare global {
  interface Window {
    testTools: typeof testTools;
  }
}

window.testTools = testTools;

// runs after the store was created and before the app renders its first screen
const layoutVersion = new URLSearchParams(location.search).get('layoutVersion');
if (layoutVersion) appStore.dispatch(merge({ layoutVersion }));
