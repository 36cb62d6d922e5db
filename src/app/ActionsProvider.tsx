import { type ComponentType, type ReactNode, useMemo, useState } from 'react';
import { ActionsContext } from '../cells/engine/useActions';
import { useStoreState } from '../core/store/bindings';
import type { PluginModuleMembers, PluginRecord } from '../core/types/plugin';
import { objFromListWith } from '../core/utils/objects';

type ActionPlugin = PluginRecord<PluginModuleMembers>;

/** Offers every action plugin to the tree below, and draws each one's own provider around it. */
function ActionsProvider({ plugins, children }: { plugins: readonly PluginRecord[]; children: ReactNode }) {
  const value = useMemo(
    () => ({ actions: objFromListWith(({ identifier }) => identifier, actionPlugins(plugins)) }),
    [plugins],
  );
  // the providers of the first draw stay: others would start the whole tree anew
  const [Providers] = useState(() => nestProviders(actionPlugins(plugins)));

  return (
    <ActionsContext value={value}>
      <Providers>{children}</Providers>
    </ActionsContext>
  );
}

export function withActionsProvider<P extends object>(Component: ComponentType<P>): ComponentType<P> {
  return (props) => (
    <ActionsProvider plugins={useStoreState((state) => state.plugins)}>
      <Component {...props} />
    </ActionsProvider>
  );
}

const actionPlugins = (plugins: readonly PluginRecord[]): ActionPlugin[] =>
  (plugins as readonly ActionPlugin[]).filter(({ module }) => module?.actionName);

/** The first plugin's provider stands outermost. */
function nestProviders(plugins: readonly ActionPlugin[]): ComponentType<{ children: ReactNode }> {
  return plugins.reduceRight<ComponentType<{ children: ReactNode }>>(
    (inner, { module }) => module?.contextProvider?.(inner) ?? inner,
    Bare,
  );
}

const Bare = ({ children }: { children: ReactNode }) => children;
