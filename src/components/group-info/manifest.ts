/*
 * Builds the manifest of a group's header for a given platform and version. It is a function
 * because the targets and the minimum SDK depend on the platform.
 */
import { colour, text, toggle } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import { MINIMUM_SDK, targetsOf } from '../../core/plugins/publishedFor';
import { frame } from '../common/manifestFields';

/**
 * The data section has no fields, since the header shows the feed of its group. The title override
 * and the hiding rule are the settings that `GroupInfo` reads.
 */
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
        ...frame(0),
        colour('component_background_color', 'Background color', 'rgba(255, 255, 255, 0)'),
      ],
    },
    localizations: { fields: [text('title_override', 'Title override')] },
    rules: {
      fields: [toggle('hide_component_if_data_is_empty', 'Hide component if data is empty', true)],
    },
  }) as const satisfies Manifest;
