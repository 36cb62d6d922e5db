/*
 * Draws one track of the language menu as a radio item. Focus and selection are independent: focus
 * changes the box, while selection changes the text style and adds the checkmark, so a row can
 * show both at once.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '../../../../host/views/Picture';
import { icons } from '../look/icons';
import type { ControlStyles } from '../look/parsedStyles';

interface ListItemProps {
  readonly title: string | undefined;
  readonly isSelected: boolean;
  readonly isFocused: boolean;
  readonly styles: ControlStyles;
}

export const ListItem = ({ title, isSelected, isFocused, styles: look }: ListItemProps) => (
  <View
    accessibilityRole="radio"
    aria-checked={isSelected}
    aria-selected={isFocused}
    style={[styles.item, isFocused ? look.listItemActive : look.listItem]}
  >
    <Text
      numberOfLines={1}
      style={[styles.title, isSelected ? look.listItemTextSelected : look.listItemText]}
    >
      {title}
    </Text>
    {isSelected ? <Picture uri={icons.checkmark} fadeDuration={0} style={styles.mark} /> : null}
  </View>
);

/**
 * Height and margins add up to the 90 that LanguageList uses for scrolling. The title may shrink,
 * which leaves room for the checkmark.
 */
const styles = StyleSheet.create({
  item: {
    height: 70,
    marginVertical: 10,
    paddingHorizontal: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { flexShrink: 1 },
  mark: { width: 60, height: 60 },
});
