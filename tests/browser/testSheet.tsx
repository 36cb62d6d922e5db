import { StyleSheet, Text, View } from 'react-native';
import type { BottomSheetContentProps } from '../../src/menus/modal/ModalBottomSheet';

/** Runs in the app's page: opens a bottom sheet. The test plugins must be installed before. */
export function openTestSheet(title: string): void {
  window.appNavigation?.get().openModalBottomSheet({
    ModalBottomSheetContent: TestSheet,
    modalBottomSheetContentProps: { title },
  });
}

function TestSheet({ title, width, dismiss }: BottomSheetContentProps & { title: string }) {
  return (
    <View style={[styles.sheet, { width }]}>
      <Text style={styles.title}>{title}</Text>
      <Text onPress={dismiss}>Done</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 220, padding: 24, gap: 16 },
  title: { fontSize: 20 },
});
