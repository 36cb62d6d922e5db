/*
 * Defines how the controls fade, shift and scale. A style here is a function that turns an
 * animated value, 0 for hidden and 1 for shown, into a view style. `preset` joins one such style
 * with durations, delays and the shared easing, and uses the style for both directions.
 */
import { Easing } from 'react-native';
import type { AnimatedStyle, AnimationConfig } from '../../../core/layout/AnimatedInOut';
import type { Animated } from '../../../host/motion/animated';

/**
 * In milliseconds, like the other times here.
 */
export const IN_DURATION = 400;
export const OUT_DURATION = 350;
const DELAY = 100;
/**
 * `Easing.in` runs a curve forwards, so the Bézier curve applies unchanged.
 */
const easing = Easing.in(Easing.bezier(0.25, 0.1, 0.25, 1));

/**
 * For `shifted(-10)`, the value 0.5 gives a shift of -5.
 */
const between = (value: Animated.Value, hidden: number, shown: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [hidden, shown] });
const shifted =
  (from: number): AnimatedStyle =>
  (value) => ({ opacity: value, transform: [{ translateY: between(value, from, 0) }] });
const scaled =
  (from: number): AnimatedStyle =>
  (value) => ({ opacity: value, transform: [{ scale: between(value, from, 1) }] });

export const fadeInOpacityStyles: AnimatedStyle = (value) => ({ opacity: value });
export const fadeInFromTopStyles = shifted(-10);
export const fadeInFromBottomStyles = shifted(10);
export const fadeInScaleStyles = scaled(0.5);
export const fadeOutScaleStyles = scaled(1.3);

const preset = (style: AnimatedStyle, { inDelay = 0, outDelay = 0 } = {}): AnimationConfig => ({
  in: { style, duration: IN_DURATION, delay: inDelay, easing },
  out: { style, duration: OUT_DURATION, delay: outDelay, easing },
});

export const fadeInFromTop = preset(fadeInFromTopStyles, { inDelay: DELAY });
export const FadeInFromBottom = preset(fadeInFromBottomStyles, { inDelay: DELAY });
export const overlayFadeIn = preset(fadeInOpacityStyles);
export const delayedFadeIn = preset(fadeInOpacityStyles, { inDelay: DELAY });
/**
 * The delay lies on the way out: the overlay stays fully visible for 100 ms before it fades.
 */
export const languageOverlayFadeIn = preset(fadeInOpacityStyles, { outDelay: DELAY });
