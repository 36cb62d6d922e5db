/*
 * Draws two circles on the same path, a full one beneath and a partly hidden one for the progress
 * above it.
 */
import { StyleSheet } from 'react-native';
import { Circle, Svg } from '../../../host/views/drawing';

export interface RingProps {
  readonly diameter: number;
  readonly thickness: number;
  readonly totalColor: string;
  readonly currentColor: string;
}

/** A ring that fills from the top. `fill` is a percentage. */
export function Ring({ diameter, thickness, totalColor, currentColor, fill }: RingProps & { fill: number }) {
  // A stroke lies half outside its path, so the radius is reduced to fit. A diameter of 24 and a
  // thickness of 4 give 10, and the outer edge is at 12.
  const radius = (diameter - thickness) / 2;
  // The dash is as long as the circle, and the offset hides the rest of it. With radius 10 the
  // length is about 62.8, so a fill of 25 gives an offset of about 47.1 and leaves 15.7 visible.
  const length = 2 * Math.PI * radius;
  const circle = { cx: diameter / 2, cy: diameter / 2, r: radius, strokeWidth: thickness, fill: 'none' };
  return (
    <Svg width={diameter} height={diameter} style={styles.fromTop}>
      <Circle {...circle} stroke={totalColor} />
      <Circle
        {...circle}
        stroke={currentColor}
        strokeDasharray={length}
        strokeDashoffset={length * (1 - fill / 100)}
      />
    </Svg>
  );
}

/**
 * SVG starts a circle's stroke at the right-hand side, so a quarter turn back moves the start to
 * the top.
 */
const styles = StyleSheet.create({ fromTop: { transform: [{ rotate: '-90deg' }] } });
