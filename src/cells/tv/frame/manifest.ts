import type { Manifest, ManifestSection } from '../../../core/manifest/types';
import { MINIMUM_SDK } from '../../../core/plugins/publishedFor';
import { publishedManifest } from '../../power/frame/manifest';

interface TelevisionCellManifest {
  readonly number: 1 | 2 | 3;
  readonly description: string;
  readonly assets: ManifestSection;
  readonly styles: ManifestSection;
}

/** The manifest that a television cell publishes for a platform. */
export const televisionManifest =
  ({ number, ...cell }: TelevisionCellManifest) =>
  ({ platform = '', version }: { platform?: string; version: string }): Manifest => ({
    ...publishedManifest(
      { ...cell, name: `Cell ${number} TV`, identifier: `cell_${number}_tv` },
      { platform, version },
    ),
    dependency_name: `lumeno-tv-cell-${number}`,
    targets: ['tv'],
    min_vetto_sdk: MINIMUM_SDK[platform],
  });

const BADGES = [
  ...['static', 'program', 'feed', 'link', 'article', 'channel', 'video'].flatMap((type) => [
    `${type}_badge`,
    `${type}_badge_focused`,
  ]),
  ...[1, 2, 3].flatMap((number) => [
    `content_type_custom_badge_${number}`,
    `custom_badge_${number}`,
    `custom_badge_${number}_focused`,
  ]),
];

/** Maps the former keys of badges to the present keys, which begin with "content_badge_". */
export const updatedBadgeKeys = Object.fromEntries(BADGES.map((key) => [key, `content_badge_${key}`]));

/** Maps the former keys of label switches and focused font colours to the present keys. */
export const updatedLabelKeys = (labels: readonly string[]): Readonly<Record<string, string>> =>
  Object.fromEntries(
    labels.flatMap((label) => [
      [`${label}_toggle`, `${label}_switch`],
      [`${label}_focused_font_color`, `${label}_font_color_focused`],
    ]),
  );
