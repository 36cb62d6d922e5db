/*
 * Shows the connected device above a button that ends the session. `CastModal` picks this view
 * whenever there is an active device, even if other devices are available.
 */
import type { CastDevice } from '../../../host/castKit.types';
import { host } from '../../../host/host';
import { CastDeviceItem } from './CastDeviceItem';
import { CastSheetButton } from './CastSheetButton';
import { CastSheetHeader, type CastViewProps } from './CastSheetHeader';

interface CastDisconnectViewProps extends CastViewProps {
  readonly activeDevice: CastDevice;
}

/**
 * After a press the sheet stays open until `endSession` settles, then closes on success and
 * failure alike. Without a cast kit the button has no effect.
 */
export function CastDisconnectView({ configuration, activeDevice, onClose }: CastDisconnectViewProps) {
  const { configurationFields, localizations } = configuration;
  return (
    <>
      <CastSheetHeader
        configuration={configuration}
        title={localizations.disconnectTitle}
        onClose={onClose}
      />
      <CastDeviceItem configurationFields={configurationFields} device={activeDevice} />
      <CastSheetButton
        configuration={configuration}
        title={localizations.disconnectButton}
        onPress={() => host.castKit?.endSession().then(onClose, onClose)}
      />
    </>
  );
}
