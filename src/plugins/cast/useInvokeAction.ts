/*
 * Opens the modal sheet for choosing or leaving a cast device. Each call first asks for the active
 * device and the device list, then hands both to `CastModal` as a snapshot.
 */
import { useCallback } from 'react';
import type { NativeSyntheticEvent } from 'react-native';
import { useNavigationSource } from '../../core/navigation/useNavigation';
import { CAST_STATE, type CastSession, type CastState } from '../../host/castKit.types';
import { host } from '../../host/host';
import type { CastConfiguration } from './manifest';
import { CastModal } from './sheet';

type OrientationEvent = NativeSyntheticEvent<{ orientation: string }>;

/** Returns the function that opens the sheet with the cast devices available at that moment. */
export function useInvokeAction(
  configuration: CastConfiguration,
  castState: CastState,
  session: CastSession | null,
): () => Promise<void> {
  const { get: getNavigator } = useNavigationSource();

  return useCallback(async () => {
    if (castState === CAST_STATE.CONNECTING) return;
    const activeDevice = await session?.getCastDevice();
    // Without a cast kit the list is empty, which makes the sheet show its view for no devices.
    const devices = (await host.castKit?.getDevices()) ?? [];
    // Belongs to one opened sheet. The first event only records the orientation and a later,
    // different one closes the sheet: after portrait and portrait, landscape dismisses it.
    let shown: string | undefined;

    getNavigator().openModalBottomSheet({
      ModalBottomSheetContent: CastModal,
      modalBottomSheetContentProps: { configuration, activeDevice, devices },
      options: {
        supportedOrientations: ['portrait', 'landscape'],
        onOrientationChange({ nativeEvent: { orientation } }: OrientationEvent) {
          if (shown && shown !== orientation) getNavigator().dismissModal();
          shown = orientation;
        },
      },
    });
  }, [configuration, castState, session, getNavigator]);
}
