import type { HostModules } from './contract';
import { guardedLinking } from './guardedLinking';
import { singleDialogs } from './singleDialogs';

/** The host's modules. The entry installs them before any other module of the app loads. */
export const host = {} as HostModules;

export function installHost(modules: HostModules): void {
  Object.assign(host, modules, {
    linking: guardedLinking(modules.linking),
    dialogs: singleDialogs(modules.dialogs),
  });
}
