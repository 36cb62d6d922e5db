import { useMemo } from 'react';
import { type Decorators, findComponentByType } from '../../core/plugins/lookup';
import { usePickFromState } from '../../core/store/bindings';

/** Finds the React component for a component type. It searches again only when `dependencies` change. */
export function useComponentResolver(
  { componentType, decorators }: { componentType: string; decorators?: Decorators },
  dependencies: readonly unknown[],
) {
  const { plugins, components } = usePickFromState(['plugins', 'components']);
  return useMemo(
    () => findComponentByType({ componentType, components, decorators, plugins }),
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when to search again
    dependencies,
  );
}
