/*
 * Draws an action's label on a single line, with the text transform and colours from the
 * configuration.
 */
import { StyleSheet, Text, View } from 'react-native';
import { textTransform } from '../../cells/engine/cellUtils';
import { getItemLabelProps } from './elementProps';
import type { SheetProps } from './types';

interface Props extends Pick<SheetProps, 'configuration' | 'width'> {
  readonly label: string;
  readonly isActive: boolean;
}

export function ItemLabel({ label, isActive, configuration, width }: Props) {
  // The style holds a maximum width that leaves room for the icon, so a long label is cut off
  // instead of widening the row.
  const { color, focusedColor, transform, letters, style } = getItemLabelProps(configuration, width);
  return (
    <View style={[layout.label, style]}>
      <Text numberOfLines={1} style={[letters, { color: isActive ? focusedColor : color }]}>
        {textTransform(transform, label)}
      </Text>
    </View>
  );
}

const layout = StyleSheet.create({ label: { justifyContent: 'center' } });
