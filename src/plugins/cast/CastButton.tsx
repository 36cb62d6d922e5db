/*
 * Draws the cast icon in a padded box, coloured by the chosen flavour. withConfiguration binds a
 * configuration to a component such as this one, so that whoever renders it need not supply that
 * prop.
 */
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

/** The icon is this much smaller than its button, in width and in height. */
const SPACE_AROUND_ICON = 20;

/**
 * A width of 44 gives an icon of 24. A missing size stays undefined, so CastIcon uses its own
 * default. Any flavour but flavour_2, or none, takes the first colour.
 */
export function CastButton({ width, height, style, flavour, configuration }: CastButtonProps) {
  const { flavor1Color, flavor2Color } = configuration.configurationFields;
  return (
    <View style={[layout.button, style]}>
      <CastIcon
        width={width && width - SPACE_AROUND_ICON}
        height={height && height - SPACE_AROUND_ICON}
        color={(flavour === 'flavour_2' ? flavor2Color : flavor1Color) as string | undefined}
        animated
      />
    </View>
  );
}

/**
 * Call this outside rendering: each call creates a new component type, which React would mount
 * afresh.
 */
export const withConfiguration =
  <Props extends { configuration: CastConfiguration }>(
    Component: ComponentType<Props>,
    configuration: CastConfiguration,
  ): ComponentType<Omit<Props, 'configuration'>> =>
  (props) => <Component {...(props as Props)} configuration={configuration} />;

const layout = StyleSheet.create({ button: { padding: 8 } });
