import { StyleSheet, TVFocusGuideView, View } from 'react-native';

/**
 * A television's system hands keys only to a window in which a view has the system's own focus. This one takes it, and
 * keeps it: where the app's focus goes, the app decides.
 */
export const SystemFocus = () => (
  <TVFocusGuideView trapFocusUp trapFocusDown trapFocusLeft trapFocusRight style={styles.corner}>
    <View focusable isTVSelectable hasTVPreferredFocus style={styles.view} />
  </TVFocusGuideView>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0 },
  view: { width: 1, height: 1 },
});
