import type { Ref } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';

/** In a mirrored page rows scroll to offsets below zero. Lists want the way from where the row starts. */
export const renderRowScroller = (props: ScrollViewProps) => <RowScroller {...props} />;

const RowScroller = ({ onScroll, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView {...props} onScroll={(event) => onScroll?.(countedFromStart(event))} />
);

function countedFromStart(event: NativeSyntheticEvent<NativeScrollEvent>): typeof event {
  const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
  const nativeEvent = {
    contentOffset: { x: Math.abs(contentOffset.x), y: contentOffset.y },
    contentSize,
    layoutMeasurement,
  } as NativeScrollEvent;
  return { ...event, nativeEvent };
}
