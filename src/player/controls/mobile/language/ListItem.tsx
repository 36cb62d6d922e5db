/*
 * Draws one track as a radio row, tinted and ticked when selected. A press only reports the track,
 * and the look changes when the parent passes a new `isSelected`.
 */
import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import type { PlayerTrack } from '../../../core/types';
import { Icon } from '../buttons/Icon';
import { textStyle } from '../textStyle';
import type { ReadValue, SelectLanguage } from '../types';

interface ListItemProps {
  readonly language: PlayerTrack;
  readonly isSelected: boolean;
  readonly setLanguage: SelectLanguage;
  readonly value: ReadValue;
}

export function ListItem({ language, isSelected, setLanguage, value }: ListItemProps) {
  // The prop is a whole track; its own `language` field is renamed to `locale`, the key that
  // `setLanguage` expects.
  const { language: locale, title, type } = language;
  // Only the font family is configurable here; colour and weight are fixed below, so that
  // unselected titles can be dimmed.
  const { fontFamily } = textStyle(value, 'subtitle');
  return (
    <TouchableHighlight
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      underlayColor={SELECTED}
      onPress={() => setLanguage({ locale, type, title })}
      style={[styles.item, isSelected && styles.selected]}
    >
      <View style={styles.row}>
        <Text numberOfLines={1} style={[styles.title, { fontFamily }, isSelected && styles.selectedTitle]}>
          {title}
        </Text>
        {isSelected ? <Icon name="checkmark" value={value} style={styles.mark} /> : null}
      </View>
    </TouchableHighlight>
  );
}

/**
 * The tint of a pressed row is also that of the selected row, so a press already looks like the
 * selection.
 */
const SELECTED = 'rgba(255, 255, 255, 0.1)';

/**
 * The title may shrink and has one line, so a long one is cut short instead of pushing the tick
 * out of the row.
 */
const styles = StyleSheet.create({
  item: { height: 50, borderRadius: 4 },
  selected: { backgroundColor: SELECTED },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 20,
    paddingRight: 5,
  },
  title: {
    flexShrink: 1,
    fontWeight: '500',
    letterSpacing: -0.4,
    paddingVertical: 16,
    color: 'rgba(255, 255, 255, 0.65)',
  },
  selectedTitle: { color: 'rgba(255, 255, 255, 1)' },
  mark: { width: 40, height: 40 },
});
