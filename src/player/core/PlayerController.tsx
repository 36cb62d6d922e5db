import { View } from 'react-native';

/** Hosts one player plugin for one entry. */
export function PlayerController() {
  return <View />;
}
