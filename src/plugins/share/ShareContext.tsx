/*
 * Supplies the share action to the components below it. The provider reads the plugin's
 * configuration and localizations, builds one context value from them, and on `invokeAction` turns
 * the entry into share content for the host's dialog.
 */
import { type ComponentType, createContext, type ReactNode, useMemo } from 'react';
import { usePluginConfiguration } from '../../core/theme/useConfiguration';
import type { ActionPluginContext } from '../../core/types/plugin';
import { host } from '../../host/host';
import { manifest, SHARE_ACTION } from './manifest';
import { shareContent } from './shareContent';

/**
 * Outside a provider, invoking the action does nothing.
 */
export const ShareContext = createContext<ActionPluginContext | undefined>({ invokeAction: () => undefined });

export const ShareContextProvider =
  (Component: ComponentType<{ children?: ReactNode }>) =>
  ({ children }: { children?: ReactNode }) => (
    <ShareProvider>
      <Component>{children}</Component>
    </ShareProvider>
  );

function ShareProvider({ children }: { children: ReactNode }) {
  const { configurationFields, localizations } = usePluginConfiguration(SHARE_ACTION, manifest);

  // Keeps the same value until the configuration or texts change, so other renders don't make
  // every consumer render again.
  const value = useMemo((): ActionPluginContext => {
    const { share_message, flavour_1_share_asset, flavour_2_share_asset } = configurationFields as Readonly<
      Record<string, string | undefined>
    >;
    // Created once per value: each call of `initialEntryState` returns this same object, whatever
    // the entry.
    const entryState = {
      state: 0,
      label: localizations.share_label,
      asset: [flavour_1_share_asset, flavour_2_share_asset],
    };
    return {
      initialEntryState: () => entryState,
      invokeAction(entry) {
        // the promise also fails when the user closes the share sheet, which is no error
        host.dialogs.share(shareContent(entry, share_message)).catch(() => undefined);
      },
    };
  }, [configurationFields, localizations]);

  return <ShareContext value={value}>{children}</ShareContext>;
}
