import { StyleSheet, View } from 'react-native';
import type { InertViewProps } from './InertView.types';

export const InertView = ({ isInert, children }: InertViewProps) => (
  <View
    // devices leave out a view that does nothing, and would move all it holds each time this one comes and goes
    collapsable={false}
    accessibilityElementsHidden={isInert}
    importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
    style={[styles.fill, { pointerEvents: isInert ? 'none' : 'auto' }]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
