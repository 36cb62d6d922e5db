import {
  cloneElement,
  type ReactElement,
  type Ref,
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';
import { ViewportEventContext, ViewportEvents } from './ViewportEvents';

interface ListProps {
  readonly ref?: Ref<ScrollView>;
  readonly onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  readonly onLayout?: (event: LayoutChangeEvent) => void;
  readonly onContentSizeChange?: (width: number, height: number) => void;
  readonly scrollEventThrottle?: number;
  readonly scrollEnabled?: boolean;
}

/**
 * Tells the items of the list inside it which part of the list is visible. If this list does not scroll and
 * lies in another tracked list, the outer tracker tells the items instead.
 */
export function ViewportTracker({ children: list }: { children: ReactElement<ListProps> }) {
  const outerEvents = useContext(ViewportEventContext);
  const [events] = useState(() => new ViewportEvents(true));
  const listRef = useRef<ScrollView>(null);
  const viewport = useRef({ offsetX: 0, offsetY: 0, width: 0, height: 0 });

  useImperativeHandle(list.props.ref, () => listRef.current as ScrollView, []);

  // also runs when a hidden screen is shown again, because browsers reset the scroll position of hidden lists
  useLayoutEffect(() => {
    const { offsetY } = viewport.current;
    if (offsetY > 0) listRef.current?.scrollTo({ y: offsetY, animated: false });
  }, []);

  function notify(change: Partial<typeof viewport.current>, shouldMeasureLayout: boolean) {
    Object.assign(viewport.current, change);
    if (!viewport.current.height) return;
    const parentHandle = listRef.current?.getNativeScrollRef() as View | null;
    events.notify({ ...viewport.current, parentHandle, shouldMeasureLayout });
  }

  if (outerEvents && list.props.scrollEnabled === false) return list;

  const followed = cloneElement(list, {
    ref: listRef,
    scrollEventThrottle: 16,
    onScroll(event) {
      list.props.onScroll?.(event);
      const { x, y } = event.nativeEvent.contentOffset;
      notify({ offsetX: x, offsetY: y }, false);
    },
    onLayout(event) {
      list.props.onLayout?.(event);
      const { width, height } = event.nativeEvent.layout;
      notify({ width, height }, true);
    },
    // when a row changes its height or disappears, all rows below it move
    onContentSizeChange(width, height) {
      list.props.onContentSizeChange?.(width, height);
      notify({}, true);
    },
  });
  return <ViewportEventContext value={events}>{followed}</ViewportEventContext>;
}
