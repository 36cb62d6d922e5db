/*
 * Completes a cell's own name, texts and settings into the manifest for one platform. Without a
 * second argument it describes the running platform. The cell is spread after `api` and `data` but
 * before the rest, so it can't change the type, platform or versions.
 */
import type { Manifest, ManifestSection } from '../../../core/manifest/types';
import { isForMobile, MINIMUM_SDK, runningManifestPlatform } from '../../../core/plugins/publishedFor';
import { getPlatform, platformSelect } from '../../../core/utils/platform';

interface PowerCellManifest {
  readonly name: string;
  /**
   * Underscores become hyphens in `dependency_name`: `my_cell` gives `my-cell`.
   */
  readonly identifier: string;
  readonly description: string;
  readonly assets: ManifestSection;
  /**
   * `cellSettings` reads these fields together with those of `assets`.
   */
  readonly styles: ManifestSection;
}

/** The running platform and the version of the cells for it. */
const runningPlatform = {
  platform: getPlatform() === 'web' ? 'web' : runningManifestPlatform(),
  version: platformSelect({ ios: '6.0.1-rc.4', android: '6.0.1-rc.4', default: '6.0.0' }),
};

/** The manifest that a cell publishes for a platform. */
export const publishedManifest = (
  cell: PowerCellManifest,
  { platform = '', version }: { platform?: string; version: string } = runningPlatform,
): Manifest => ({
  api: {},
  data: { fields: [] },
  ...cell,
  type: 'cell_builder',
  dependency_name: cell.identifier.replaceAll('_', '-'),
  dependency_repository_url: [],
  deprecated_since_vetto_sdk: '',
  unsupported_since_vetto_sdk: '',
  ui_builder_support: true,
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  platform,
  dependency_version: version,
  manifest_version: version,
  min_vetto_sdk: isForMobile(platform) ? MINIMUM_SDK[platform] : undefined,
});
