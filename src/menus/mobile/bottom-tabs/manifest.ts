/*
 * Declares the settings that the bottom tabs offer and the manifest that describes the plugin. The
 * fields form two lists, one for the bar and one for the tabs, and both lists are used twice:
 * joined into styleFields, from which the settings type is derived, and separately as the two
 * groups under the manifest's styles. A field added to either list therefore reaches the type and
 * the manifest together.
 */
import {
  androidFont,
  colour,
  iosFont,
  number,
  offeredWhile,
  select,
  text,
  toggle,
} from '../../../core/manifest/fields';
import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import type { Manifest, Settings } from '../../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../../core/plugins/publishedFor';

/**
 * Fills both dependency_version and manifest_version, so the two change together.
 */
const VERSION = '6.0.1-rc.4';

/**
 * `as const` makes the list a readonly tuple, so a field keeps its own type and position when the
 * list is spread into styleFields.
 */
const barFields = [
  colour('bar_background_color', 'Background color', 'rgba(13,17,29,1)'),
  number('bar_elevation', 'Android elevation', 0),
  number('bar_shadow_opacity', 'iOS shadow opacity', 0),
  number('bar_shadow_offset_width', 'iOS shadow offset width', 0),
  number('bar_shadow_offset_height', 'iOS shadow offset height', 0),
  number('bar_shadow_radius', 'iOS shadow radius', 0),
  colour('bar_shadow_color', 'iOS shadow color', 'rgba(0, 0, 0, 0)'),
  number('top_border_width', 'Top border thickness', 0),
  colour('top_border_color', 'Top border color', 'rgba(0,0,0,0)'),
  number('separator_width_for_horizontal_layout', 'Gap between icon and text(horizontal layout only)', 4),
] as const;

/**
 * Ties a field to the title switch. The key needs the 'styles/' prefix here, although the field
 * itself is declared as plain title_label_toggle.
 */
const whenTitlesShow = offeredWhile({ 'styles/title_label_toggle': true });

/**
 * The fields for the title's font, size, spacing and colour carry whenTitlesShow. The inline label
 * switch, the ripple colour and the tab width do not, so they do not depend on the title switch.
 */
const tabFields = [
  toggle('title_label_toggle', 'Show tab title', true),
  toggle('inline_tab_label', 'Inline tab label (tablet landscape)', false, {
    tooltip: 'Enabling this flag will put the tab label next to the icon on tablet landscape',
  }),
  iosFont('title_ios_font_selector', 'iOS Font Family', 'SFProText-Semibold', {
    placeholder: 'select font',
    ...whenTitlesShow,
  }),
  androidFont('title_android_font_selector', 'Android Font Family', 'Roboto-Medium', {
    placeholder: 'select font',
    ...whenTitlesShow,
  }),
  number('title_ios_font_size', 'iOS font size', 10, whenTitlesShow),
  number('title_android_font_size', 'Android font size', 10, whenTitlesShow),
  number('title_ios_letter_spacing', 'iOS letter spacing', 0, whenTitlesShow),
  number('title_android_letter_spacing', 'Android letter spacing', 0, whenTitlesShow),
  colour('title_active_font_color', 'Active Font color', 'rgba(4, 207, 153, 1)', whenTitlesShow),
  colour('ripple_color', 'Ripple color (Android only)', null),
  colour('title_default_font_color', 'Default Font color', 'rgba(137, 142, 159, 1)', whenTitlesShow),
  number('max_tab_width', 'Max tab width (Tablet only)', null, {
    label_tooltip: 'Enter the max width of a bottom tab, which should be between 80 and 180px',
  }),
] as const;

export const styleFields = [...barFields, ...tabFields] as const;
/**
 * Derived from the field list, so the type follows when a field is added, renamed or removed.
 */
export type TabsConfiguration = Settings<typeof styleFields>;

/** @public */
export const manifest = {
  name: 'Bottom Tabs (LM)',
  type: 'menu',
  identifier: 'lumeno-bottom-tabs',
  description: 'Bottom Tabs Screen for Lumeno apps',
  max_nav_items: 5,
  supported_nav_items: ['nav_screen', 'url-nav-item'],
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  ui_builder_support: true,
  screen: false,
  lumeno: true,
  dependency_version: VERSION,
  manifest_version: VERSION,
  ...(publishedFor('ios') ?? PUBLISHED.android),
  styles: { fields: [fieldsGroup('Bar', '', barFields, false), fieldsGroup('Tabs', '', tabFields, false)] },
  data: {
    fields: [text('source', 'Source'), select('type', 'Type', undefined, { options: [] })],
  },
  general: { fields: [] },
  hooks: {},
  api: {},
} as const satisfies Manifest;
