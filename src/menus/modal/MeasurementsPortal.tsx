/*
 * Lays out a component without showing it, so that its size is known before it is drawn for the
 * user.
 */
import type { ComponentType } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

interface Props<ComponentProps extends object> {
  readonly Component: ComponentType<ComponentProps>;
  readonly componentProps: ComponentProps;
  readonly onLayout: (event: LayoutChangeEvent) => void;
}

/** Renders a component invisibly, and reports its size. */
export const MeasurementsPortal = <ComponentProps extends object>({
  Component,
  componentProps,
  onLayout,
}: Props<ComponentProps>) => (
  <View style={layout.invisible} pointerEvents="none" onLayout={onLayout}>
    <Component {...componentProps} />
  </View>
);

/**
 * The absolute position keeps the copy from moving its siblings. With opacity 0 it is still laid
 * out, so onLayout is called.
 */
const layout = StyleSheet.create({ invisible: { position: 'absolute', opacity: 0 } });
