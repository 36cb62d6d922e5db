import type { RowConfig } from './getConfig';
import type { IndicatorConfiguration } from './indicator/Indicator';

export const indicatorConfiguration = (config: RowConfig): IndicatorConfiguration => ({
  toggled: config.mobile_horizontal_indicator_toggle,
  position: config.mobile_horizontal_indicator_position,
  height: config.mobile_horizontal_indicator_height,
  width: config.mobile_horizontal_indicator_width,
  backgroundColorDefault: config.mobile_horizontal_indicator_color_default,
  backgroundColorActive: config.mobile_horizontal_indicator_color_active,
  borderColorDefault: config.mobile_horizontal_indicator_border_color_default,
  borderColorActive: config.mobile_horizontal_indicator_border_color_active,
  borderWidth: config.mobile_horizontal_indicator_border_thickness,
  borderRadius: config.mobile_horizontal_indicator_corner_radius,
  alignment: config.mobile_horizontal_indicator_alignment,
  gutterWidth: config.mobile_horizontal_indicator_horizontal_gutter,
  marginTop: config.mobile_horizontal_indicator_margin_top,
  marginRight: config.mobile_horizontal_indicator_margin_right,
  marginBottom: config.mobile_horizontal_indicator_margin_bottom,
  marginLeft: config.mobile_horizontal_indicator_margin_left,
});
