import { noop } from 'es-toolkit';
import { isEmpty } from 'es-toolkit/compat';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useLayoutConfiguration } from '../../core/theme/useConfiguration';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { LoadFailure, UIComponentProps } from '../../screens/river/types';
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
  loadNextData = noop,
}: UIComponentProps) {
  const { styles, rules } = useLayoutConfiguration(component, manifest);
  const entriesCount = vettoPipesData.data?.entry?.length ?? 0;
  const showsEmptyState = entriesCount === 0 && rules.hide_component_if_data_is_empty;

  // biome-ignore lint/correctness/useExhaustiveDependencies: later pages add no children
  const filled = useMemo(() => generateRepeatableUIComponents(component, entriesCount), [component]);
  const slices = useMemo(() => getFeedSlices(filled, vettoPipesData), [filled, vettoPipesData]);
  const children = showsEmptyState ? getEmptyChildren(component) : filled;
  const pagingIndex = getPagingIndex(getBaseComponents(component));

  const onChildFinished = useFinishedReport(children, isEmpty(vettoPipesData.data), onLoadFinished);
  // the river knows the group by its place, not the child
  const onChildFailed = useCallback(
    ({ error }: LoadFailure) => onLoadFailed?.({ error, index: componentIndex }),
    [onLoadFailed, componentIndex],
  );

  if (children.length === 0) return null;
  return (
    <View style={getContainerStyle(styles)}>
      <FlatList
        data={children}
        keyExtractor={({ id }, index) => `${index}-${id}`}
        removeClippedSubviews
        renderItem={({ item, index }) => (
          <GroupItem
            component={item}
            componentIndex={index}
            groupId={component.id}
            navigator={navigator}
            vettoPipesData={feedOf(item, showsEmptyState ? vettoPipesData : slices[index])}
            groupHasData={entriesCount > 0}
            loadNextData={index === pagingIndex ? loadNextData : noop}
            onChildFinished={onChildFinished}
            onLoadFailed={onChildFailed}
          />
        )}
      />
    </View>
  );
}

const getEmptyChildren = (group: UIComponentRecord) =>
  shouldShowEmptyGroup(group) ? getEmptyGroup(group) : [];

/** The component for empty groups has nothing to show of the feed. */
const feedOf = <Feed,>({ component_type }: UIComponentRecord, feed: Feed) =>
  component_type === EMPTY_GROUP_COMPONENT ? NO_FEED : (feed ?? NO_FEED);

const NO_FEED = {};

/** Reports once every child has; gives what takes the report of one. */
function useFinishedReport(
  children: readonly UIComponentRecord[],
  hasNoFeed: boolean,
  onLoadFinished: () => void,
) {
  const [finished, setFinished] = useState<ReadonlySet<number>>(new Set());
  const isFinished = hasNoFeed || children.every((_, index) => finished.has(index));

  useEffect(() => {
    if (isFinished) onLoadFinished();
  }, [isFinished, onLoadFinished]);

  return useCallback(
    (index: number) => setFinished((known) => (known.has(index) ? known : new Set(known).add(index))),
    [],
  );
}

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
