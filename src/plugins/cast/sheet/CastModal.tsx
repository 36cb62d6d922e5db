import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { CastDevice } from '../../../host/castKit.types';
import type { BottomSheetContentProps } from '../../../menus/modal/ModalBottomSheet';
import { measuredFirst } from '../../../menus/modal/measuredFirst';
import { boxStyle } from '../elementStyles';
import type { CastConfiguration } from '../manifest';
import { CastDeviceList } from './CastDeviceList';
import { CastDisconnectView } from './CastDisconnectView';
import { CastUnavailableView } from './CastUnavailableView';

interface CastSheetProps extends BottomSheetContentProps {
  readonly configuration: CastConfiguration;
  /** The connected device. */
  readonly activeDevice?: CastDevice | null;
  readonly devices: readonly CastDevice[];
}

/** The sheet of cast devices. It shows the devices that were known when it opened, and is not updated. */
export const CastModal = measuredFirst(Layout);

function Layout({ configuration, activeDevice, devices, dismiss, currentRoute }: CastSheetProps) {
  const [openedAt] = useState(currentRoute);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `dismiss` is new at each render, but does the same
  useEffect(() => {
    if (currentRoute !== openedAt) dismiss();
  }, [currentRoute, openedAt]);

  const view = { configuration, onClose: dismiss };
  return (
    <View style={boxStyle(configuration.configurationFields, 'layout')}>
      {activeDevice ? (
        <CastDisconnectView {...view} activeDevice={activeDevice} />
      ) : devices.length > 0 ? (
        <CastDeviceList {...view} devices={devices} />
      ) : (
        <CastUnavailableView {...view} />
      )}
    </View>
  );
}
