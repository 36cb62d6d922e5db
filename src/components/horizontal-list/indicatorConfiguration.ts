/*
 * Declares the settings of the dots as manifest fields and reads them back into an
 * `IndicatorConfiguration`. Both directions build a key from the device, a fixed middle part and a
 * suffix, so phones and televisions can have separate settings under the same names.
 */
import { mapValues } from 'es-toolkit';
import { colour, number, select, toggle } from '../../core/manifest/fields';
import type { IndicatorConfiguration } from './indicator/Indicator';

type Device = 'mobile' | 'tv';

/** The manifest's fields for the dots. The default sizes are `scale` times the sizes on a phone. */
export function indicatorFields<const D extends Device>(
  device: D,
  { scale = 1, white = '255, 255, 255' } = {},
) {
  const dots = `${device}_horizontal_indicator` as const;
  // A scale of 2 makes dots of 16 by 16 with corners of 8 and a gutter of 10. Borders and side
  // margins stay at 0 at any scale.
  return [
    toggle(`${dots}_toggle`, 'Dots: shown', false),
    select(`${dots}_position`, 'Dots: position', 'below', { options: ['top', 'below'] }),
    number(`${dots}_height`, 'Dots: height', 8 * scale),
    number(`${dots}_width`, 'Dots: width', 8 * scale),
    colour(`${dots}_color_default`, 'Dots: colour', `rgba(${white}, 0.25)`),
    colour(`${dots}_color_active`, 'Dots: active colour', `rgba(${white}, 1.0)`),
    colour(`${dots}_border_color_default`, 'Dots: border colour', 'transparent'),
    colour(`${dots}_border_color_active`, 'Dots: active border colour', 'transparent'),
    number(`${dots}_border_thickness`, 'Dots: border', 0),
    number(`${dots}_corner_radius`, 'Dots: corners', 4 * scale),
    select(`${dots}_alignment`, 'Dots: alignment', 'center', { options: ['left', 'center', 'right'] }),
    number(`${dots}_horizontal_gutter`, 'Dots: gutter', 5 * scale),
    number(`${dots}_margin_top`, 'Dots: margin top', 15 * scale),
    number(`${dots}_margin_right`, 'Dots: margin right', 0),
    number(`${dots}_margin_bottom`, 'Dots: margin bottom', 15 * scale),
    number(`${dots}_margin_left`, 'Dots: margin left', 0),
  ] as const;
}

/**
 * Maps each property to the suffix of its field, so `backgroundColorActive` is read from
 * `mobile_horizontal_indicator_color_active` on a phone. The suffixes must match those in
 * `indicatorFields`: the types check that no property is left out, but the casts in the reader
 * hide a misspelt suffix, which would give undefined.
 */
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

/** Reads the settings of the dots from styles that have a value for each of them. */
export const indicatorConfiguration = (styles: object, device: Device): IndicatorConfiguration =>
  mapValues(
    KEYS,
    (key) => styles[`${device}_horizontal_indicator_${key}` as keyof typeof styles],
  ) as unknown as IndicatorConfiguration;
