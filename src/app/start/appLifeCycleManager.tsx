import { type ComponentType, use, useLayoutEffect, useState } from 'react';
import { ActionsContext } from '../../cells/engine/useActions';
import type { LumenoManager } from '../../core/bridge/lumenoManager';
import { type AppLoader, logger, type StartProps, startApp } from './startApp';

/** Renders the component at once, and starts the app at the same time. */
export const appLifeCycleManager =
  (appLoader: AppLoader, manager: LumenoManager) =>
  <P extends object>(Component: ComponentType<P>): ComponentType<P> =>
    function LifeCycle(props) {
      const initialStates = useInitialStates();
      const [start] = useState(
        () => () => startApp(props as unknown as StartProps, appLoader, initialStates, manager),
      );

      useLayoutEffect(() => {
        start().catch((error) => logger.error(error));
      }, [start]);

      return <Component {...props} />;
    };

/** Collects the functions that load the action plugins' data. Only the first render collects them. */
function useInitialStates(): readonly (() => unknown)[] {
  const [collected, setCollected] = useState<readonly (() => unknown)[]>();
  if (collected) return collected;

  const found = Object.values(use(ActionsContext)?.actions ?? {}).flatMap(({ identifier, module }) => {
    const value = module?.context && use(module.context);
    // called through the context, because an older plugin's function may use its own object
    if (value) return value.getInitialState ? () => value.getInitialState?.() : [];
    logger.warning({
      message: 'One of your action plugins has an undefined context value',
      data: { context: identifier },
    });
    return [];
  });
  setCollected(found);
  return found;
}
