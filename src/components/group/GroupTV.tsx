import { useCallback, useRef } from 'react';
import { View } from 'react-native';
import { FocusableGroup } from '../../core/focus/Focusable';
import { FocusableList, type ListItem } from '../../core/focus/FocusableList';
import type { FocusOptions } from '../../core/focus/focusNode';
import { traitsOf } from '../../core/plugins/componentTraits';
import { Animated } from '../../host/motion/animated';
import { FocusableRow } from '../../screens/river/television/FocusableRow';
import type { UIComponentProps } from '../../screens/river/types';
import { keyOfEntry } from '../common/keyOfEntry';
import { GroupItem, type GroupItemProps } from './GroupItem';
import { type MeasuredChild, offsetInGroup } from './offsetInGroup';
import { useFadeOutWhenBlurred } from './useFadeOutWhenBlurred';
import { useGroupItems } from './useGroupItems';

/** A group on televisions. The river scrolls to the child that has the focus. */
export function GroupTV(props: UIComponentProps) {
  const { component, scrollRiverByOffset } = props;
  const { frame, items, pagingIndex, onPagingChildSeen } = useGroupItems(props);
  const { opacity, focusProps } = useFadeOutWhenBlurred(component);
  const measured = useRef<MeasuredChild[]>([]);
  /** For each child: how far below its top the river has last stopped. */
  const offsets = useRef<number[]>([]);
  const focusedChild = useRef<number>(undefined);

  const scrollTo = useCallback(
    (child: GroupItemProps, offset: number) => {
      offsets.current[child.componentIndex] = offset;
      const { id, ui_components = [] } = component;
      // a repeated child stops at the same anchor point as its original
      const original = ui_components.findIndex((record) => record.id === child.component.id);
      scrollRiverByOffset?.(
        offsetInGroup(measured.current, child.componentIndex, offset),
        true,
        id,
        original,
      );
    },
    [component, scrollRiverByOffset],
  );
  const onChildFocus = ({ item, index }: ListItem<GroupItemProps>, { direction }: FocusOptions) => {
    if (direction) scrollTo(item, 0);
    // when a child has no entries left, the focus returns to another child without a key press
    else if (index !== (focusedChild.current ?? index)) scrollTo(item, offsets.current[index] ?? 0);
    focusedChild.current = index;
    onPagingChildSeen(index <= pagingIndex);
  };

  const drawChild = useCallback(
    ({ item }: ListItem<GroupItemProps>) => (
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          const isHeader = traitsOf(item.component).role === 'header';
          // a hidden row reports a width of 0
          if (layout.width) measured.current[item.componentIndex] = { height: layout.height, isHeader };
        }}
      >
        <ScrollingItem {...item} scrollTo={scrollTo} />
      </View>
    ),
    [scrollTo],
  );

  if (items.length === 0) return null;
  return (
    <FocusableGroup {...focusProps}>
      <Animated.View style={[frame, { opacity }]}>
        <FocusableList
          holdsElements
          data={items}
          keyOf={keyOfItem}
          onListElementFocus={onChildFocus}
          renderItem={drawChild}
        />
      </Animated.View>
    </FocusableGroup>
  );
}

const keyOfItem = ({ component }: GroupItemProps, index: number) => keyOfEntry(component, index);

type ScrollingItemProps = GroupItemProps & {
  readonly scrollTo: (child: GroupItemProps, offset: number) => void;
};

/** A child of the group. If it has several rows, the river scrolls to the row that has the focus. */
function ScrollingItem({ scrollTo, ...item }: ScrollingItemProps) {
  const latest = useRef(item);
  latest.current = item;
  const scrollRiverByOffset = useCallback((offset: number) => scrollTo(latest.current, offset), [scrollTo]);
  return (
    <FocusableRow>
      {(focus) => <GroupItem {...item} {...focus} inGroup scrollRiverByOffset={scrollRiverByOffset} />}
    </FocusableRow>
  );
}
