/*
 * Turns a tap on a cell into an analytics event, followed by either the screen's custom tap action
 * or a navigation. Both ways hand the tapped entry to `selectEntry` together with a route. The
 * custom way does so itself before the action runs, while the other way leaves the moment to the
 * navigator, through `onRouteKnown`.
 */
import { useCallback, useContext } from 'react';
import { typeMappingDocsUrl } from '../../config/settings';
import { useAnalytics } from '../../core/analytics/AnalyticsContext';
import { CellTapContext } from '../../core/contexts/CellTapContext';
import { useNavigationSource } from '../../core/navigation/useNavigation';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { hooksLogger } from '../../core/utils/logger';
import { useSelectEntry } from '../../feeds/contexts/VettoPipesEntryContext';
import type { FeedState } from './types';

interface CellTap {
  readonly component: UIComponentRecord;
  readonly item?: PipesEntry;
  readonly index?: number;
  readonly vettoPipesData?: FeedState;
}

const MISSING_TYPE =
  'The feed or feed item selected is missing content type. For more info see link to docs below.';

/** Returns the handler for taps on a cell. It opens the cell's entry, or an entry that is passed to it. */
export function useCellClick({ component, item: ownItem, index, vettoPipesData }: CellTap) {
  const { get: getNavigator } = useNavigationSource();
  const customAction = useContext(CellTapContext);
  const selectEntry = useSelectEntry();
  const { sendOnClickEvent } = useAnalytics({ component, vettoPipesData });

  return useCallback(
    (tapped?: unknown) => {
      // Only a literal `false` blocks the tap; without the rule, the cells are selectable.
      if (component.rules?.component_cells_selectable === false) return;

      const item = isEntry(tapped) ? tapped : ownItem;
      if (!item) return;

      // Read at the time of the tap, so that a handler from an earlier render still gets the
      // current route and screen.
      const { push, routeBelowNext, currentRoute, screenData } = getNavigator();
      const isCustom = typeof customAction === 'function';
      // A missing type is only logged, and the tap goes on.
      if (!item.type?.value) {
        hooksLogger.warning({ message: MISSING_TYPE, data: { item, docs: typeMappingDocsUrl } });
      }

      sendOnClickEvent({ item, index, component, vettoPipesData, screenData });
      hooksLogger.log({
        message: 'on cell tap',
        data: { item, customTapAction: String(isCustom), component, currentRoute },
      });

      // the next screen reads the tapped entry from this context
      const onRouteKnown = (route: string) => selectEntry(item, route);
      const target = component.data?.target;
      if (isCustom) {
        onRouteKnown(routeBelowNext());
        customAction(item, index);
      } else {
        // With the target 'T', `push` gets a copy whose `screen_type` is 'T', whatever the entry
        // named itself. `selectEntry` still gets the unchanged entry.
        push(target ? { ...item, screen_type: target } : item, { onRouteKnown });
      }
    },
    [component, ownItem, index, vettoPipesData, getNavigator, customAction, selectEntry, sendOnClickEvent],
  );
}

/**
 * Both keys must exist, whatever their values. A passed entry without `id` is therefore ignored,
 * and the cell's own entry opens.
 */
const isEntry = (value: unknown): value is PipesEntry =>
  typeof value === 'object' && value !== null && 'id' in value && 'type' in value;
