import type { Manifest } from '../../core/manifest/types';
import { clearCacheOnReload, mobileHeader } from '../common/manifestFields';

export const manifest = {
  ...mobileHeader,
  identifier: 'webview_component',
  name: 'Webview Component',
  general: { fields: [] },
  styles: {
    fields: [
      { key: 'webview_aspect_ratio', type: 'number_input', label: 'Height to width' },
      { key: 'webview_height', type: 'number_input', label: 'Height', initial_value: 100 },
      { key: 'webview_margin_top', type: 'number_input', label: 'Margin top' },
      { key: 'webview_margin_bottom', type: 'number_input', label: 'Margin bottom' },
      { key: 'webview_padding_left', type: 'number_input', label: 'Padding left' },
      { key: 'webview_padding_right', type: 'number_input', label: 'Padding right' },
      { key: 'webview_padding_top', type: 'number_input', label: 'Padding top' },
      { key: 'webview_padding_bottom', type: 'number_input', label: 'Padding bottom' },
      {
        key: 'webview_background_color',
        type: 'color_picker_rgba',
        label: 'Background color',
        initial_value: 'rgba(0,0,0,0)',
      },
    ],
  },
  rules: {
    fields: [
      { key: 'url', type: 'text_input', label: 'Url' },
      { key: 'custom_headers', type: 'switch', label: 'Custom headers', initial_value: false },
      { key: 'shared_cookies', type: 'switch', label: 'Shared cookies', initial_value: false },
      { key: 'allow_scrolling_x', type: 'switch', label: 'Scroll sideways', initial_value: false },
      { key: 'allow_scrolling_y', type: 'switch', label: 'Scroll up and down', initial_value: false },
      clearCacheOnReload,
    ],
  },
  data: {
    fields: [
      { key: 'source', type: 'text_input', label: 'Source' },
      { key: 'type', type: 'select', label: 'Type', options: ['WEB_URL'] },
    ],
  },
} as const satisfies Manifest;
