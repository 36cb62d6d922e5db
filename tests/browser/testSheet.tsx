import { StyleSheet, Text, View } from 'react-native';
import type { BottomSheetContentProps } from '../../src/menus/modal/ModalBottomSheet';

/** Runs in the app's page: opens a bottom sheet. The test plugins must be installed before. */
export function openTestSheet(title: string, height = 220): void {
  window.appNavigation?.get().openModalBottomSheet({
    ModalBottomSheetContent: TestSheet,
    modalBottomSheetContentProps: { title, height },
  });
}

function TestSheet({
  title,
  height,
  width,
  dismiss,
}: BottomSheetContentProps & { title: string; height: number }) {
  return (
    <View style={[styles.sheet, { width, height }]}>
      <Text style={styles.title}>{title}</Text>
      <Text onPress={dismiss}>Done</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { justifyContent: 'space-between', padding: 24 },
  title: { fontSize: 20 },
});
