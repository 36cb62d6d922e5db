import { mapValues } from 'es-toolkit';
import type { IndicatorConfiguration } from './indicator/Indicator';

const KEYS = {
  toggled: 'toggle',
  position: 'position',
  height: 'height',
  width: 'width',
  backgroundColorDefault: 'color_default',
  backgroundColorActive: 'color_active',
  borderColorDefault: 'border_color_default',
  borderColorActive: 'border_color_active',
  borderWidth: 'border_thickness',
  borderRadius: 'corner_radius',
  alignment: 'alignment',
  gutterWidth: 'horizontal_gutter',
  marginTop: 'margin_top',
  marginRight: 'margin_right',
  marginBottom: 'margin_bottom',
  marginLeft: 'margin_left',
} as const satisfies Record<keyof IndicatorConfiguration, string>;

/** The dots' settings, from styles that hold one for each. */
export const indicatorConfiguration = (styles: object, device: 'mobile' | 'tv'): IndicatorConfiguration =>
  mapValues(
    KEYS,
    (key) => styles[`${device}_horizontal_indicator_${key}` as keyof typeof styles],
  ) as unknown as IndicatorConfiguration;
