/*
 * Draws a download's progress as a ring inside its button. The value comes from the shared
 * `downloadProgress` map, which the manager fills, and the host's progress event only signals that
 * it is time to read the map again. A known value fills the ring, and an unknown one shows a
 * spinning arc.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePluginConfiguration } from '../../../core/theme/useConfiguration';
import { OFFLINE_CONTENT_EVENTS } from '../../../host/contract';
import { host } from '../../../host/host';
import { SpinningView } from '../../../host/motion/SpinningView';
import { downloadProgress } from '../downloadProgress';
import { OFFLINE_CONTENT } from '../identifier';
import { type DownloadsConfiguration, type Flavour, manifest } from '../manifest';
import { Ring, type RingProps } from './Ring';

export interface DrawingProps {
  readonly width?: number;
  readonly height?: number;
  readonly flavour?: Flavour;
}

/**
 * In milliseconds, the unit that `ProcessingIcon` also passes as a duration.
 */
const TURN = 1250;

/** Shows a download's progress. Listens to the host itself, so that no other component renders again. */
export function DownloadProgress({
  entryId,
  flavour = 'flavour_1',
  ...size
}: DrawingProps & { readonly entryId: string }) {
  // The event may concern any download, but React renders again only if the number for this entry
  // differs. `followProgress` stays outside the component because a new function on each render
  // would subscribe again each time. An entry without a value starts at 0.
  const progress = useSyncExternalStore(followProgress, () => downloadProgress.get(entryId) ?? 0);
  const { configurationFields } = usePluginConfiguration(OFFLINE_CONTENT, manifest);
  const settings = configurationFields as unknown as DownloadsConfiguration;
  const ring = {
    diameter: settings[`${flavour}_download_progress_width`],
    thickness: settings[`${flavour}_download_progress_thickness`],
    totalColor: settings[`${flavour}_download_progress_total_color`],
    currentColor: settings[`${flavour}_download_progress_current_color`],
  };
  // A value of 0.4 becomes a fill of 40 percent, while -1 selects the spinning ring.
  return progress > -1 ? (
    <Downloading {...size} {...ring} fill={progress * 100} />
  ) : (
    <UndefinedProgress {...size} {...ring} />
  );
}

/** The download manager subscribed earlier, so it has updated the progress before `onChange` is called. */
const followProgress = (onChange: () => void) =>
  host.events.addListener(OFFLINE_CONTENT_EVENTS.ItemProgressChanged, onChange);

type Size = Pick<DrawingProps, 'width' | 'height'>;

const Downloading = ({
  width = 44,
  height = 44,
  fill = 0,
  ...ring
}: Size & RingProps & { fill?: number }) => (
  <View style={[styles.centred, { width, height }]}>
    <Ring {...ring} fill={fill} />
  </View>
);

/**
 * The fill is a fixed quarter, because a full or empty ring would look the same at every angle and
 * not seem to turn.
 */
const UndefinedProgress = ({ width = 44, height = 44, ...ring }: Size & RingProps) => (
  <SpinningView duration={TURN} style={[styles.centred, { width, height }]}>
    <Ring {...ring} fill={25} />
  </SpinningView>
);

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
