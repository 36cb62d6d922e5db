import { localStorage } from '../../src/core/bridge/storage';
import { installTestPlugins } from './testPlugins';
import { openTestSheet } from './testSheet';

/** What tests reach of the app itself: part of its page when it is built for them. */
const testTools = { installTestPlugins, openTestSheet, localStorage };

declare global {
  interface Window {
    testTools: typeof testTools;
  }
}

window.testTools = testTools;
