/*
 * Draws a row of entries for one side of the menu. Pictures are drawn directly and can't be
 * pressed, while other items are wrapped in a press area, which passes its focus on to the button
 * so that the icon can change. A press opens the item.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyOfEntry } from '../../../components/common/keyOfEntry';
import { FocusableList } from '../../../core/focus/FocusableList';
import { PressArea } from '../../../core/focus/PressArea';
import type { NavItemRecord } from '../../../core/types/configuration';
import { NavBarIcon, NavBarItem } from './NavBarItem';
import { isImageItem } from './sections';
import { useOpenItem } from './useOpenItem';

interface Props {
  /**
   * `memo` compares this array by identity. As long as the sections in `TopMenuBarTV` stay
   * memoized, the same array arrives and drawing can be skipped.
   */
  readonly items: readonly NavItemRecord[];
  readonly selected: string | undefined;
}

/** The buttons and pictures on one side of the menu. */
export const NavBarItems = memo(function NavBarItems({ items, selected }: Props) {
  const open = useOpenItem();
  return (
    <View style={layout.row}>
      <FocusableList
        horizontal
        holdsElements
        data={items}
        keyOf={keyOfEntry}
        withStateMemory={false}
        renderItem={({ item }) =>
          isImageItem(item) ? (
            <NavBarIcon navItem={item} />
          ) : (
            <PressArea testID={item.id} accessibilityLabel={item.title} onPress={() => open(item)}>
              {(focused) => <NavBarItem navItem={item} selected={selected} focused={focused} />}
            </PressArea>
          )
        }
      />
    </View>
  );
});

const layout = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
