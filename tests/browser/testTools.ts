import { localStorage } from '../../src/core/bridge/storage';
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
