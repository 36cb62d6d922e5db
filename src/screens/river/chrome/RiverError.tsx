import { StyleSheet, Text, View } from 'react-native';

export function RiverError() {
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
