/*
 * Draws a thin bar whose filled part follows the loading progress in the configured colour.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfigurationContext } from '../contexts';

export function LoadingStripe({ progress }: { progress: number }) {
  const { loading_progress_color } = useContext(ConfigurationContext).styles;
  // Progress is a fraction: 0.25 gives `25%`. The limits keep the width valid, so -0.1 gives `0%`
  // and 1.2 gives `100%`.
  const width = `${Math.min(Math.max(progress * 100, 0), 100)}%` as const;
  return (
    <View testID="loading-stripe" style={styles.stripe}>
      <View style={[styles.stripe, { width, backgroundColor: loading_progress_color }]} />
    </View>
  );
}

const styles = StyleSheet.create({ stripe: { width: '100%', height: 3 } });
