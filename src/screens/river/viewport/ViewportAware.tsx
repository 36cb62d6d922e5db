import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ItemLayout, isLayoutInViewport } from './isInViewport';
import { type ViewportEvent, ViewportEventContext } from './ViewportEvents';

interface ViewportAwareProps {
  /** How far outside the visible part the item already counts as visible, as a multiple of its size. */
  readonly preTriggerRatio?: number;
  readonly onViewportEnter?: () => void;
  readonly onViewportLeave?: (layout: ItemLayout) => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

const RECHECK_DELAY = 50;

/** Reports when its children enter or leave the visible part of the list around them. */
export function ViewportAware(props: ViewportAwareProps) {
  const events = useContext(ViewportEventContext);
  const view = useRef<View>(null);
  const latest = useRef(props);
  latest.current = props;
  const tracked = useRef<{ layout?: ItemLayout; inViewport: boolean; event?: ViewportEvent }>({
    inViewport: false,
  });

  useEffect(() => {
    if (!events) return;
    const item = tracked.current;

    function report(layout: ItemLayout) {
      const { preTriggerRatio = 0, onViewportEnter, onViewportLeave } = latest.current;
      // uses the latest event, because the list may have scrolled further while the item was measured
      const inViewport = !!item.event && isLayoutInViewport(item.event, layout, preTriggerRatio);
      if (inViewport === item.inViewport) return;
      item.inViewport = inViewport;
      if (inViewport) onViewportEnter?.();
      else onViewportLeave?.(layout);
    }

    function listener(event: ViewportEvent) {
      item.event = event;
      // without `onViewportLeave`, a visible item needs no further checks
      if (item.inViewport && !latest.current.onViewportLeave) return;
      if (item.layout && !event.shouldMeasureLayout) return report(item.layout);
      if (!event.parentHandle) return;
      view.current?.measureLayout(event.parentHandle, (x, y, width, height) => {
        item.layout = { x, y, width, height };
        report(item.layout);
      });
    }

    const { event } = item;
    const recheck = event && setTimeout(() => listener(event), RECHECK_DELAY);
    events.addListener(listener);
    return () => {
      clearTimeout(recheck);
      events.removeListener(listener);
    };
  }, [events]);

  return (
    <View ref={view} collapsable={false} style={props.style}>
      {props.children}
    </View>
  );
}
