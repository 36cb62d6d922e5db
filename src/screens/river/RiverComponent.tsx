import { useEffect, useMemo } from 'react';
import type { PipesFeed } from '../../core/types/feed';
import { applyDecorators } from './applyDecorators';
import { getFeedUrl } from './feed/feedUrl';
import { riverLogger } from './riverLogger';
import type { UIComponentProps } from './types';
import { useCellResolver } from './useCellResolver';
import { useComponentResolver } from './useComponentResolver';

export interface RiverComponentProps
  extends Pick<
    UIComponentProps,
    | 'component'
    | 'componentIndex'
    | 'riverId'
    | 'groupId'
    | 'isScreenWrappedInContainer'
    | 'getStaticComponentFeed'
    | 'onLoadStarted'
    | 'onLoadFinished'
    | 'focused'
    | 'parentFocus'
    | 'scrollRiverByOffset'
    | 'setIsFocusable'
  > {
  readonly onLoadFailed: NonNullable<UIComponentProps['onLoadFailed']>;
  /** A feed of feeds: each entry names the feed of the component at the same position. */
  readonly feed?: PipesFeed;
  /** Undefined if the river has no pull to refresh. */
  readonly refreshing?: boolean;
  readonly onReloaded: (id: string) => void;
}

/** Renders the React component that a row's record names, with its cell renderer and its feed. */
export function RiverComponent({ feed, refreshing, onReloaded, ...props }: RiverComponentProps) {
  const { component, componentIndex: index, onLoadFailed } = props;
  const { id, component_type } = component;
  const Component = useComponentResolver({ componentType: component_type, decorators: applyDecorators }, [
    component_type,
  ]);
  const CellRenderer = useCellResolver({ component });
  const feedUrl = getFeedUrl(feed, index);
  const isMissing = !Component;

  const pullToRefreshRiverItemProps = useMemo(
    () => (refreshing === undefined ? undefined : { refreshing, refreshCallback: () => onReloaded(id) }),
    [id, refreshing, onReloaded],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: logs only when the row mounts
  useEffect(() => {
    riverLogger.log({
      message: 'mounting component',
      data: { item: component, feedUrl, Component, CellRenderer },
      jsOnly: true,
    });
  }, []);

  useEffect(() => {
    if (!isMissing) return;
    const message = `Component ${component_type} is null - skipping rendering`;
    riverLogger.warning(message);
    onLoadFailed({ error: new Error(message), index });
  }, [isMissing, component_type, index, onLoadFailed]);

  return Component ? (
    <Component
      {...props}
      CellRenderer={CellRenderer}
      feedUrl={feedUrl}
      pullToRefreshRiverItemProps={pullToRefreshRiverItemProps}
    />
  ) : null;
}
