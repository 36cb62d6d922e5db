/*
 * Fills the screen with a centred message that cannot take the focus, so it also calls
 * useMenuIfEmpty, which gives the menu the focus on televisions.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isTV } from '../../../core/utils/platform';
import { useMenuIfEmpty } from './useMenuIfEmpty';

export function RiverError() {
  useMenuIfEmpty();
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>There has been an error loading this screen.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  text: { color: '#777777', fontSize: isTV() ? 28 : 14 },
});
