import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { focusManager } from '../../../core/focus/focusManager';

export function RiverError() {
  // on televisions the menu leads on
  useEffect(() => focusManager.takeAnything(), []);
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>There has been an error loading this screen.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  text: { color: '#777777' },
});
