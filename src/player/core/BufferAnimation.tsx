import { type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { Spinner } from '../../core/theme/Spinner';
import type { Size } from '../../core/utils/dimensions';

/** A large spinner in the middle of the player's area. */
export function BufferAnimation({
  videoStyle,
  ...spinner
}: ActivityIndicatorProps & { readonly videoStyle?: Size }) {
  return (
    <View testID="PlayerWrapper-BufferAnimationComponent" style={[styles.layer, videoStyle]}>
      <Spinner size="large" {...spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
