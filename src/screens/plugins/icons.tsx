/*
 * Turns short path strings into icon components that share one set of props. `drawn` takes the
 * shape once and returns the component, and the exported icons are its results, created when the
 * module loads. Two of the shapes depend on the platform, which is settled at that moment too.
 */
import { platformSelect } from '../../core/utils/platform';
import { G, Path, Svg } from '../../host/views/drawing';

export interface IconProps {
  readonly width?: number;
  readonly height?: number;
  readonly fill?: string;
  readonly opacity?: number;
}

interface Drawing {
  readonly lines?: string;
  readonly areas?: string;
}

/**
 * The view box stays at `side` whatever size is asked for, so `width` and `height` scale the
 * shape. `fill` colours both the areas and the strokes.
 */
const drawn =
  (side: number, { lines, areas }: Drawing, lineWidth = 2.2) =>
  ({ width = side, height = side, fill = '#000', opacity = 1 }: IconProps) => (
    <Svg width={width} height={height} viewBox={`0 0 ${side} ${side}`}>
      <G opacity={opacity}>
        {areas ? <Path d={areas} fill={fill} /> : null}
        {lines ? (
          <Path
            d={lines}
            fill="none"
            stroke={fill}
            strokeWidth={lineWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ) : null}
      </G>
    </Svg>
  );

/**
 * Two half circles make the dot, because an arc that ends where it starts draws nothing. `dot(20,
 * 13, 2)` starts at 18 13, goes 4 to the right and then 4 back.
 */
const dot = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

const dots = platformSelect({
  android: dot(20, 13, 2) + dot(20, 20, 2) + dot(20, 27, 2),
  default: dot(13, 20, 2) + dot(20, 20, 2) + dot(27, 20, 2),
});

const sharing: Drawing = platformSelect({
  android: { areas: dot(14, 20, 2.8) + dot(26, 13, 2.8) + dot(26, 27, 2.8), lines: 'M26 13L14 20L26 27' },
  default: { lines: 'M20 23V10M16 14L20 10L24 14M16.5 17.5H13V29H27V17.5H23.5' },
});

export const BackButtonIcon = drawn(40, { lines: 'M23 12.5L15.5 20L23 27.5' });
export const ForwardButtonIcon = drawn(40, { lines: 'M17 12.5L24.5 20L17 27.5' });
export const CloseButtonIcon = drawn(40, { lines: 'M13.5 13.5L26.5 26.5M26.5 13.5L13.5 26.5' });
export const MoreButtonIcon = drawn(40, { areas: dots });
export const ShareButtonIcon = drawn(40, sharing);
export const ReloadIcon = drawn(40, { lines: 'M27 15A8.6 8.6 0 1 0 28.6 20M27.6 10.5V15.4H22.7' });
/**
 * Drawn on a grid of 12 instead of 40, so the default line width of 2.2 would be too heavy.
 */
export const HttpIcon = drawn(
  12,
  { areas: 'M3 5.2H9V10.6H3Z', lines: 'M3 5.2H9V10.6H3ZM4.2 5.2V3.4A1.8 1.8 0 0 1 7.8 3.4V5.2' },
  1,
);
