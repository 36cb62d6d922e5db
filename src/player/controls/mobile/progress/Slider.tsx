import { clamp } from 'es-toolkit';
import { useMemo, useRef, useState } from 'react';
import { PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { GlidingView } from './GlidingView';

export interface SliderProps {
  readonly value: number;
  readonly maximumValue: number;
  readonly minimumTrackTintColor?: string;
  readonly maximumTrackTintColor?: string;
  readonly thumbTintColor?: string;
  readonly thumbSize: number;
  readonly thumbOpacity?: number;
  /** Height of the area that takes the finger. */
  readonly thumbTouchSize?: number;
  readonly trackStyle?: ViewStyle;
  readonly disabled?: boolean;
  /** Glides to a new value instead of jumping. */
  readonly animateTransitions?: boolean;
  readonly onSlidingStart?: () => void;
  readonly onValueChange?: (value: number) => void;
  readonly onSlidingComplete?: (value: number) => void;
}

/** A line with a thumb that follows the finger, wherever on the line it is put down. */
export function Slider(props: SliderProps) {
  const { value, maximumValue, thumbSize, thumbOpacity = 1, thumbTouchSize = 60 } = props;
  const { disabled = false, animateTransitions = false } = props;
  const [width, setWidth] = useState(0);
  const offset = maximumValue > 0 ? (value / maximumValue) * width : 0;
  const panHandlers = useSlide(props, width);
  /** As long as the line, and moved along it: the two parts never lie over each other. */
  const part: ViewStyle = { position: 'absolute', top: 0, bottom: 0, left: 0, width };
  const line: ViewStyle = { height: 4, borderRadius: 2, ...props.trackStyle };

  return (
    <View
      accessibilityRole="adjustable"
      accessibilityValue={{ min: 0, max: Math.round(maximumValue), now: Math.round(value) }}
      testID="player-slider"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.slider, { height: line.height }]}
    >
      <View style={[line, styles.track]}>
        <GlidingView
          offset={offset - width}
          isGliding={animateTransitions}
          style={{ ...part, backgroundColor: props.minimumTrackTintColor }}
        />
        <GlidingView
          offset={offset}
          isGliding={animateTransitions}
          style={{ ...part, backgroundColor: props.maximumTrackTintColor }}
        />
      </View>
      <GlidingView
        offset={offset}
        isGliding={animateTransitions}
        style={{
          position: 'absolute',
          top: '50%',
          left: 0,
          width: thumbSize,
          height: thumbSize,
          borderRadius: thumbSize / 2,
          marginLeft: -thumbSize / 2,
          marginTop: -thumbSize / 2,
          opacity: thumbOpacity,
          backgroundColor: props.thumbTintColor,
        }}
      />
      {!disabled && (
        <View
          {...panHandlers}
          style={[styles.touchArea, { height: thumbTouchSize, marginTop: -thumbTouchSize / 2 }]}
        />
      )}
    </View>
  );
}

function useSlide(props: SliderProps, width: number) {
  const start = useRef(0);
  const latest = useRef({ props, width });
  latest.current = { props, width };

  return useMemo(() => {
    const valueAt = (x: number) => {
      const { props: current, width: total } = latest.current;
      return Math.round((clamp(x, 0, total) / (total || 1)) * current.maximumValue);
    };
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        start.current = nativeEvent.locationX;
        latest.current.props.onSlidingStart?.();
        latest.current.props.onValueChange?.(valueAt(start.current));
      },
      onPanResponderMove: (_, { dx }) => latest.current.props.onValueChange?.(valueAt(start.current + dx)),
      onPanResponderRelease: (_, { dx }) =>
        latest.current.props.onSlidingComplete?.(valueAt(start.current + dx)),
      onPanResponderTerminate: (_, { dx }) =>
        latest.current.props.onSlidingComplete?.(valueAt(start.current + dx)),
    });
    return panHandlers;
  }, []);
}

const styles = StyleSheet.create({
  slider: { flexGrow: 1, justifyContent: 'center' },
  track: { overflow: 'hidden' },
  touchArea: { position: 'absolute', top: '50%', left: 0, right: 0 },
});
