import { platformSelect } from '../../core/utils/platform';

/** Keys of the app styles. `style_namespace` is the section for the running platform. */
export const styleKeys = {
  loading_spinner_color: 'loading_spinner_color',
  loading_error_label: 'loading_error_label',
  background_color: 'background_color',
  player_overlay_color: 'player_overlay_color',
  main_text: 'main_text',
  active: 'active',
  focused_text_color: 'focused_text_color',
  background: 'background',
  header_text_color: 'header_text_color',
  style_namespace: platformSelect({
    samsung_tv: 'tv',
    lg_tv: 'tv',
    web: 'tv',
    tvos: 'apple_tv',
    ios: 'iphone',
    android_tv: 'android_tv',
    default: 'smartphone',
  }),
} as const;
