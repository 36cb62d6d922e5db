/*
 * Lays the next item over the player on phones, tablets and in browsers. It first decides whether
 * the player counts as full screen, from the modal's state, the device and its orientation. That
 * one answer selects the sizes from getPlace, the top inset, the room left at the bottom and
 * whether there is a minimise button. The header and the thumbnail get the results as props and
 * decide none of this themselves.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigation, useNavigationValue } from '../../../core/navigation/useNavigation';
import { orientationOf } from '../../../core/utils/deviceShape';
import { useDimensions } from '../../../core/utils/dimensions';
import { Gradient } from '../../controls/Gradient';
import { SHADE } from '../../controls/shade';
import { THUMB_ROOM } from '../../core/playerArea';
import type { OverlayConfiguration } from '../useConfiguration';
import { PlayNextHeader } from './PlayNextHeader';
import { PlayNextThumbnail } from './PlayNextThumbnail';
import { getPlace } from './places';

interface MobilePlayNextLayoutProps {
  readonly configuration: OverlayConfiguration;
  readonly title?: string;
  readonly summary?: string;
  readonly image?: string;
  readonly countdownMessage: string;
  readonly totalDuration: number;
  readonly percentsOfComplete: number;
  readonly closeButtonAsset?: unknown;
  readonly minimizeButtonAsset?: unknown;
  readonly onDismiss: () => void;
  readonly onClose: () => void;
}

/** The next item over the darkened player: countdown at the top, picture with skip button at the bottom. */
export function MobilePlayNextLayout(props: MobilePlayNextLayoutProps) {
  // The assets given by the player take precedence below; the configured ones are used when a prop
  // is empty.
  const { configuration, countdownMessage, closeButtonAsset, minimizeButtonAsset, onClose } = props;
  // What remains after deviceInfo is the window's size, which orientationOf needs. The local name
  // hides the global window inside this component.
  const { deviceInfo, ...window } = useDimensions('window', { deviceInfo: true });
  // outside the video modal, a film always fills the screen
  const isInlineModal = useNavigationValue(
    ({ videoModalState }) => videoModalState.visible && videoModalState.mode !== 'FULLSCREEN',
  );
  // a phone in landscape always shows the film in full screen
  const isOnItsSide = !deviceInfo.isTablet && orientationOf(window) === 'landscape';
  // A phone turned on its side counts as full screen even if the modal still says otherwise. Its
  // card then uses mobile_full, 192 by 108, instead of mobile_inline, 128 by 72.
  const isFullscreen = !isInlineModal || isOnItsSide;
  const place = getPlace(deviceInfo.isTablet, isFullscreen);
  // The left and right insets apply in both modes, the top one only in full screen.
  const { top, left, right } = useSafeAreaInsets();
  const { minimiseVideoModal } = useNavigation();

  // Later styles win, so in full screen the inset replaces the column's top of 0. An inline player
  // instead ends above the bottom by THUMB_ROOM, and the gradient shrinks with it, because it is
  // inside the same view.
  return (
    <View style={[StyleSheet.absoluteFill, !isFullscreen && styles.aboveThumb]}>
      <Gradient stops={SHADE.map((stop) => ({ ...stop, color: '#000' }))} />
      {/* an inline player is already below the phone's clock */}
      <View style={[styles.column, { left, right }, isFullscreen && { top }]}>
        <PlayNextHeader
          configuration={configuration}
          countdownMessage={countdownMessage}
          margins={place.header}
          minimiseAsset={minimizeButtonAsset || configuration.minimize_button_asset}
          closeAsset={closeButtonAsset || configuration.close_button_asset}
          onMinimise={isFullscreen ? undefined : minimiseVideoModal}
          onClose={onClose}
        />
        <PlayNextThumbnail {...props} place={place} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  aboveThumb: { bottom: THUMB_ROOM },
  column: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'space-between' },
});
