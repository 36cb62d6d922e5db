/*
 * Prepares the page for the app at startup. It installs the browser's modules as the host, then
 * attaches the page-wide behaviour, with remote control keys added on televisions only.
 */
import './edges';
import { onRemoteKey } from '../device/keys.web';
import { hostPlatform } from '../device/platform';
import { installHost } from '../host';
import { listenForBack } from './backHandler';
import type { PublishedApp } from './constants';
import { announce } from './events';
import { reloadForLostScripts } from './lostScripts';
import { requestMediaKeys } from './mediaKeys';
import { browserModules } from './modules';
import { followOrientations } from './orientation';
import { prepareVideos } from './player/videoElement';
import { guardPresses } from './presses';

export function installBrowserHost(app: PublishedApp): void {
  // the animations of react-native-web use the global object by its name in Node, `global`
  Object.assign(globalThis, { global: globalThis });
  document.title = app.name;
  installHost(browserModules(app));
  followOrientations();
  guardPresses();
  prepareVideos();
  reloadForLostScripts();

  listenForBack(hostPlatform.isTV);
  if (!hostPlatform.isTV) return;
  requestMediaKeys();
  // Remote keys travel as window events, so a listener added through `events` receives the object
  // `{ key }`.
  onRemoteKey((key) => void announce('onTvKeyDown', { key }));
}
