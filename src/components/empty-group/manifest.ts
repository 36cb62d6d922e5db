/*
 * Declares the settings of the empty group component: its frame, an optional width limit, and the
 * image, type and texts of the entry that it shows. The component and its helpers read their
 * values through this manifest, and some of them compare against the initial values given here.
 */
import { pictureAddress } from '../../config/settings';
import { colour, number, picture, shownWhile, text, toggle } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../core/plugins/publishedFor';
import { platformSelect } from '../../core/utils/platform';
import { cellsSelectable, componentConfiguration, frameFields } from '../common/manifestFields';

/**
 * The initial entry type. EmptyGroupComponent compares the entry's type with it, so the cell
 * cannot be pressed until the configuration gives another type.
 */
export const NOT_SELECTABLE = 'not-selectable';

/**
 * Used twice in the manifest, as general fields and as custom configuration fields, so a change
 * here affects both.
 */
const entryFields = [
  picture('entry_image_asset_url', 'Image', pictureAddress('moon-boat.jpg')),
  text('entry_image_key_name', 'Image key', 'image_base'),
  text('entry_type', 'Entry type', NOT_SELECTABLE),
] as const;

/**
 * The initial values also serve as a marker: emptyEntryText takes a text equal to its initial
 * value as never changed and uses the shared one. After an edit here, configurations that hold the
 * old wording count as having their own text.
 */
export const texts = [
  text('entry_title', 'Title', 'No Content'),
  text('entry_summary', 'Summary', 'There is nothing to show here for now. Please try again later'),
] as const;

export const manifest = {
  identifier: 'empty_group_component',
  name: 'Empty Group component',
  type: 'ui_component',
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  manifest_version: '0.0.3',
  dependency_version: '0.0.3',
  characteristics: { group: false, appearance: ['group'] },
  platform: (publishedFor('ios', 'android', 'tvos', 'android_tv', 'lg_tv') ?? PUBLISHED.samsung_tv).platform,
  ...platformSelect({ ios: { min_vetto_sdk: '5.0.0-Dev' }, android: { min_vetto_sdk: '5.0.0-dev' } }),
  styles: {
    fields: [
      componentConfiguration([
        ...frameFields,
        colour('component_background_color', 'Background color'),
        toggle('component_max_width_switch', 'Limit the width', false),
        number(
          'component_max_width',
          'Greatest width',
          undefined,
          shownWhile({ 'styles/component_max_width_switch': true }),
        ),
      ]),
    ],
  },
  rules: { fields: [cellsSelectable] },
  general: { fields: entryFields },
  localizations: { fields: texts },
  custom_configuration_fields: entryFields,
} as const satisfies Manifest;
