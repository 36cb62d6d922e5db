import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { Label } from './Label';

const TRIGGER = 64;
/** The content follows the finger at this share of its way. */
const DRAG = 0.5;

/** The toolkit's refresh control for pages: pulled out of the top of the scrolling element it stands in. */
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
      // the finger moves a row sideways, or the list up
      if (distance === 0 && down <= aside) {
        start = undefined;
        return;
      }
      distance = Math.max(0, Math.min(TRIGGER, down * DRAG));
      // the page would otherwise scroll or reload under the finger
      if (distance > 0 && event.cancelable) event.preventDefault();
      setPulled(distance);
    }
    function end() {
      if (distance >= TRIGGER) refresh.current?.();
      start = undefined;
      distance = 0;
      setPulled(0);
    }

    // taken off one by one: a listener's `signal` needs Chromium 90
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
  // words of the page's own styles
  settling: { transitionProperty: 'height', transitionDuration: '200ms' } as object,
  control: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
