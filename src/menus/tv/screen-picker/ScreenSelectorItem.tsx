/*
 * Draws one name of the picker's column. Focus and selection together choose one of four prepared
 * styles for its box, text and underline.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { textTransform } from '../../../cells/engine/cellUtils';
import type { PipesEntry } from '../../../core/types/feed';
import { Label } from '../../../host/views/Label';
import type { ScreenPickerStyles } from './pickerStyles';

interface Props {
  readonly id: string;
  readonly item: PipesEntry;
  readonly focused: boolean;
  readonly selected: boolean;
  readonly styles: ScreenPickerStyles;
}

/**
 * When the focus moves, names whose props stay the same are not drawn again.
 */
export const ScreenSelectorItem = memo(({ id, item, focused, selected, styles }: Props) => {
  const look = styles.items[getStyleKey(focused, selected)];
  // A missing title becomes an empty label. String alone would print the word undefined.
  return (
    <View testID={id} aria-selected={focused} style={[layout.item, look.item]}>
      <View style={look.textContainer}>
        <Label numberOfLines={styles.numberOfLines} style={look.text}>
          {textTransform(styles.textTransform, String(item.title ?? ''))}
        </Label>
        <View style={look.underline} />
      </View>
    </View>
  );
});

/**
 * Selection is tested first, so the picked name gets selectedFocused under focus and selected when
 * the focus leaves it.
 */
function getStyleKey(focused: boolean, selected: boolean): keyof ScreenPickerStyles['items'] {
  if (selected) return focused ? 'selectedFocused' : 'selected';
  return focused ? 'focused' : 'default';
}

const layout = StyleSheet.create({ item: { alignItems: 'flex-start' } });
