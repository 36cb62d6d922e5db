/*
 * Draws each icon name in four styles, keyed by output directory. The icon functions return
 * addresses, which `svgMarkup` turns into markup.
 */
import { barIcon, iconNames, plainIcon, roundIcon, softIcon } from '../../../src/config/drawings/icons';
import { svgMarkup } from '../../../src/host/views/svgImage';
import type { Drawing } from './photograph';

/**
 * Falls back to empty markup when `svgMarkup` finds none, so `svg` is a string in either case.
 */
export const drawingOf = (name: string, address: string): Drawing => ({
  name,
  svg: svgMarkup(address) ?? '',
});

const drawn = (icon: (name: (typeof iconNames)[number]) => string): readonly Drawing[] =>
  iconNames.map((name) => drawingOf(name, icon(name)));

/** The icons, by the directory that they are written to. */
export const iconSets = (): Readonly<Record<string, readonly Drawing[]>> => ({
  icons: drawn((name) => plainIcon(name, '#ffffff')),
  'icons/blue': drawn(barIcon),
  'icons/round': drawn(roundIcon),
  'icons/soft': drawn(softIcon),
});
