import { type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { Spinner } from '../../core/theme/Spinner';
import type { Size } from '../../core/utils/dimensions';
import { isTV } from '../../core/utils/platform';

/** Large enough to be seen from across a room. */
const ON_TELEVISION = { transform: [{ scale: 2.5 }] };

/** A large spinner in the middle of the player's area. */
export function BufferAnimation({
  videoStyle,
  ...spinner
}: ActivityIndicatorProps & { readonly videoStyle?: Size }) {
  return (
    <View testID="PlayerWrapper-BufferAnimationComponent" style={[styles.layer, videoStyle]}>
      <Spinner size="large" style={isTV() && ON_TELEVISION} {...spinner} />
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
