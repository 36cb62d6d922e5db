/*
 * Draws a progress line as two coloured parts and a thumb, and turns a drag on the thumb into
 * values from 0 to `maximumValue`. The layout width and `value` give one pixel offset, which
 * places both parts, the thumb and an unpainted touch square around it. `useSlide` works the other
 * way, from pixels back to a value, and reports it through the callbacks. The slider keeps no
 * value of its own: the thumb moves in a drag only if the parent passes the reported value back as
 * `value`.
 */
import { clamp } from 'es-toolkit';
import { useMemo, useRef, useState } from 'react';
import { PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { GlidingView } from '../../../../host/motion/GlidingView';

export interface SliderProps {
  readonly value: number;
  readonly maximumValue: number;
  readonly minimumTrackTintColor?: string;
  readonly maximumTrackTintColor?: string;
  readonly thumbTintColor?: string;
  readonly thumbSize: number;
  readonly thumbOpacity?: number;
  /** Width and height of the touch area around the thumb. */
  readonly thumbTouchSize?: number;
  readonly trackStyle?: ViewStyle;
  readonly disabled?: boolean;
  /** Whether the thumb glides to a new value instead of jumping. */
  readonly animateTransitions?: boolean;
  readonly onSlidingStart?: () => void;
  readonly onValueChange?: (value: number) => void;
  /**
   * Receives the last value both when the finger lifts and when the system takes the gesture away.
   */
  readonly onSlidingComplete?: (value: number) => void;
}

/** A line with a thumb to drag. The line itself ignores touches, so that no stray touch moves the film. */
export function Slider(props: SliderProps) {
  const { value, maximumValue, thumbSize, thumbOpacity = 1, thumbTouchSize = 60 } = props;
  const { disabled = false, animateTransitions = false } = props;
  // Stays 0 until the first `onLayout`, so everything starts at offset 0.
  const [width, setWidth] = useState(0);
  // With a width of 200, a value of 30 out of 120 gives 50. The filled part then starts at 50 -
  // 200 = -150 and shows only its last 50 pixels, while the other part starts at 50 and is cut off
  // at the end of the line. A maximum of 0 gives 0 instead of a division by zero.
  const offset = maximumValue > 0 ? (value / maximumValue) * width : 0;
  const panHandlers = useSlide(props, offset, width);
  /** Both parts are as long as the whole line and are shifted sideways, so that they never overlap. */
  const part: ViewStyle = { position: 'absolute', top: 0, bottom: 0, left: 0, width };
  const line: ViewStyle = { height: 4, borderRadius: 2, ...props.trackStyle };

  return (
    <View
      accessibilityRole="adjustable"
      accessibilityLabel="Progress"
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
          ...around(thumbSize),
          borderRadius: thumbSize / 2,
          opacity: thumbOpacity,
          backgroundColor: props.thumbTintColor,
        }}
      />
      {!disabled && (
        <View
          {...panHandlers}
          testID="player-thumb"
          style={{ ...around(thumbTouchSize), transform: [{ translateX: offset }] }}
        />
      )}
    </View>
  );
}

/** The style of a square whose centre is at the start of the line. */
const around = (side: number): ViewStyle => ({
  position: 'absolute',
  top: '50%',
  left: 0,
  width: side,
  height: side,
  marginLeft: -side / 2,
  marginTop: -side / 2,
});

function useSlide(props: SliderProps, offset: number, width: number) {
  // The offset at the moment of the touch. `dx` counts from there, so adding it to the current
  // offset would count the movement twice once `value` follows the finger.
  const start = useRef(0);
  const latest = useRef({ props, offset, width });
  // Renewed on each render, because the handlers below are created once and would otherwise keep
  // the first props and a width of 0.
  latest.current = { props, offset, width };

  // The responder holds the state of the running gesture, so a new one in the middle of a drag
  // would lose the distance covered.
  return useMemo(() => {
    const valueAt = (x: number) => {
      const { props: current, width: total } = latest.current;
      // With a width of 200 and a maximum of 120, a start of 50 and a `dx` of 30 give 80 / 200 *
      // 120 = 48. Positions beyond the ends are clamped, and a width of 0 gives the value 0.
      return Math.round((clamp(x, 0, total) / (total || 1)) * current.maximumValue);
    };
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      // Refuses to hand the drag to another view that asks for it, such as a scrolling parent.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        start.current = latest.current.offset;
        latest.current.props.onSlidingStart?.();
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
});
