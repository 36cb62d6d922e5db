import { type ComponentType, createContext, type ReactNode, useMemo } from 'react';
import { useNavigationSource } from '../../core/navigation/useNavigation';
import { useStoreState } from '../../core/store/bindings';
import type { ActionContextValue } from '../../core/types/plugin';
import { BOTTOM_SHEET_ACTION, listedPlugins } from './listedPlugins';
import { ModalBottomSheetContent } from './ModalBottomSheetContent';
import { parseConfiguration } from './parseConfiguration';

export const Context = createContext<ActionContextValue | undefined>(undefined);

export const contextProvider =
  (Component: ComponentType<{ children?: ReactNode }>) =>
  ({ children }: { children?: ReactNode }) => (
    <BottomSheetProvider>
      <Component>{children}</Component>
    </BottomSheetProvider>
  );

/** Offers the action that gathers an entry's other actions in a sheet. */
function BottomSheetProvider({ children }: { children: ReactNode }) {
  const plugins = useStoreState((state) => state.plugins);
  const { get } = useNavigationSource();

  const value = useMemo((): ActionContextValue => {
    const own = plugins.find(({ identifier }) => identifier === BOTTOM_SHEET_ACTION);
    const configuration = parseConfiguration(own?.configuration);
    const actionPlugins = listedPlugins(configuration.modal_bottom_sheet_actions, plugins);
    return {
      invokeAction: (entry) =>
        get().openModalBottomSheet({
          ModalBottomSheetContent,
          modalBottomSheetContentProps: { configuration, actionPlugins, entry },
        }),
    };
  }, [plugins, get]);

  return <Context value={value}>{children}</Context>;
}
