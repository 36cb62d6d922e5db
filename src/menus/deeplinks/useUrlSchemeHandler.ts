/*
 * Picks the hook that handles a link and runs it at every render. The address is parsed and the
 * command looked up once, at the first render, and both are then kept in state. A component using
 * this hook therefore handles one link, and a new link needs a new mount.
 */
import { useState } from 'react';
import { parseUrl } from '../../core/navigation/deepLinks';
import { appStore } from '../../core/store/appStore';
import type { PluginRecord } from '../../core/types/plugin';
import { getOwn } from '../../core/utils/objects';
import { useOpenSchemeHandler } from './open/useOpenSchemeHandler';
import { usePresentSchemeHandler } from './present/usePresentSchemeHandler';
import type { URLSchemeCommand, URLSchemeHook } from './types';

interface PluginCommand {
  readonly urlScheme?: { readonly host?: string; readonly handler: URLSchemeHook };
}

/** The built-in commands, by the link's host. */
const schemeHandlerHooks: Readonly<Record<string, URLSchemeHook>> = {
  present: usePresentSchemeHandler,
  open: useOpenSchemeHandler,
};

/** Runs the command that the link names. */
export function useUrlSchemeHandler({ url, ...end }: Omit<URLSchemeCommand, 'query'>): void {
  // React needs the same hooks in the same order at every render. Looking the command up again
  // could switch to another hook when the list of plugins changes.
  const [{ query, useCommand }] = useState(() => {
    const link = parseUrl(decodeURIComponent(url));
    return { query: link.query, useCommand: findCommand(link.host, appStore.get('plugins')) };
  });
  useCommand({ query, url, ...end });
}

/** `host` is in lower case, but plugins may write theirs with capital letters. */
function findCommand(host: string, plugins: readonly PluginRecord[]): URLSchemeHook {
  // Plugins without a `urlScheme` leave `undefined` in this list, which the optional chaining
  // below skips.
  const ofPlugins = plugins.map(({ module }) => (module as PluginCommand | undefined)?.urlScheme);
  const command = ofPlugins.find((scheme) => scheme?.host?.toLowerCase() === host);
  // Built-in commands come first, so a plugin cannot replace `open` or `present`. `bind` keeps
  // `this` pointing at the plugin's `urlScheme` object when the handler is called on its own.
  return getOwn(schemeHandlerHooks, host) ?? command?.handler.bind(command) ?? fail;
}

/**
 * It has the shape of a command, so an unknown host throws when the command is run, with the full
 * address in the message.
 */
function fail({ url }: URLSchemeCommand): never {
  throw new Error(`Non of the installed plugins knows how to handle this urlScheme ${url}`);
}
