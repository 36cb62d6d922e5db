import { useCallback, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useLayoutConfiguration } from '../../core/theme/useConfiguration';
import type { UIComponentRecord } from '../../core/types/configuration';
import { isFull } from '../../screens/river/limitEntries';
import type { FeedState, LoadFailure, UIComponentProps } from '../../screens/river/types';
import { keyOfEntry } from '../common/keyOfEntry';
import { useReportOnMount } from '../common/useReportOnMount';
import { getFeedSlices, getPagingIndex } from './feedSlices';
import { GroupItem } from './GroupItem';
import { manifest } from './manifest';
import {
  EMPTY_GROUP_COMPONENT,
  generateRepeatableUIComponents,
  getBaseComponents,
  getEmptyGroup,
  shouldShowEmptyGroup,
} from './repeat';

/** Shows its children one below the other, each with its share of the group's one feed. */
export function Group({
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

  if (children.length === 0) return null;
  return (
    <View style={getContainerStyle(styles)}>
      {children.map((child, index) => (
        <GroupItem
          key={keyOfEntry(child, index)}
          component={child}
          componentIndex={index}
          groupId={component.id}
          navigator={navigator}
          vettoPipesData={feedOf(child, showsEmptyState ? vettoPipesData : slices[index])}
          groupHasData={entriesCount > 0}
          loadNextData={index === pagingIndex && takesMore(child, slices[index]) ? loadNextData : undefined}
          onStartSeen={index === pagingIndex ? onStartSeen : undefined}
          onLoadFailed={onChildFailed}
        />
      ))}
    </View>
  );
}

const getEmptyChildren = (group: UIComponentRecord) =>
  shouldShowEmptyGroup(group) ? getEmptyGroup(group) : [];

const takesMore = ({ rules }: UIComponentRecord, feed: FeedState = NO_FEED) =>
  !isFull(feed, rules?.item_limit);

/** The component for empty groups has nothing to show of the feed. */
const feedOf = <Feed,>({ component_type }: UIComponentRecord, feed: Feed) =>
  component_type === EMPTY_GROUP_COMPONENT ? NO_FEED : (feed ?? NO_FEED);

const NO_FEED = {};

type GroupStyles = ReturnType<typeof useLayoutConfiguration<typeof manifest>>['styles'];

const getContainerStyle = (styles: GroupStyles) => ({
  marginTop: styles.group_margin_top,
  marginBottom: styles.group_margin_bottom,
  paddingLeft: styles.group_padding_left,
  paddingRight: styles.group_padding_right,
  paddingTop: styles.group_padding_top,
  paddingBottom: styles.group_padding_bottom,
  backgroundColor: styles.group_background_color,
});
