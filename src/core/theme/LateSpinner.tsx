import { StyleSheet, View } from 'react-native';
import { useElapsed } from '../utils/useElapsed';
import { Spinner } from './Spinner';
import { useTheme } from './ThemeManager';

const SPINNER_DELAY_MS = 500;

/** A spinner in the middle of the screen. It appears after a delay, so that a short wait shows no spinner. */
export function LateSpinner() {
  const { app_background_color } = useTheme();
  const isLate = useElapsed(SPINNER_DELAY_MS);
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
