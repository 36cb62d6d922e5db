import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { appStore } from '../../../core/store/appStore';
import type { RiverRecord } from '../../../core/types/configuration';
import { loadDatasources, prefetchPlan } from './prefetch';
import { usePipesContexts } from './usePipesContexts';

/** Starts loading the feeds of all components as soon as the river stands, so that each finds its own in the cache. */
export function useFeedPrefetch(river: RiverRecord): void {
  const navigator = useNavigation();
  const contexts = usePipesContexts(river.id, navigator.currentRoute);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each drawn river
  useEffect(() => {
    void loadDatasources(
      prefetchPlan(river.ui_components ?? [], { ...contexts, navigator }),
      appStore.dispatch,
    );
  }, []);
}
