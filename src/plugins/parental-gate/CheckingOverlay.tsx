import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FocusLayer } from '../../core/focus/Focusable';

/** Keeps fingers and the remote control from everything under it. */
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
