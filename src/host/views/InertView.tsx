import { StyleSheet, View } from 'react-native';
import type { InertViewProps } from './InertView.types';

export const InertView = ({ isInert, children }: InertViewProps) => (
  <View
    // React Native leaves views without an effect out of the native tree: each change of `isInert` would then
    // add or remove this view, and move all its children
    collapsable={false}
    accessibilityElementsHidden={isInert}
    importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
    style={[styles.fill, { pointerEvents: isInert ? 'none' : 'auto' }]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
