import { StyleSheet, View } from 'react-native';
import { isHookRoute } from '../../core/navigation/routes';
import { useNavigationValue } from '../../core/navigation/useNavigation';
import { Spinner } from '../../core/theme/Spinner';
import { useTheme } from '../../core/theme/ThemeManager';
import { useElapsed } from '../../core/utils/useElapsed';

/** What opens sooner needs no sign. */
const PATIENCE_MS = 500;

/** Shows over the screen where something was tapped that its opening is under way, such as a slow check of the login. */
export function OpeningSign() {
  const waitsFor = useNavigationValue(({ openingRoute, currentRoute, modalState }) =>
    modalState?.visible || isHookRoute(currentRoute) ? undefined : openingRoute,
  );
  return waitsFor ? <LateSpinner key={waitsFor} /> : null;
}

function LateSpinner() {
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
