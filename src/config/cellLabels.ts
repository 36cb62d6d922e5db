/*
 * Translates a short description of a text label into the settings of a particular cell. The cells
 * use different keys for the same font, size and line height, so `label` looks them up in a table
 * and gives each of them the same value. `off` is its counterpart for labels that a cell shouldn't
 * show.
 */
import type { Section } from '../core/types/configuration';
import { family, prefixed } from './build';
import { colours, fonts } from './look';

/** The keys for a label's font differ from cell to cell. */
const LABEL_KEYS = {
  cell_1_mobile: {
    font: ['family_ios_font_selector', 'family_android_font_selector'],
    size: ['font_size'],
    line: ['line_height'],
  },
  cell_2_mobile: {
    font: ['ios_font_family', 'android_font_family'],
    size: ['ios_font_size', 'android_font_size'],
    line: ['ios_line_height', 'android_line_height'],
  },
  cell_3_mobile: {
    font: ['ios_font_selector', 'android_font_selector'],
    size: ['font_size'],
    line: ['line_height'],
  },
} as const;
type LabelledCell = keyof typeof LABEL_KEYS;

interface Label {
  /**
   * The path of the entry's value to show, such as `title` or `extensions.genre`.
   */
  readonly shows: string;
  readonly size: number;
  readonly colour?: string;
  readonly font?: string;
  /**
   * Further settings are passed on under the element's name, so `margin_top` becomes
   * `text_label_1_margin_top`.
   */
  readonly [setting: string]: unknown;
}

/**
 * The values that can be chosen by name. Others, such as `extensions.genre`, get the key `other`
 * and are found through `custom_data_key`.
 */
const DATA_KEYS = ['title', 'summary', 'published', 'updated', 'author.name', 'extensions.section'];
/**
 * Nine names, from `top_text_label_1` to `bottom_text_label_3`.
 */
export const LABELS_OVER_PICTURE = ['top', 'center', 'bottom'].flatMap((place) =>
  [1, 2, 3].map((number) => `${place}_text_label_${number}`),
);
export const LABELS_BELOW_PICTURE = ['text_label_1', 'text_label_2', 'text_label_3'];

export function off(elements: readonly string[]): Section {
  return Object.fromEntries(elements.map((element) => [`${element}_switch`, false]));
}

export function label(
  cell: LabelledCell,
  element: string,
  { shows, size, colour = colours.ink, font = fonts.title, ...settings }: Label,
): Section {
  const keys = LABEL_KEYS[cell];
  // The line height follows from the size: 16 * 1.35 = 21.6 becomes 22. `settings` comes last, so
  // a caller can override any of the values above it.
  return prefixed(element, {
    switch: true,
    data_key: DATA_KEYS.includes(shows) ? shows : 'other',
    custom_data_key: shows,
    ...family(
      ['font_color', 'font_color_focused', 'font_color_selected', 'font_color_focused_selected'],
      colour,
    ),
    ...family(keys.font, font),
    ...family(keys.size, size),
    ...family(keys.line, Math.round(size * 1.35)),
    ...settings,
  });
}
