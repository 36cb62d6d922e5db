import { useEffect, useRef } from 'react';
import { Easing, Image, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Animated } from '../../../../host/animated';
import { usePlayNextConfiguration } from './usePlayNextConfiguration';

const SIDE = 40;
const STROKE = 2;
const RADIUS = (SIDE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** The ring that fills until the next item plays. It keeps its own time, whatever the countdown tells later. */
export function PlayNextCircle({ percentsOfComplete }: { percentsOfComplete: number }) {
  const { totalDuration, circularProgressColor, circularTotalColor, skipButtonAsset } =
    usePlayNextConfiguration();
  const percent = useRef(new Animated.Value(percentsOfComplete)).current;

  useEffect(() => {
    const duration = totalDuration * 1000;
    Animated.timing(percent, {
      toValue: 100,
      duration,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  }, [percent, totalDuration]);

  const ring = { cx: SIDE / 2, cy: SIDE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' };
  return (
    <View style={styles.layer}>
      <Image source={{ uri: skipButtonAsset }} style={styles.side} />
      <Svg width={SIDE} height={SIDE} style={[StyleSheet.absoluteFill, styles.fromTop]}>
        <Circle {...ring} stroke={circularTotalColor} />
        <AnimatedCircle
          {...ring}
          stroke={circularProgressColor}
          strokeDasharray={LENGTH}
          strokeDashoffset={percent.interpolate({ inputRange: [0, 100], outputRange: [LENGTH, 0] })}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', width: SIDE, height: SIDE },
  side: { width: SIDE, height: SIDE },
  fromTop: { transform: [{ rotate: '-90deg' }] },
});
