import type { HostModules } from './contract';
import { guardedLinking } from './guardedLinking';
import { singleDialogs } from './singleDialogs';

/** The host's modules. The app's entry file installs them before it loads the rest of the app. */
export const host = {} as HostModules;

export function installHost(modules: HostModules): void {
  Object.assign(host, modules, {
    linking: guardedLinking(modules.linking),
    dialogs: singleDialogs(modules.dialogs),
  });
}
