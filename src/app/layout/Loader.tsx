/*
 * Holds back what it wraps until two conditions are met, one from the store and one from the
 * navigator.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigationValue } from '../../core/navigation/useNavigation';
import { useStoreState } from '../../core/store/bindings';
import { Spinner } from '../../core/theme/Spinner';

/** Shows a spinner until the app is launched and has left the start route. */
export function Loader({ children }: { children?: ReactNode }) {
  const isLaunched = useStoreState((state) => state.appState.appLaunched);
  const isRouted = useNavigationValue((navigator) => navigator.currentRoute !== '/');
  // Until then the children are not mounted, so their effects do not run. A return to '/' would
  // unmount them again, and their state would be lost.
  if (isLaunched && isRouted) return children;

  return (
    <View style={styles.loader} testID="splash-loader">
      <Spinner size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0)' },
});
