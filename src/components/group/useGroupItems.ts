import { useCallback, useMemo, useRef } from 'react';
import { useLayoutConfiguration } from '../../core/theme/useConfiguration';
import type { UIComponentRecord } from '../../core/types/configuration';
import { isTV } from '../../core/utils/platform';
import { isFull } from '../../screens/river/feed/limitEntries';
import type { FeedState, LoadFailure, UIComponentProps } from '../../screens/river/types';
import { useReportOnMount } from '../common/useReportOnMount';
import { getFeedSlices, getPagingIndex } from './feedSlices';
import type { GroupItemProps } from './GroupItem';
import { manifest } from './manifest';
import {
  generateRepeatableUIComponents,
  getBaseComponents,
  getEmptyGroup,
  isEmptyState,
  shouldShowEmptyGroup,
} from './repeat';

/** The group's frame, and its children, each with its share of the feed. */
export function useGroupItems({
  component,
  componentIndex,
  vettoPipesData,
  navigator,
  onLoadFinished,
  onLoadFailed,
  loadNextData,
  onStartSeen,
}: UIComponentProps) {
  const { styles, rules } = useLayoutConfiguration(component, manifest);
  const entriesCount = vettoPipesData.data?.entry?.length ?? 0;
  const showsEmptyState = entriesCount === 0 && rules.hide_component_if_data_is_empty;

  // biome-ignore lint/correctness/useExhaustiveDependencies: later pages add no children
  const filled = useMemo(() => generateRepeatableUIComponents(component, entriesCount), [component]);
  const slices = useMemo(() => getFeedSlices(filled, vettoPipesData), [filled, vettoPipesData]);
  const children = showsEmptyState ? getEmptyChildren(component) : filled;
  const pagingIndex = getPagingIndex(getBaseComponents(component));

  const failed = useRef(new Set<number | undefined>());
  const onChildFailed = useCallback(
    ({ error, index }: LoadFailure) => {
      failed.current.add(index);
      // the river knows the group by its place, not the child
      if (failed.current.size === children.length) onLoadFailed?.({ error, index: componentIndex });
    },
    [onLoadFailed, componentIndex, children.length],
  );
  // every child counts as loaded once it stands
  useReportOnMount(() => {
    if (children.length === 0 || failed.current.size < children.length) onLoadFinished();
  });

  const items = children.map(
    (child, index): GroupItemProps => ({
      component: child,
      componentIndex: index,
      groupId: component.id,
      navigator,
      vettoPipesData: feedOf(child, showsEmptyState ? vettoPipesData : slices[index]),
      // a television's header stays, whatever its own rule says
      groupHasData: isTV() ? undefined : entriesCount > 0,
      loadNextData: index === pagingIndex && takesMore(child, slices[index]) ? loadNextData : undefined,
      onStartSeen: index === pagingIndex ? onStartSeen : undefined,
      onLoadFailed: onChildFailed,
    }),
  );
  return { frame: frameOf(styles), items };
}

/** Televisions show nothing of an empty group. */
const getEmptyChildren = (group: UIComponentRecord) =>
  !isTV() && shouldShowEmptyGroup(group) ? getEmptyGroup(group) : [];

const takesMore = ({ rules }: UIComponentRecord, feed: FeedState = NO_FEED) =>
  !isFull(feed, rules?.item_limit);

/** The component for empty groups has nothing to show of the feed. */
const feedOf = <Feed>(child: UIComponentRecord, feed: Feed) =>
  isEmptyState(child) ? NO_FEED : (feed ?? NO_FEED);

const NO_FEED = {};

type GroupStyles = ReturnType<typeof useLayoutConfiguration<typeof manifest>>['styles'];

const frameOf = (styles: GroupStyles) => ({
  marginTop: styles.group_margin_top,
  marginBottom: styles.group_margin_bottom,
  paddingLeft: styles.group_padding_left,
  paddingRight: styles.group_padding_right,
  paddingTop: styles.group_padding_top,
  paddingBottom: styles.group_padding_bottom,
  backgroundColor: styles.group_background_color,
});
