/**
 * Lists the type names of manifest fields, with fonts split by platform.
 */
export const MANIFEST_FIELD_TYPES = {
  number_input: 'number_input',
  text_input: 'text_input',
  color_picker: 'color_picker',
  select: 'select',
  font_selector: { ios: 'ios_font_selector', android: 'android_font_selector' },
} as const;
