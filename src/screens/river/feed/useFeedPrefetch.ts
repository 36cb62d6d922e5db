import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { appStore } from '../../../core/store/appStore';
import type { RiverRecord } from '../../../core/types/configuration';
import { loadDatasources, prefetchPlan } from './prefetch';
import { usePipesContexts } from './usePipesContexts';

/** Loads the feeds of all components when the river mounts, so that the components find them in the cache. */
export function useFeedPrefetch(river: RiverRecord): void {
  const navigator = useNavigation();
  const contexts = usePipesContexts(river.id, navigator.currentRoute);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the river mounts
  useEffect(() => {
    void loadDatasources(
      prefetchPlan(river.ui_components ?? [], { ...contexts, navigator }),
      appStore.dispatch,
    );
  }, []);
}
