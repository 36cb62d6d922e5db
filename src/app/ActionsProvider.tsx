import { type ComponentType, memo, type ReactNode, useMemo, useState } from 'react';
import { ActionsContext } from '../cells/engine/useActions';
import { FailureBoundary } from '../core/layout/FailureBoundary';
import { useStoreState } from '../core/store/bindings';
import type { PluginModuleMembers, PluginRecord } from '../core/types/plugin';
import { coreAppLogger } from '../core/utils/logger';
import { objFromListWith } from '../core/utils/objects';

type ActionPlugin = PluginRecord<PluginModuleMembers>;
type Wrapping = ComponentType<{ children?: ReactNode }>;

/** Provides all action plugins to the components inside, and wraps these in the plugins' own providers. */
function ActionsProvider({ children }: { children: ReactNode }) {
  const plugins = useStoreState((state) => state.plugins);
  const value = useMemo(
    () => ({ actions: objFromListWith(({ identifier }) => identifier, actionPlugins(plugins)) }),
    [plugins],
  );
  // the providers are created only once, because new providers would mount the whole app again
  const [Providers] = useState(() => memo(nestProviders(actionPlugins(plugins))));

  return (
    <ActionsContext value={value}>
      <Providers>{children}</Providers>
    </ActionsContext>
  );
}

export function withActionsProvider<P extends object>(Component: ComponentType<P>): ComponentType<P> {
  return (props) => (
    <ActionsProvider>
      <Component {...props} />
    </ActionsProvider>
  );
}

const actionPlugins = (plugins: readonly PluginRecord[]): ActionPlugin[] =>
  (plugins as readonly ActionPlugin[]).filter(({ module }) => module?.actionName);

/** Nests the plugins' providers, with the first plugin outermost. A provider that fails is left out. */
function nestProviders(plugins: readonly ActionPlugin[]): Wrapping {
  return plugins.reduceRight<Wrapping>((Inner, { module, identifier }) => {
    const logFailure = (error: unknown) =>
      coreAppLogger.error({ message: `The provider of ${identifier} failed`, error });
    try {
      const Provided = module?.contextProvider?.(Inner);
      if (!Provided) return Inner;
      return ({ children }) => (
        <FailureBoundary onFailure={logFailure} fallback={<Inner>{children}</Inner>}>
          <Provided>{children}</Provided>
        </FailureBoundary>
      );
    } catch (error) {
      logFailure(error);
      return Inner;
    }
  }, Bare);
}

const Bare: Wrapping = ({ children }) => children;
