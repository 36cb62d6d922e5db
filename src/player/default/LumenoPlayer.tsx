import { View } from 'react-native';

export function LumenoPlayer() {
  return <View />;
}
