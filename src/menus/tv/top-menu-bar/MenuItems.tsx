/*
 * Draws the menu's row of items and keeps the focused one inside the bar. Layout events store the
 * width of the bar, the width of the row and the place of each item in refs. When the focus moves,
 * `follow` calculates from these how far the track has to slide. A press first sends the analytics
 * event and then opens the item.
 */
import { memo, useCallback, useRef } from 'react';
import { type LayoutRectangle, StyleSheet, View, type ViewStyle } from 'react-native';
import { keyOfEntry } from '../../../components/common/keyOfEntry';
import { useAnalytics } from '../../../core/analytics/AnalyticsContext';
import { FocusableList, type ListItem } from '../../../core/focus/FocusableList';
import type { NavItemRecord } from '../../../core/types/configuration';
import { useIsRTL } from '../../../core/utils/localization';
import { SlidingView, type SlidingViewHandle } from '../../../host/motion/SlidingView';
import type { BarStyles } from './barStyles';
import { MenuItem } from './MenuItem';
import { indexOfTarget } from './sections';
import { useOpenItem } from './useOpenItem';

interface Props {
  readonly items: readonly NavItemRecord[];
  readonly selected: string | undefined;
  readonly styles: BarStyles;
}

const SLIDE_DURATION = 300;

/** The items of the menu. If the row of items is too long for the bar, it slides with the focus. */
export const MenuItems = memo(function MenuItems({ items, selected, styles }: Props) {
  const { sendMenuClickEvent } = useAnalytics();
  const open = useOpenItem();
  const isRTL = useIsRTL();
  const track = useRef<SlidingViewHandle>(null);
  // Measurements are kept in refs because they only matter when the row slides, and storing them
  // must not draw the menu again.
  const places = useRef<LayoutRectangle[]>([]);
  const widths = useRef({ bar: 0, row: 0 });

  // A negative index, for a target that is not in the list, becomes 0, so the first item is used.
  const selectedIndex = Math.max(0, indexOfTarget(items, selected));

  // Slides just far enough to show the far end of the item, and never below 0. In a bar of 1000,
  // an item at x 900 with width 200 ends at 1100, so the row slides by 100; an item that ends at
  // 500 gives 0. From right to left the distance counts from the right edge: a row of 1500 and x
  // 400 also give 1100.
  const follow = ({ index }: { index: number }) => {
    const { x = 0, width = 0 } = places.current[index] ?? {};
    const { bar, row } = widths.current;
    const end = isRTL ? row - x : x + width;
    track.current?.slideTo(Math.max(0, end - bar));
  };
  // The function changes only with the selection or the styles. `places` is a ref and needs no
  // entry in the dependencies.
  const drawItem = useCallback(
    ({ item, index, isFocused }: ListItem<NavItemRecord> & { isFocused: boolean }) => (
      <View
        accessibilityRole="menuitem"
        aria-selected={isFocused}
        onLayout={({ nativeEvent }) => {
          places.current[index] = nativeEvent.layout;
        }}
      >
        <MenuItem item={item} selected={selected} styles={styles.menuLabel} focused={isFocused} />
      </View>
    ),
    [selected, styles],
  );

  const { menu_alignment, menu_items_gutter } = styles.bar;
  const row = { justifyContent: menu_alignment as ViewStyle['justifyContent'], gap: menu_items_gutter };
  return (
    <View
      style={layout.bar}
      accessibilityRole="menu"
      onLayout={({ nativeEvent }) => {
        // The width has to be stored before `follow` runs: with a width of 0, the row would slide
        // by the item's whole end. The call brings the selected item into view without waiting for
        // the focus to move.
        widths.current.bar = nativeEvent.layout.width;
        follow({ index: selectedIndex });
      }}
    >
      <SlidingView ref={track} horizontal isRTL={isRTL} duration={SLIDE_DURATION} style={layout.track}>
        <View
          style={[layout.row, row]}
          onLayout={({ nativeEvent }) => {
            // Only the calculation for right-to-left layouts reads this width.
            widths.current.row = nativeEvent.layout.width;
          }}
        >
          <FocusableList
            horizontal
            data={items}
            keyOf={keyOfEntry}
            withStateMemory={false}
            initialIndex={selectedIndex}
            renderItem={drawItem}
            onListElementFocus={follow}
            onListElementPress={({ item, index }) => {
              sendMenuClickEvent({ item, index });
              open(item);
            }}
          />
        </View>
      </SlidingView>
    </View>
  );
});

const layout = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  track: { flexGrow: 1, flexShrink: 0, flexDirection: 'row' },
  row: { flexGrow: 1, flexShrink: 0, flexDirection: 'row', alignItems: 'center' },
});
