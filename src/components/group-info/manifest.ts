import type { Manifest } from '../../core/manifest/types';
import { MINIMUM_SDK, targetsOf } from '../../core/plugins/publishedFor';

export const groupInfoManifest = ({ platform = '', version }: { platform?: string; version: string }) =>
  ({
    identifier: 'group-info-lm',
    name: 'Group Info',
    type: 'ui_component',
    characteristics: { group: false, appearance: ['group'] },
    targets: targetsOf(platform),
    platform,
    min_vetto_sdk: MINIMUM_SDK[platform],
    manifest_version: version,
    dependency_version: version,
    data: { fields: [] },
    styles: {
      fields: [
        { key: 'component_margin_top', type: 'number_input', label: 'Margin top', initial_value: 0 },
        { key: 'component_margin_bottom', type: 'number_input', label: 'Margin bottom', initial_value: 0 },
        { key: 'component_padding_top', type: 'number_input', label: 'Padding top', initial_value: 0 },
        { key: 'component_padding_bottom', type: 'number_input', label: 'Padding bottom', initial_value: 0 },
        { key: 'component_padding_left', type: 'number_input', label: 'Padding left', initial_value: 0 },
        { key: 'component_padding_right', type: 'number_input', label: 'Padding right', initial_value: 0 },
        {
          key: 'component_background_color',
          type: 'color_picker_rgba',
          label: 'Background color',
          initial_value: 'rgba(255, 255, 255, 0)',
        },
      ],
    },
    localizations: { fields: [{ key: 'title_override', type: 'text_input', label: 'Title override' }] },
    rules: {
      fields: [
        {
          key: 'hide_component_if_data_is_empty',
          type: 'switch',
          label: 'Hide component if data is empty',
          initial_value: true,
        },
      ],
    },
  }) as const satisfies Manifest;
