import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet, TVFocusGuideView, View } from 'react-native';

type Holder = ComponentRef<typeof View>;

/** The views that can have the system's focus, the topmost last. */
const holders: Holder[] = [];

/** Takes the system's focus back from a text field that has closed. */
export const takeSystemFocus = (): void => holders.at(-1)?.requestTVFocus?.();

/**
 * A television's system hands keys only to a window in which a view has the system's own focus. This one takes it, and
 * keeps it: where the app's focus goes, the app decides.
 */
export function SystemFocus() {
  const holder = useRef<Holder>(null);
  useEffect(() => {
    const view = holder.current;
    if (!view) return undefined;
    holders.push(view);
    return () => void holders.splice(holders.indexOf(view), 1);
  }, []);

  return (
    <TVFocusGuideView trapFocusUp trapFocusDown trapFocusLeft trapFocusRight style={styles.corner}>
      <View ref={holder} focusable isTVSelectable hasTVPreferredFocus style={styles.view} />
    </TVFocusGuideView>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0 },
  view: { width: 1, height: 1 },
});
