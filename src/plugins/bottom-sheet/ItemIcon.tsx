/*
 * Shows an action's icon in one of two ways. A component supplied by the action draws itself,
 * while an address or a list of addresses goes to Picture.
 */
import type { ComponentType } from 'react';
import { View, type ViewStyle } from 'react-native';
import { iconOfFlavour } from '../../cells/engine/elements/actionAssets';
import type { EntryState } from '../../core/types/plugin';
import { Picture } from '../../host/views/Picture';
import { getItemIconProps } from './elementProps';
import type { SheetProps } from './types';

/**
 * What an action's own icon component receives; it has to apply the margins in style itself.
 */
interface DrawnIconProps {
  readonly width: number;
  readonly height: number;
  readonly flavour: string;
  readonly style: ViewStyle;
}

interface Props extends Pick<SheetProps, 'configuration'> {
  /** A picture's address, a list with an address for each flavour, or a component that renders the icon. */
  readonly asset: EntryState['asset'];
}

export function ItemIcon({ asset = '', configuration }: Props) {
  const icon = getItemIconProps(configuration);
  // An empty asset takes the Picture path as well. Whatever else is neither a string nor an array
  // is treated as a component, without a further check.
  if (asset && typeof asset !== 'string' && !Array.isArray(asset)) {
    const DrawnIcon = asset as ComponentType<DrawnIconProps>;
    return <DrawnIcon {...icon} />;
  }
  const { width, height, flavour, style } = icon;
  return (
    <View style={style}>
      <Picture
        uri={iconOfFlavour(asset as string | readonly string[], flavour)}
        style={{ width, height }}
        fadeDuration={0}
      />
    </View>
  );
}
