/*
 * Draws the sheet's button, styling both the box and its title from the settings under
 * `modalButton`.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { boxStyle, lettersStyle } from '../elementStyles';
import type { CastConfiguration } from '../manifest';

interface CastSheetButtonProps {
  readonly configuration: CastConfiguration;
  /**
   * Undefined when the configuration lacks the text; the button is then drawn without words.
   */
  readonly title?: string;
  readonly onPress: () => void;
}

export const CastSheetButton = ({
  configuration: { configurationFields: settings },
  title,
  onPress,
}: CastSheetButtonProps) => (
  <TouchableOpacity style={boxStyle(settings, 'modalButton')} onPress={onPress}>
    <Text numberOfLines={1} style={[layout.title, lettersStyle(settings, 'modalButton')]}>
      {title}
    </Text>
  </TouchableOpacity>
);

/**
 * Comes first in the style list, so a configured value for the same property wins.
 */
const layout = StyleSheet.create({ title: { fontWeight: '700', textAlign: 'center' } });
