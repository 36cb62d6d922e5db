import { StyleSheet, View } from 'react-native';
import type { InertViewProps } from './InertView.types';

export const InertView = ({ isInert, children }: InertViewProps) => (
  <View
    accessibilityElementsHidden={isInert}
    importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
    style={[styles.fill, { pointerEvents: isInert ? 'none' : 'auto' }]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
