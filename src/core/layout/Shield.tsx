import { StyleSheet, View } from 'react-native';

/** Takes all taps on what it stands in while it stands. */
export const Shield = ({ stands }: { stands: boolean }) =>
  // Android leaves out a view that shows nothing
  stands && <View collapsable={false} style={StyleSheet.absoluteFill} />;
