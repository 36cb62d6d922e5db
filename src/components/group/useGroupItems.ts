import { noop } from 'es-toolkit';
import { useCallback, useMemo, useRef } from 'react';
import { traitsOf } from '../../core/plugins/componentTraits';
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
import { useFurtherPages } from './useFurtherPages';

/** Returns the style of the group's frame, and the props of its children with their parts of the feed. */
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

  // further pages of the feed add no children
  const firstPage = vettoPipesData.data?.loadedPages?.[0];
  const firstCount = Math.min(entriesCount, firstPage?.entry?.length ?? entriesCount);
  const filled = useMemo(
    () => generateRepeatableUIComponents(component, firstCount),
    [component, firstCount],
  );
  const slices = useMemo(() => getFeedSlices(filled, vettoPipesData), [filled, vettoPipesData]);
  const children = showsEmptyState ? getEmptyChildren(component) : filled;

  const pagingIndex = getPagingIndex(getBaseComponents(component));
  const hasRoom = filled.map((child, index) => takesMore(child, slices[index]));
  const { loadNext, onPagingChildSeen, onFirstEntrySeen } = useFurtherPages({
    hasFurtherPages: entriesCount > firstCount,
    isPagingChildFull: !hasRoom[pagingIndex],
    loadNextData: hasRoom.includes(true) ? loadNextData : noop,
    onStartSeen,
  });

  const failed = useRef(new Set<number | undefined>());
  const onChildFailed = useCallback(
    ({ error, index }: LoadFailure) => {
      failed.current.add(index);
      // the river knows the index of the group, but not that of the child
      if (failed.current.size === children.length) onLoadFailed?.({ error, index: componentIndex });
    },
    [onLoadFailed, componentIndex, children.length],
  );
  // the group counts as loaded as soon as its children are rendered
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
      // on televisions a header stays visible, even if its rules hide it in an empty group
      groupHasData: isTV() ? undefined : entriesCount > 0,
      loadNextData: index === pagingIndex ? loadNext : noop,
      onStartSeen: index === pagingIndex ? onFirstEntrySeen : undefined,
      onLoadFailed: onChildFailed,
    }),
  );
  return { frame: frameOf(styles), items, pagingIndex, onPagingChildSeen };
}

/** Returns the children of an empty group. On televisions an empty group shows nothing. */
const getEmptyChildren = (group: UIComponentRecord) =>
  !isTV() && shouldShowEmptyGroup(group) ? getEmptyGroup(group) : [];

/** Returns true if the child can show entries of further pages. */
const takesMore = (child: UIComponentRecord, feed: FeedState = NO_FEED) =>
  traitsOf(child).role !== 'header' && !isFull(feed, child.rules?.item_limit);

/** The component with the message for empty groups does not use the feed. */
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
