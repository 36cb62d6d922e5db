import type { ComponentType } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

interface Props<ComponentProps extends object> {
  readonly Component: ComponentType<ComponentProps>;
  readonly componentProps: ComponentProps;
  readonly onLayout: (event: LayoutChangeEvent) => void;
}

/** Draws a component unseen, and tells how large it became. */
export const MeasurementsPortal = <ComponentProps extends object>({
  Component,
  componentProps,
  onLayout,
}: Props<ComponentProps>) => (
  <View style={layout.unseen} pointerEvents="none" onLayout={onLayout}>
    <Component {...componentProps} />
  </View>
);

const layout = StyleSheet.create({ unseen: { position: 'absolute', opacity: 0 } });
