import { type EffectCallback, type ReactNode, useEffect, useLayoutEffect } from 'react';
import { useNavigationValue } from '../navigation/useNavigation';
import { useStoreState } from '../store/bindings';

interface RouteHookModule {
  readonly useScreenHook?: (effects: typeof routeEffects) => void;
}

/**
 * Effects for plugins, which run again whenever the route changes: the first after the screen is painted, the
 * second before.
 */
const routeEffects = { useRouteEffect, useRouteLayoutEffect };

export function ApplyScreenHooks({ children }: { children?: ReactNode }) {
  const plugins = useStoreState((state) => state.plugins);
  return (
    <>
      {plugins.map(({ identifier, module }) => {
        const plugin = module as RouteHookModule | undefined;
        return plugin?.useScreenHook && <ScreenHook key={identifier} plugin={plugin} />;
      })}
      {children}
    </>
  );
}

function ScreenHook({ plugin }: { plugin: RouteHookModule }) {
  plugin.useScreenHook?.(routeEffects);
  return null;
}

function useRouteEffect(effect: EffectCallback, dependencies: readonly unknown[] = []): void {
  const route = useNavigationValue(({ currentRoute }) => currentRoute);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the plugin names what its effect depends on
  useEffect(effect, [route, ...dependencies]);
}

function useRouteLayoutEffect(effect: EffectCallback, dependencies: readonly unknown[] = []): void {
  const route = useNavigationValue(({ currentRoute }) => currentRoute);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the plugin names what its effect depends on
  useLayoutEffect(effect, [route, ...dependencies]);
}
