import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import type { ManifestItems } from '../../../core/manifest/types';

/** The app reads the Android fields on iOS, too. The iOS fields have no effect. */
export const mobileFields = [
  { key: 'force_nav_bar_hidden', type: 'hidden', initial_value: true },
  fieldsGroup('iOS Navigation Bar', '', [
    { key: 'navbar_ios_background_color', type: 'color_picker_rgba', initial_value: '#1F263A' },
    { key: 'status_ios_background_color', type: 'color_picker_rgba', initial_value: '#1F263A' },
    { key: 'padding_top', type: 'number_input', initial_value: '8' },
    { key: 'padding_bottom', type: 'number_input', initial_value: '8' },
    { key: 'padding_left', type: 'number_input', initial_value: '16' },
    { key: 'padding_right', type: 'number_input', initial_value: '16' },
  ]),
  fieldsGroup('Android Navigation Bar', '', [
    { key: 'navbar_android_background_color', type: 'color_picker_rgba', initial_value: '#1F263A' },
    { key: 'status_android_background_color', type: 'color_picker_rgba', initial_value: '#1F263A' },
    { key: 'back_android_icon_asset', type: 'uploader' },
  ]),
  fieldsGroup('iOS Search', '', [
    { key: 'active_search_ios_text_color', type: 'color_picker_rgba', initial_value: '#FFFFFF' },
    { key: 'cancel_ios_text_color', type: 'color_picker_rgba', initial_value: '#04CF99' },
    { key: 'search_ios_icon_asset', type: 'uploader' },
    { key: 'clear_ios_icon_asset', type: 'uploader' },
    { key: 'search_hint_ios_text', type: 'text_input', initial_value: 'Search' },
    { key: 'search_hint_ios_text_color', type: 'color_picker_rgba', initial_value: '#FFFFFF7F' },
    { key: 'search_text_selection_ios_color', type: 'color_picker_rgba', initial_value: '#04CF99' },
    { key: 'search_ios_font_family', type: 'ios_font_selector' },
    { key: 'search_ios_font_size', type: 'number_input', initial_value: '17' },
    { key: 'search_text_background_ios_color', type: 'color_picker_rgba', initial_value: '#8F929C1A' },
    { key: 'cancel_button_ios_text', type: 'text_input', initial_value: 'Cancel' },
    { key: 'cancel_ios_font_family', type: 'ios_font_selector' },
    { key: 'cancel_ios_font_size', type: 'number_input', initial_value: '17' },
  ]),
  fieldsGroup('Android Search', '', [
    { key: 'active_search_android_text_color', type: 'color_picker_rgba', initial_value: '#FFFFFFFF' },
    { key: 'search_hint_android_text_color', type: 'color_picker_rgba', initial_value: '#FFFFFF7F' },
    { key: 'search_hint_android_text', type: 'text_input', initial_value: 'Search' },
    { key: 'clear_android_icon_asset', type: 'uploader' },
    { key: 'search_text_selection_android_color', type: 'color_picker_rgba', initial_value: '#04CF99' },
    { key: 'search_android_font_family', type: 'android_font_selector' },
    { key: 'search_android_font_size', type: 'number_input', initial_value: '18' },
  ]),
] as const satisfies ManifestItems;
