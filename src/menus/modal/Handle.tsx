/*
 * Draws the small bar at the top of a bottom sheet, in another colour while the sheet is held.
 */
import { StyleSheet, View } from 'react-native';

interface Props {
  readonly enabled: boolean;
  readonly focused: boolean;
  readonly color?: string;
  readonly focusedColor?: string;
}

export function Handle({ enabled, focused, color, focusedColor }: Props) {
  if (!enabled) return null;
  return (
    <View style={styles.container} testID="bottom_sheet_handle">
      <View style={[styles.bar, { backgroundColor: focused ? focusedColor : color }]} />
    </View>
  );
}

/**
 * The height of 44 equals HEADER_HEIGHT in DraggableBottomSheet, which moves a hidden panel down
 * by that much more.
 */
const styles = StyleSheet.create({
  container: { width: '100%', height: 44, alignItems: 'center', justifyContent: 'flex-end' },
  bar: { width: 40, height: 5, marginBottom: 8, opacity: 0.8, borderRadius: 100 },
});
