import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FocusLayer } from '../../core/focus/Focusable';

/** Covers the screen while the answer is checked: blocks touches and the remote control. */
export const CheckingOverlay = () => (
  <FocusLayer>
    <View style={layout.overlay} testID="parent_lock_checking">
      <ActivityIndicator size="large" color="white" />
    </View>
  </FocusLayer>
);

const layout = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
