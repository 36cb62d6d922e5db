/*
 * Draws one tab as a pressable area around a coloured cell with a title. The outer style sets how
 * the tab shares the bar's width, the inner one how the cell looks, and the selected state
 * switches the background, the lettering and the underline. The component keeps no state: the
 * parent says whether it is selected and handles the press.
 */
import { StyleSheet, Text, View } from 'react-native';
import { activeStyle } from '../../../core/focus/activeStyle';
import { PressArea } from '../../../core/focus/PressArea';
import { useConfiguration } from './ConfigurationContext';
import { transformText } from './transformText';

interface Props {
  readonly title?: string;
  readonly selected: boolean;
  readonly onPress: () => void;
}

export function TabItem({ title = '', selected, onPress }: Props) {
  const configuration = useConfiguration();
  const { display_mode, labels } = configuration;
  const label = labels[selected ? 'active' : 'default'];
  // In `fractional` mode a basis of 0 makes all the width free space, so equal growth gives equal
  // tabs: three tabs in a bar of 900 get 300 each, whatever their titles. In `fixed` mode the
  // configured width is the starting point, and otherwise the title's own width is.
  const outer = {
    flexGrow: 1,
    ...(display_mode === 'fixed' && { width: configuration.display_mode_tab_width }),
    ...(display_mode === 'fractional' && { flexBasis: 0 }),
    paddingTop: configuration.tab_bar_padding_top,
    paddingBottom: configuration.tab_bar_padding_bottom,
  };
  const inner = {
    backgroundColor: selected
      ? configuration.tab_cell_background_color_active
      : configuration.tab_cell_background_color_default,
    paddingTop: configuration.tab_cell_padding_top,
    paddingRight: configuration.tab_cell_padding_right,
    paddingBottom: configuration.tab_cell_padding_bottom,
    paddingLeft: configuration.tab_cell_padding_left,
  };
  const letters = {
    color: label.font_color,
    fontFamily: label.font_family,
    fontSize: label.font_size,
    lineHeight: label.line_height,
    letterSpacing: label.letter_spacing,
    // a configured font already has its weight
    ...(!labels.active.font_family && { fontWeight: 'bold' as const }),
  };

  // `activeStyle` comes last in the list, so it wins over the configured cell style while the area
  // is active.
  return (
    <PressArea style={() => outer} onPress={onPress}>
      {(isActive) => (
        <View style={[layout.cell, inner, isActive && activeStyle]}>
          <Text numberOfLines={1} style={letters}>
            {transformText(title, configuration.text_label_text_transform)}
          </Text>
          {selected ? (
            <View
              testID="underline"
              style={[
                layout.underline,
                {
                  height: configuration.tab_cell_indicator_height,
                  backgroundColor: configuration.tab_cell_indicator_color,
                },
              ]}
            />
          ) : null}
        </View>
      )}
    </PressArea>
  );
}

/**
 * The underline is positioned absolutely, so it takes no room and the title stays in place when a
 * tab becomes selected.
 */
const layout = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center' },
  underline: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
