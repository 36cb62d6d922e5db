import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';

export interface ErrorScreenProps {
  readonly dismissError?: () => void;
}

export function ErrorScreen({ dismissError }: ErrorScreenProps) {
  const navigator = useNavigation();
  const goHome = () => {
    navigator.goHome();
    dismissError?.();
  };
  return (
    <View style={styles.screen}>
      <Text>Something went wrong</Text>
      <Text>The app has encountered an error.</Text>
      <Pressable onPress={goHome}>
        <Text>Go home</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
