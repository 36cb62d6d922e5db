import { memo, useCallback } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnalytics } from '../../../core/analytics/AnalyticsContext';
import { FocusableList, type ListItem } from '../../../core/focus/FocusableList';
import type { NavItemRecord } from '../../../core/types/configuration';
import type { BarStyles } from './barStyles';
import { MenuItem } from './MenuItem';
import { indexOfTarget } from './sections';
import { useOpenItem } from './useOpenItem';

interface Props {
  readonly items: readonly NavItemRecord[];
  readonly selected: string | undefined;
  readonly styles: BarStyles;
}

export const MenuItems = memo(function MenuItems({ items, selected, styles }: Props) {
  const { sendMenuClickEvent } = useAnalytics();
  const open = useOpenItem();
  const drawItem = useCallback(
    ({ item, isFocused }: ListItem<NavItemRecord> & { isFocused: boolean }) => (
      <View accessibilityRole="menuitem" aria-selected={isFocused}>
        <MenuItem item={item} selected={selected} styles={styles.menuLabel} focused={isFocused} />
      </View>
    ),
    [selected, styles],
  );

  const { menu_alignment, menu_items_gutter } = styles.bar;
  const row = { justifyContent: menu_alignment as ViewStyle['justifyContent'], gap: menu_items_gutter };
  return (
    <View style={[layout.row, row]} accessibilityRole="menu">
      <FocusableList
        horizontal
        data={items}
        keyOf={({ id }) => id}
        withStateMemory={false}
        initialIndex={Math.max(0, indexOfTarget(items, selected))}
        renderItem={drawItem}
        onListElementPress={({ item, index }) => {
          sendMenuClickEvent({ item, index });
          open(item);
        }}
      />
    </View>
  );
});

const layout = StyleSheet.create({ row: { flex: 1, flexDirection: 'row', alignItems: 'center' } });
