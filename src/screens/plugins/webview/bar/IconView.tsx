/*
 * Wraps an icon in a view that carries the container's style; the remaining props go on to the
 * icon itself.
 */
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconProps } from '../../icons';

interface Props extends IconProps {
  readonly Icon: ComponentType<IconProps>;
  readonly containerStyle?: StyleProp<ViewStyle>;
}

export const IconView = ({ Icon, containerStyle, ...icon }: Props) => (
  <View style={containerStyle}>
    <Icon {...icon} />
  </View>
);
