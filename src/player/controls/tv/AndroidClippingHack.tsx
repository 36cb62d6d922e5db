import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { TELEVISION_CANVAS } from '../../../core/utils/dimensions';
import { host } from '../../../host/host';

/**
 * Covers the film with an almost invisible layer while the app is in the background. Without this layer, some
 * televisions keep a cut-off picture.
 */
export function AndroidClippingHack() {
  const state = useSyncExternalStore(host.appState.addListener, () => host.appState.currentState);
  return state === 'active' ? null : <View style={styles.layer} />;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', ...TELEVISION_CANVAS, backgroundColor: 'rgba(255, 255, 255, 0.01)' },
});
