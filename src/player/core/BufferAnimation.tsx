import { type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { Spinner } from '../../core/theme/Spinner';
import type { Size } from '../../core/utils/deviceShape';
import { isTV } from '../../core/utils/platform';

/** Large enough to be seen from across a room. */
const ON_TELEVISION = { transform: [{ scale: 2.5 }] };

interface BufferAnimationProps extends ActivityIndicatorProps {
  readonly videoStyle?: Size;
  /** Puts a dark background behind the spinner, so that it is visible over any picture. */
  readonly isOverFilm?: boolean;
}

/** A large spinner in the middle of the player's area. */
export function BufferAnimation({ videoStyle, isOverFilm, ...spinner }: BufferAnimationProps) {
  return (
    <View testID="PlayerWrapper-BufferAnimationComponent" style={[styles.layer, videoStyle]}>
      <View style={[isOverFilm && styles.shade, isTV() && ON_TELEVISION]}>
        <Spinner size="large" {...spinner} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shade: { padding: 10, borderRadius: 28, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  layer: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
