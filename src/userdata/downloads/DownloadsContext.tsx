/*
 * Provides the download actions to a component tree without loading their code at the start. The
 * provider begins with `nothingYet`, whose availability check starts the loading. Once the
 * `downloads` store has the module, `Downloads` is rendered beside the children and replaces the
 * value through `setValue`.
 */
import { noop } from 'es-toolkit';
import { type ComponentType, createContext, type ReactNode, useState, useSyncExternalStore } from 'react';
import type { ActionPluginContext } from '../../core/types/plugin';
import { downloads, loadManager } from './loadManager';

export const Context = createContext<ActionPluginContext | undefined>(undefined);

export const contextProvider =
  (Component: ComponentType<{ children?: ReactNode }>) =>
  ({ children }: { children?: ReactNode }) => (
    <DownloadsProvider>
      <Component>{children}</Component>
    </DownloadsProvider>
  );

function DownloadsProvider({ children }: { children: ReactNode }) {
  // `nothingYet` is declared further down, which works because it is read during rendering, after
  // the whole module has been evaluated.
  const [value, setValue] = useState(nothingYet);
  const Downloads = useSyncExternalStore(downloads.subscribe, downloads.get)?.Downloads;
  return (
    <Context value={value}>
      {Downloads ? <Downloads offer={setValue} /> : null}
      {children}
    </Context>
  );
}

/**
 * Used until the code for downloads has loaded. The first button that asks for downloads loads the code, and
 * appears afterwards.
 */
const nothingYet: ActionPluginContext = {
  getInitialState: () => downloads.get()?.manager.getInitialState(),
  initialEntryState: () => undefined,
  isActionAvailable: () => {
    // A failed load is ignored here, and the button just stays hidden. The next check calls
    // `loadManager` again.
    loadManager().catch(noop);
    return false;
  },
};
