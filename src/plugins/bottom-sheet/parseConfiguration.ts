/*
 * Turns the raw configuration of the bottom sheet plugin into a typed settings object. The field
 * list is taken from the manifest once, when the module loads, and each call combines it with the
 * given configuration.
 */
import { runningManifestPlatform } from '../../core/plugins/publishedFor';
import { populateConfigurationValues } from '../../core/theme/configurationValues';
import type { Section } from '../../core/types/configuration';
import { createManifest } from './manifest';

export type Heading = 'title' | 'summary';
type TextElement = Heading | 'item_label';
export type SpacedElement = TextElement | 'close' | 'item' | 'item_icon';
type Side = 'top' | 'right' | 'bottom' | 'left';

/**
 * Adds the common prefix to each key: Values<'item_corner_radius', number> has the key
 * modal_bottom_sheet_item_corner_radius.
 */
type Values<Key extends string, Value> = { readonly [K in Key as `modal_bottom_sheet_${K}`]: Value };

/**
 * The cast in parseConfiguration merely asserts this shape, so keys and value types must be kept
 * in step with the manifest's fields by hand. Only the two close assets may be undefined.
 */
export type SheetConfiguration = Values<
  | `${SpacedElement}_margin_${Side}`
  | `item_padding_${Side}`
  | `padding_${'top' | 'bottom'}`
  | `${'close' | 'item_icon'}_${'width' | 'height'}`
  | `${TextElement}_${'font_size' | 'line_height' | 'ios_letter_spacing' | 'android_letter_spacing'}`
  | `${Heading}_number_of_lines`
  | 'item_corner_radius',
  number
> &
  Values<
    | 'actions'
    | 'item_icon_flavour'
    | `item_${'' | 'focus_'}background_color`
    | `${TextElement}_${'font_color' | 'transform' | `family_${'ios' | 'android'}_font_selector`}`
    | 'item_label_focus_font_color'
    | `${Heading}_data_key`,
    string
  > &
  Values<`${Heading | 'close'}_switch`, boolean> &
  Values<`close_${'' | 'focus_'}asset`, string | undefined>;

const { custom_configuration_fields } = createManifest({
  version: '6.0.0',
  platform: runningManifestPlatform(),
});

export const parseConfiguration = (configuration: unknown): SheetConfiguration =>
  populateConfigurationValues(
    custom_configuration_fields,
    configuration as Section | null | undefined,
  ) as SheetConfiguration;
