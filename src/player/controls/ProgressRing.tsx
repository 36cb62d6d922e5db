/*
 * Draws two circles of the same size over each other and uncovers the upper one by animating its
 * dash offset. One animated value, in percent, starts at the given progress and runs evenly to
 * 100.
 */
import { useEffect, useRef } from 'react';
import { Easing, StyleSheet } from 'react-native';
import { Animated } from '../../host/motion/animated';
import { Circle, Svg } from '../../host/views/drawing';

interface ProgressRingProps {
  readonly percentsOfComplete: number;
  /** In seconds. */
  readonly totalDuration: number;
  readonly progressColor?: string;
  readonly totalColor?: string;
}

const SIDE = 40;
const STROKE = 2;
/**
 * Half of the stroke lies outside the radius: 19 + 1 reaches the edge of the 40 wide square
 * without being cut off.
 */
const RADIUS = (SIDE - STROKE) / 2;
/**
 * The circumference serves as the length of the single dash. An offset of the full length hides
 * the dash, and at 25 percent an offset of 0.75 × `LENGTH` leaves a quarter visible.
 */
const LENGTH = 2 * Math.PI * RADIUS;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** A ring that fills until the next item plays. Later changes of `percentsOfComplete` are ignored. */
export function ProgressRing(props: ProgressRingProps) {
  const { percentsOfComplete, totalDuration, progressColor, totalColor } = props;
  const percent = useRef(new Animated.Value(percentsOfComplete)).current;

  useEffect(() => {
    const duration = totalDuration * 1000;
    const filling = Animated.timing(percent, {
      toValue: 100,
      duration,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    filling.start();
    return () => filling.stop();
  }, [percent, totalDuration]);

  const ring = { cx: SIDE / 2, cy: SIDE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' };
  return (
    <Svg width={SIDE} height={SIDE} style={styles.fromTop}>
      <Circle {...ring} stroke={totalColor} />
      <AnimatedCircle
        {...ring}
        stroke={progressColor}
        strokeDasharray={LENGTH}
        strokeDashoffset={percent.interpolate({ inputRange: [0, 100], outputRange: [LENGTH, 0] })}
      />
    </Svg>
  );
}

/**
 * SVG starts a circle's stroke at the right, so a quarter turn back moves the start to the top.
 */
const styles = StyleSheet.create({ fromTop: { transform: [{ rotate: '-90deg' }] } });
