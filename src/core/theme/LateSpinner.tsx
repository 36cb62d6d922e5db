import { StyleSheet, View } from 'react-native';
import { useElapsed } from '../utils/useElapsed';
import { Spinner } from './Spinner';
import { useTheme } from './ThemeManager';

/** What opens sooner needs no sign. */
const PATIENCE_MS = 500;

/** In the middle of the screen, once that keeps waiting. */
export function LateSpinner() {
  const { app_background_color } = useTheme();
  const isLate = useElapsed(PATIENCE_MS);
  return (
    isLate && (
      <View pointerEvents="none" style={styles.sign} testID="opening">
        <View style={[styles.ground, { backgroundColor: app_background_color as string | undefined }]}>
          <Spinner />
        </View>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  sign: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  ground: { padding: 14, borderRadius: 40 },
});
