/*
 * Declares the settings of the web page component. Margins and paddings have no initial value,
 * which lets the component fall back to the theme. The ratio has none either, so the height of 100
 * applies until a ratio is set. The `url` rule is used when the feed's first entry isn't a link.
 */
import { colour, number, select, text, toggle } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import { clearCacheOnReload, mobileHeader } from '../common/manifestFields';

/**
 * `satisfies` checks the shape while `as const` keeps the literal types, which a plain `Manifest`
 * annotation would widen.
 */
export const manifest = {
  ...mobileHeader,
  identifier: 'webview_component',
  name: 'Webview Component',
  general: { fields: [] },
  styles: {
    fields: [
      number('webview_aspect_ratio', 'Height to width'),
      number('webview_height', 'Height', 100),
      number('webview_margin_top', 'Margin top'),
      number('webview_margin_bottom', 'Margin bottom'),
      number('webview_padding_left', 'Padding left'),
      number('webview_padding_right', 'Padding right'),
      number('webview_padding_top', 'Padding top'),
      number('webview_padding_bottom', 'Padding bottom'),
      colour('webview_background_color', 'Background color', 'rgba(0,0,0,0)'),
    ],
  },
  rules: {
    fields: [
      text('url', 'Url'),
      toggle('custom_headers', 'Custom headers', false),
      toggle('shared_cookies', 'Shared cookies', false),
      toggle('allow_scrolling_x', 'Scroll sideways', false),
      toggle('allow_scrolling_y', 'Scroll up and down', false),
      clearCacheOnReload,
    ],
  },
  data: {
    fields: [text('source', 'Source'), select('type', 'Type', undefined, { options: ['WEB_URL'] })],
  },
} as const satisfies Manifest;
