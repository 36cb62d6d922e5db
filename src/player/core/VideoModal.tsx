import { View } from 'react-native';

/** The player's layer above the app's screens, while the navigator's video modal is visible. */
export function VideoModal() {
  return <View />;
}
