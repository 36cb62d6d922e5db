import { isEqual } from 'es-toolkit';
import { memo, useCallback, useEffect, useMemo } from 'react';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { PipesFeed } from '../../core/types/feed';
import { applyDecorators } from './applyDecorators';
import { getFeedUrl } from './feedUrl';
import { riverLogger } from './riverLogger';
import type { LoadFailure, StaticFeedSource } from './types';
import { useCellResolver } from './useCellResolver';
import { useComponentResolver } from './useComponentResolver';
import { useScreenConfiguration } from './useScreenConfiguration';
import { RenderInViewport } from './viewport/RenderInViewport';
import { ViewportAware } from './viewport/ViewportAware';

interface RiverItemProps {
  readonly item: UIComponentRecord;
  readonly index: number;
  readonly riverId?: string;
  readonly groupId?: string;
  readonly feed?: PipesFeed;
  readonly isScreenWrappedInContainer?: boolean;
  readonly getStaticComponentFeed?: StaticFeedSource;
  readonly readyToBeDisplayed: boolean;
  readonly onLoadFinished: (id: string) => void;
  readonly inViewport: boolean;
  readonly setInViewport: (id: string, inViewport: boolean) => void;
  /** Absent where the river cannot be pulled. */
  readonly refreshing?: boolean;
  readonly onReloaded: (id: string) => void;
}

/** One row of a river. It is drawn again only when something about it changed. */
export const RiverItem = memo(function RiverItem({
  item,
  index,
  feed,
  readyToBeDisplayed,
  onLoadFinished,
  inViewport,
  setInViewport,
  refreshing,
  onReloaded,
  ...componentProps
}: RiverItemProps) {
  const { id, component_type } = item;
  const Component = useComponentResolver({ componentType: component_type, decorators: applyDecorators }, []);
  const CellRenderer = useCellResolver({ component: item });
  const { preTriggerRatio, lazyLoadingEnabled } = useScreenConfiguration(componentProps.riverId);
  const feedUrl = getFeedUrl(feed, index);
  const isMissing = !Component;

  const finish = useCallback(() => onLoadFinished(id), [id, onLoadFinished]);
  const fail = useCallback(
    (failure: LoadFailure) => {
      if (failure.index !== undefined) onLoadFinished(id);
    },
    [id, onLoadFinished],
  );
  const pullToRefreshRiverItemProps = useMemo(
    () => (refreshing === undefined ? undefined : { refreshing, refreshCallback: () => onReloaded(id) }),
    [id, refreshing, onReloaded],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each drawn row
  useEffect(() => {
    riverLogger.log({
      message: 'mounting component',
      data: { item, feedUrl, Component, CellRenderer },
      jsOnly: true,
    });
  }, []);

  useEffect(() => {
    if (!isMissing) return;
    riverLogger.warning(`Component ${component_type} is null - skipping rendering`);
    finish();
  }, [isMissing, component_type, finish]);

  if (!Component || !readyToBeDisplayed) return null;
  return (
    <ViewportAware preTriggerRatio={preTriggerRatio} onViewportEnter={() => setInViewport(id, true)}>
      <RenderInViewport
        {...componentProps}
        inViewport={inViewport}
        lazyLoadingEnabled={lazyLoadingEnabled}
        Component={Component}
        id={id}
        component={item}
        componentIndex={index}
        CellRenderer={CellRenderer}
        onLoadFinished={finish}
        onLoadFailed={fail}
        feedUrl={feedUrl}
        pullToRefreshRiverItemProps={pullToRefreshRiverItemProps}
      />
    </ViewportAware>
  );
}, isEqual);
