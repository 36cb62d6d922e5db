import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet, TVFocusGuideView, View } from 'react-native';

type Holder = ComponentRef<typeof View>;

/** The views that can take the system's focus. The view of the topmost window comes last. */
const holders: Holder[] = [];

/** Takes the system's focus back from a text field or a web page that no longer needs the keys. */
export const takeSystemFocus = (): void => holders.at(-1)?.requestTVFocus?.();

/**
 * A television sends key presses only to a window in which a view has the system's focus. This invisible view
 * takes the system's focus and keeps it, while the app moves its own focus between its buttons and cells.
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
