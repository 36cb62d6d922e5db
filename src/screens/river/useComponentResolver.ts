import { useMemo } from 'react';
import { type Decorators, findComponentByType } from '../../core/plugins/lookup';
import { usePickFromState } from '../../core/store/bindings';

/** The component that draws a component type; resolved again only when a dependency changes. */
export function useComponentResolver(
  { componentType, decorators }: { componentType: string; decorators?: Decorators },
  dependencies: readonly unknown[],
) {
  const { plugins, components } = usePickFromState(['plugins', 'components']);
  return useMemo(
    () => findComponentByType({ componentType, components, decorators, plugins }),
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
    dependencies,
  );
}
