import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { Label } from './Label';

const TRIGGER = 64;
/** The content moves by this share of the finger's distance. */
const DRAG = 0.5;

/** React Native's `RefreshControl` for browsers. The user pulls it down at the top of the parent element. */
export function PullToRefresh({ refreshing, onRefresh, tintColor, title, titleColor }: RefreshControlProps) {
  const view = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;

  useEffect(() => {
    const scroller = (view.current as unknown as HTMLElement | null)?.parentElement;
    if (!scroller) return;
    let start: Touch | undefined;
    let distance = 0;

    function begin({ touches }: TouchEvent) {
      start = scroller?.scrollTop === 0 ? touches[0] : undefined;
    }
    function move(event: TouchEvent) {
      const touch = event.touches[0];
      if (!start || !touch) return;
      const down = touch.clientY - start.clientY;
      const aside = Math.abs(touch.clientX - start.clientX);
      // not a pull: the finger scrolls a row sideways, or the list up
      if (distance === 0 && down <= aside) {
        start = undefined;
        return;
      }
      distance = Math.max(0, Math.min(TRIGGER, down * DRAG));
      // otherwise the browser would scroll or reload the page
      if (distance > 0 && event.cancelable) event.preventDefault();
      setPulled(distance);
    }
    function end() {
      if (distance >= TRIGGER) refresh.current?.();
      start = undefined;
      distance = 0;
      setPulled(0);
    }

    // the listeners are removed one by one below: the shorter way, with a `signal`, needs Chromium 90
    scroller.addEventListener('touchstart', begin, { passive: true });
    scroller.addEventListener('touchmove', move, { passive: false });
    scroller.addEventListener('touchend', end);
    scroller.addEventListener('touchcancel', end);
    return () => {
      scroller.removeEventListener('touchstart', begin);
      scroller.removeEventListener('touchmove', move);
      scroller.removeEventListener('touchend', end);
      scroller.removeEventListener('touchcancel', end);
    };
  }, []);

  const height = refreshing ? TRIGGER : pulled;
  return (
    <View ref={view} style={[styles.control, { height }, pulled === 0 && styles.settling]}>
      {height > 0 ? (
        <ActivityIndicator color={tintColor} animating={refreshing} hidesWhenStopped={false} />
      ) : null}
      {height > 0 && title ? <Label style={{ color: titleColor }}>{title}</Label> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // CSS properties that the types of React Native lack
  settling: { transitionProperty: 'height', transitionDuration: '200ms' } as object,
  control: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
