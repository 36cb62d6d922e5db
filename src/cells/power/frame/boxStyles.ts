/*
 * Turns an element's settings into style objects for the view trees: margins, paddings, shadow and
 * a place on the picture. For the place, placed joins the position from getPositionStyles with the
 * margins, which then act as the distance from the chosen corner.
 */
import type { Settings } from '../../../core/manifest/types';
import type { ElementStyle } from '../../engine/types';
import type { MARGINS, PADDINGS, PLACE, SHADOW } from './sharedFields';

/** `zIndex` values: the cell's picture, its overlay, badges and labels, and elements above all of these. */
export const Z_INDEX_LEVEL = [0, 10, 100, 1000] as const;

/**
 * Sides that the element's field list lacks become undefined.
 */
export const margins = (element: Partial<Settings<typeof MARGINS>>): ElementStyle => ({
  marginTop: element.margin_top,
  marginRight: element.margin_right,
  marginBottom: element.margin_bottom,
  marginLeft: element.margin_left,
});

export const paddings = (element: Partial<Settings<typeof PADDINGS>>): ElementStyle => ({
  paddingTop: element.padding_top,
  paddingRight: element.padding_right,
  paddingBottom: element.padding_bottom,
  paddingLeft: element.padding_left,
});

/**
 * The opacity setting is a percentage: 30 gives 0.3.
 */
export const shadow = (element: Settings<typeof SHADOW>): ElementStyle => ({
  elevation: element.elevation,
  shadowColor: element.shadow_color,
  shadowRadius: element.shadow_radius,
  shadowOpacity: element.shadow_opacity / 100,
  shadowOffset: { width: element.shadow_offset_width, height: element.shadow_offset_height },
});

/** Places an element on the picture, in the corner or centre that its settings name. */
export const placed = (element: Settings<typeof PLACE>, isRTL: boolean): ElementStyle => ({
  position: 'absolute',
  ...getPositionStyles(element.position, { width: element.width, height: element.height, isRTL }),
  ...margins(element),
});

interface PlacedSize {
  readonly width?: number;
  readonly height?: number;
  readonly isRTL?: boolean;
}

const corners: Readonly<Record<string, ElementStyle>> = {
  top_left: { top: 0, left: 0 },
  top_right: { top: 0, right: 0 },
  bottom_left: { bottom: 0, left: 0 },
  bottom_right: { bottom: 0, right: 0 },
};

export function getPositionStyles(
  position: string,
  { width = 0, height = 0, isRTL = false }: PlacedSize = {},
): ElementStyle | undefined {
  // A position outside the table, such as cell_right, gives undefined, and the spread in placed
  // then adds nothing.
  if (position !== 'center') return corners[position];
  // With left at 50% the box starts in the middle, so a width of 24 needs a shift of -12. In a
  // right-to-left layout, where left and right are swapped, its right edge stands there and the
  // shift is +12.
  const translateX = (isRTL ? width : -width) / 2;
  return { top: '50%', left: '50%', transform: [{ translateX }, { translateY: -height / 2 }] };
}

/** Converts a text alignment into a flexbox alignment. An unknown alignment gives `other`. */
export function mapSelfAlignment(alignment: unknown, other = 'center'): string {
  if (alignment === 'left') return 'flex-start';
  if (alignment === 'right') return 'flex-end';
  return alignment === 'center' ? 'center' : other;
}
