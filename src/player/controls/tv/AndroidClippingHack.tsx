import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { host } from '../../../host/host';

/** Something over the whole film while the app is in the background: some sets keep a cut-off picture without it. */
export function AndroidClippingHack() {
  const state = useSyncExternalStore(host.appState.addListener, () => host.appState.currentState);
  return state === 'active' ? null : <View style={styles.layer} />;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', width: 1920, height: 1080, backgroundColor: 'rgba(255, 255, 255, 0.01)' },
});
