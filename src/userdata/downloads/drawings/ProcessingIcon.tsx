/*
 * Draws the configured processing picture inside a spinning view, with the picture and the speed
 * both taken from the settings of the chosen flavour.
 */
import { usePluginConfiguration } from '../../../core/theme/useConfiguration';
import { SpinningView } from '../../../host/motion/SpinningView';
import { Picture } from '../../../host/views/Picture';
import { OFFLINE_CONTENT } from '../identifier';
import { type DownloadsConfiguration, manifest } from '../manifest';
import type { DrawingProps } from './DownloadProgress';

/** A rotating icon, shown while a download is being prepared. */
export function ProcessingIcon({ width = 44, height = 44, flavour = 'flavour_1' }: DrawingProps) {
  const { configurationFields } = usePluginConfiguration(OFFLINE_CONTENT, manifest);
  const settings = configurationFields as unknown as DownloadsConfiguration;
  // The setting is the time in seconds, not a speed, so a larger value turns the icon more slowly:
  // 1.5 becomes a duration of 1500.
  const seconds = settings[`${flavour}_processing_asset_rotation_speed`];
  return (
    <SpinningView duration={seconds * 1000} style={{ width, height }}>
      <Picture uri={settings[`${flavour}_processing_asset`]} style={{ width, height }} />
    </SpinningView>
  );
}
