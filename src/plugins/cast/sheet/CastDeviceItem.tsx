/*
 * Draws one cast device as a row of icon and name, styled by the settings under `item`, `itemIcon`
 * and `itemText`. It handles no presses itself, so the views that use it add their own.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { CastDevice } from '../../../host/castKit.types';
import { CastIcon } from '../CastIcon';
import { boxStyle, textStyle } from '../elementStyles';
import type { CastConfiguration } from '../manifest';

interface CastDeviceItemProps {
  readonly configurationFields: CastConfiguration['configurationFields'];
  readonly device: CastDevice;
}

export function CastDeviceItem({ configurationFields: settings, device }: CastDeviceItemProps) {
  // The icon takes its size as props, so width and height are split off and the rest styles its
  // wrapper.
  const { width, height, ...margins } = boxStyle(settings, 'itemIcon');
  return (
    <View style={[layout.row, boxStyle(settings, 'item')]}>
      <View style={margins}>
        <CastIcon
          width={width as number | undefined}
          height={height as number | undefined}
          color={settings.itemIconColor as string | undefined}
        />
      </View>
      <Text numberOfLines={1} style={[layout.name, textStyle(settings, 'itemText')]}>
        {device.friendlyName}
      </Text>
    </View>
  );
}

/**
 * Shrinking lets a long name be cut to one line instead of running past the row's edge.
 */
const layout = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center' },
  name: { flexShrink: 1 },
});
