import { useEffect } from 'react';
import { useActions } from '../../cells/engine/useActions';
import { CellTapContext } from '../../core/contexts/CellTapContext';
import { useStoreState } from '../../core/store/bindings';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { PipesFeed } from '../../core/types/feed';
import { componentsLogger } from '../../core/utils/logger';
import { ComponentsMap } from './ComponentsMap';
import { RiverError } from './chrome/RiverError';
import type { ComponentsMapProps } from './types';
import { useScreenData } from './useScreenData';

const logger = componentsLogger.addSubsystem('GeneralContentScreen');

export interface GeneralContentScreenProps
  extends Omit<ComponentsMapProps, 'riverId' | 'riverComponents' | 'feed' | 'pullToRefreshProps'> {
  readonly screenId: string;
  /**
   * A feed of feeds: each entry names the feed of the component at the same position. Layouts of version 2
   * ignore it.
   */
  readonly feed?: PipesFeed;
  /** Shown instead of the components in the river's record. */
  readonly components?: readonly UIComponentRecord[];
  /** Runs when a cell is tapped: a function, or the identifier of an action plugin. */
  readonly cellTapAction?: unknown;
  readonly componentsMapExtraProps?: Partial<ComponentsMapProps>;
}

/** A screen made of UI components. */
export function GeneralContentScreen({
  screenId,
  feed,
  groupId = `general-content-screen-${screenId}`,
  components,
  cellTapAction,
  componentsMapExtraProps,
  ...mapProps
}: GeneralContentScreenProps) {
  const river = useScreenData(screenId);
  const actionId = whenMatchingType('string', cellTapAction) || river?.general?.on_cell_tap_action_id;
  const action = useActions(actionId as string);

  return (
    <CellTapContext value={whenMatchingType('function', cellTapAction) || action}>
      <ComponentsMap
        {...mapProps}
        riverId={screenId}
        groupId={groupId}
        riverComponents={components ?? river?.ui_components ?? NO_COMPONENTS}
        feed={useFeedOfFeeds(feed, screenId)}
        ErrorView={RiverError}
        {...componentsMapExtraProps}
      />
    </CellTapContext>
  );
}

/** Returns the value if it has this type, otherwise false. */
const whenMatchingType = (type: 'string' | 'function', value: unknown): unknown =>
  typeof value === type && value;

const NO_COMPONENTS: readonly UIComponentRecord[] = [];

function useFeedOfFeeds(feed: PipesFeed | undefined, screenId: string): PipesFeed | undefined {
  const layoutVersion = useStoreState(({ appData }) => appData.layoutVersion);
  const isIgnored = layoutVersion === 'v2' && feed !== undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: logs one warning for each feed
  useEffect(() => {
    if (!isIgnored) return;
    logger.warning({
      message: "Feed of feeds are not supported in layouts v2. Passed 'feed' parameter will be ignored",
      data: { layoutVersion, feed, screenId },
    });
  }, [feed, isIgnored]);
  return isIgnored ? undefined : feed;
}
