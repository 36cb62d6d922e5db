import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { focusManager } from '../../../core/focus/focusManager';
import { isTV } from '../../../core/utils/platform';

export function RiverError() {
  // on televisions the menu leads on, until the screen comes after all
  useEffect(() => {
    if (focusManager.getFocused()) return;
    focusManager.takeAnything();
    const taken = focusManager.getFocused();
    return () => {
      if (taken && focusManager.getFocused() === taken) focusManager.resetFocus();
    };
  }, []);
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
