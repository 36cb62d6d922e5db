import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CastIcon } from './CastIcon';
import type { CastConfiguration } from './manifest';

interface CastButtonProps {
  readonly width?: number;
  readonly height?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly flavour?: string;
  readonly configuration: CastConfiguration;
}

/** Room on both sides of the icon. */
const ROOM = 20;

export function CastButton({ width, height, style, flavour, configuration }: CastButtonProps) {
  const { flavor1Color, flavor2Color } = configuration.configurationFields;
  return (
    <View style={[layout.button, style]}>
      <CastIcon
        width={width && width - ROOM}
        height={height && height - ROOM}
        color={(flavour === 'flavour_2' ? flavor2Color : flavor1Color) as string | undefined}
        animated
      />
    </View>
  );
}

export const withConfiguration =
  <Props extends { configuration: CastConfiguration }>(
    Component: ComponentType<Props>,
    configuration: CastConfiguration,
  ): ComponentType<Omit<Props, 'configuration'>> =>
  (props) => <Component {...(props as Props)} configuration={configuration} />;

const layout = StyleSheet.create({ button: { padding: 8 } });
