/*
 * Builds the icon images from path data. Small helpers write the SVG elements, DRAWINGS combines
 * them on a 40 by 40 canvas, and inColour makes a complete set in one colour. Both sets are made
 * when the module loads and have the same names, so a button can switch between them by key.
 */
import { svgImage } from '../../../../host/views/svgImage';

const LIGHT = '#efefef';
const DARK = '#14182a';

const line = (path: string, width = 2.6): string =>
  `<path d="${path}" fill="none" stroke="currentColor" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const solid = (path: string, edge = 2.4): string =>
  `<path d="${path}" fill="currentColor" stroke="currentColor" stroke-width="${edge}" stroke-linejoin="round"/>`;
/**
 * The pause bars span 10.5 to 17.5 and 22.5 to 29.5, which centres the pair at 20.
 */
const bar = (x: number): string =>
  `<rect x="${x}" y="8" width="7" height="24" rx="2.6" fill="currentColor"/>`;

const DRAWINGS = {
  rwdIcon: solid('M19 11L8 20L19 29Z') + solid('M31 11L20 20L31 29Z'),
  fwdIcon: solid('M9 11L20 20L9 29Z') + solid('M21 11L32 20L21 29Z'),
  playIcon: solid('M14.5 10L30 20L14.5 30Z', 3.6),
  pauseIcon: bar(10.5) + bar(22.5),
  backIcon: line('M18 10L8 20L18 30M9 20H32', 3.4),
  subtitleIcon: line(
    'M10 9H30a4 4 0 0 1 4 4V25a4 4 0 0 1-4 4H20L14 34V29H10a4 4 0 0 1-4-4V13a4 4 0 0 1 4-4ZM12 17H18M22 17H28M12 23H22M26 23H28',
  ),
  close: line('M11 11L29 29M29 11L11 29', 3.4),
  checkmark: line('M12.5 20.5L18 26L28 14.5', 3),
} as const;

export type IconName = keyof typeof DRAWINGS;

/**
 * A drawing may contain currentColor several times, rwdIcon four times, so all occurrences must be
 * replaced.
 */
const inColour = (colour: string) =>
  Object.fromEntries(
    Object.entries(DRAWINGS).map(([name, drawing]) => [
      name,
      svgImage('0 0 40 40', drawing.replaceAll('currentColor', colour)),
    ]),
  ) as Record<IconName, string>;

export const icons = inColour(LIGHT);
/** Icons for a focused button, which has a light background. */
export const darkIcons = inColour(DARK);
