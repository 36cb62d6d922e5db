import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from '../../host/views/drawing';

interface Point {
  readonly x: number;
  readonly y: number;
}

interface GradientProps {
  /** `offset` is the position of the colour, from 0 (start) to 1 (end). */
  readonly stops: readonly { readonly offset: number; readonly color: string; readonly opacity: number }[];
  readonly start?: Point;
  readonly end?: Point;
}

/** Fills its parent with a colour gradient, by default from top to bottom. */
export function Gradient({ stops, start = { x: 0, y: 0 }, end = { x: 0, y: 1 } }: GradientProps) {
  const id = useId();
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} pointerEvents="none">
      <Defs>
        <LinearGradient id={id} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
          {stops.map(({ offset, color, opacity }) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
