/*
 * Draws the heading that takes the place of the menu on a secondary level. Each label first looks
 * in the screen's data under its configured key, and falls back to the screen's title or summary
 * if it finds no text there.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { Navigator, ScreenData } from '../../../core/navigation/types';
import { getAt } from '../../../core/utils/getAt';
import type { BarStyles } from './barStyles';
import { MenuLabel } from './MenuLabel';

type Props = Pick<Navigator, 'screenTitle' | 'screenSummary' | 'screenData'> & { readonly styles: BarStyles };

/** The title and summary of the current screen, shown instead of the menu. */
export function ScreenNavHeader({ screenTitle, screenSummary, screenData, styles }: Props) {
  const { bar, topLabel, bottomLabel } = styles;
  // Without any text the lower label is left out, so its margins take no space.
  const bottomText = textAt(screenData, bottomLabel) || screenSummary;
  return (
    <View
      style={[
        layout.header,
        {
          alignItems: bar.screen_info_alignment as ViewStyle['alignItems'],
          marginTop: bar.secondary_level_margin_top as number,
          marginBottom: bar.secondary_level_margin_bottom as number,
          marginLeft: bar.secondary_level_margin_left as number,
          marginRight: bar.secondary_level_margin_right as number,
        },
      ]}
    >
      <MenuLabel styles={topLabel} title={textAt(screenData, topLabel) || screenTitle} />
      {bottomText ? <MenuLabel styles={bottomLabel} title={bottomText} /> : null}
    </View>
  );
}

/** Reads the text of a label from the screen's data. */
function textAt(data: ScreenData | undefined, { data_key, custom_data_key }: BarStyles['topLabel']): string {
  // With the data key 'custom', the path comes from the second setting, such as
  // 'extensions.genre'. Otherwise the data key is itself the path.
  const value = getAt(data, String(data_key === 'custom' ? custom_data_key : data_key));
  // Objects, lists and missing values become an empty text, which lets the caller use its
  // fallback. The number 0 becomes '0' and is shown.
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

const layout = StyleSheet.create({ header: { flex: 1, justifyContent: 'center' } });
