/*
 * Shows a header and one pressable row for each device. A press starts a session with that device,
 * and the sheet closes once the attempt has ended.
 */
import { TouchableOpacity } from 'react-native';
import type { CastDevice } from '../../../host/castKit.types';
import { host } from '../../../host/host';
import { CastDeviceItem } from './CastDeviceItem';
import { CastSheetHeader, type CastViewProps } from './CastSheetHeader';

interface CastDeviceListProps extends CastViewProps {
  readonly devices: readonly CastDevice[];
}

/**
 * `onClose` is passed for both outcomes, so a failed start closes the sheet as well. Without a
 * cast kit, a press does nothing and the sheet stays open.
 */
export function CastDeviceList({ configuration, devices, onClose }: CastDeviceListProps) {
  return (
    <>
      <CastSheetHeader
        configuration={configuration}
        title={configuration.localizations.connectTitle}
        onClose={onClose}
      />
      {devices.map((device) => (
        <TouchableOpacity
          key={device.deviceId}
          testID={`cast-to-${device.deviceId}`}
          onPress={() => host.castKit?.startSession(device.deviceId).then(onClose, onClose)}
        >
          <CastDeviceItem configurationFields={configuration.configurationFields} device={device} />
        </TouchableOpacity>
      ))}
    </>
  );
}
