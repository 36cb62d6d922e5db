import { pictureAddress } from '../../config/settings';
import type { Manifest } from '../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../core/plugins/publishedFor';
import { platformSelect } from '../../core/utils/platform';
import { cellsSelectable, componentConfiguration, frameFields } from '../common/manifestFields';

export const NOT_SELECTABLE = 'not-selectable';

const entryFields = [
  {
    key: 'entry_image_asset_url',
    type: 'uploader',
    label: 'Image',
    initial_value: pictureAddress('moon-boat.jpg'),
  },
  { key: 'entry_image_key_name', type: 'text_input', label: 'Image key', initial_value: 'image_base' },
  { key: 'entry_type', type: 'text_input', label: 'Entry type', initial_value: NOT_SELECTABLE },
] as const;

export const texts = [
  { key: 'entry_title', type: 'text_input', label: 'Title', initial_value: 'No Content' },
  {
    key: 'entry_summary',
    type: 'text_input',
    label: 'Summary',
    initial_value: 'There is nothing to show here for now. Please try again later',
  },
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
        { key: 'component_background_color', type: 'color_picker_rgba', label: 'Background color' },
        { key: 'component_max_width_switch', type: 'switch', label: 'Limit the width', initial_value: false },
        {
          key: 'component_max_width',
          type: 'number_input',
          label: 'Greatest width',
          conditional_fields: [{ key: 'styles/component_max_width_switch', condition_value: true }],
        },
      ]),
    ],
  },
  rules: { fields: [cellsSelectable] },
  general: { fields: entryFields },
  localizations: { fields: texts },
  custom_configuration_fields: entryFields,
} as const satisfies Manifest;
