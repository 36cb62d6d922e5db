/*
 * Supplies the action that opens the sheet. The provider wraps the plugin's part of the app, and
 * invoking the action passes the entry and the current navigation state to openSheet.
 */
import { type ComponentType, createContext, type ReactNode, useMemo } from 'react';
import { whenAsked } from '../../core/late/whenAsked';
import { useNavigationSource } from '../../core/navigation/useNavigation';
import type { ActionPluginContext } from '../../core/types/plugin';

/**
 * The dynamic import keeps the sheet's code out of this module's static imports.
 */
const openSheet = whenAsked(async () => (await import('./openSheet')).openSheet);

export const Context = createContext<ActionPluginContext | undefined>(undefined);

export const contextProvider =
  (Component: ComponentType<{ children?: ReactNode }>) =>
  ({ children }: { children?: ReactNode }) => (
    <BottomSheetProvider>
      <Component>{children}</Component>
    </BottomSheetProvider>
  );

/** Provides the action that opens a sheet with the entry's other actions. */
function BottomSheetProvider({ children }: { children: ReactNode }) {
  const { get } = useNavigationSource();
  // get runs at the moment of the press, not at render. The memo keeps the context value stable
  // while get is unchanged, which spares consumers a render.
  const value = useMemo(
    (): ActionPluginContext => ({ invokeAction: (entry) => openSheet(entry, get()) }),
    [get],
  );
  return <Context value={value}>{children}</Context>;
}
