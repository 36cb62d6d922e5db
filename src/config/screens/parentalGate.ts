/*
 * Builds the options of a gate screen: a look taken from the theme, English texts, and whatever
 * the caller adds. Later keys win over earlier ones, so shared fonts and colours come first,
 * exceptions follow, and the caller's `general` is spread last and can replace each of the general
 * settings.
 */
import type { Section } from '../../core/types/configuration';
import { family, type ScreenOptions } from '../build';
import { colours, fonts } from '../look';
import { pictureAddress } from '../settings';

/**
 * Each text gets the title font for both platforms and the ink colour. `error_message_text` then
 * turns coral, which works only because that line follows the shared colours.
 */
const TEXTS = ['instructions_text', 'error_message_text', 'challenge_text', 'math_answer_text'];
/**
 * Each word serves as key and as text, so `one` becomes `one_text: 'one'`. Another language would
 * need its own words for the same keys.
 */
const NUMBERS = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten'];

/**
 * For example, `keysOf('font_ios')` gives four keys, from `instructions_text_font_ios` to
 * `math_answer_text_font_ios`.
 */
const keysOf = (end: string) => TEXTS.map((text) => `${text}_${end}`);

/** The screen with an arithmetic problem that keeps small children out. */
export const parentalGate = (general: Section = {}): ScreenOptions => ({
  type: 'parent-lock-lm',
  general: {
    background_type: 'Color',
    background_color: colours.paper,
    close_button_image: pictureAddress('icons/round/close.png'),
    close_button_position: 'Left',
    delete_icon_image: pictureAddress('icons/blue/back.png'),
    maximal_multiplier: 9,
    ...family([...keysOf('font_ios'), ...keysOf('font_android')], fonts.title),
    ...family(keysOf('font_color'), colours.ink),
    error_message_text_font_color: colours.coral,
    challenge_text_font_size: 28,
    math_answer_text_font_size: 34,
    math_answer_underline_color: colours.blue,
    keypad_font_ios: fonts.title,
    keypad_font_android: fonts.title,
    keypad_font_size: 26,
    keypad_default_color: colours.ink,
    keypad_default_background_color: colours.card,
    keypad_default_border_color: colours.sun,
    keypad_active_color: colours.card,
    keypad_active_background_color: colours.blue,
    keypad_active_border_color: colours.blue,
    ...general,
  },
  localizations: {
    en: {
      instructions_text: 'Ask a grown-up to help',
      error_message_text: 'Not quite. Try this one',
      multiplier_text: 'times',
      ...Object.fromEntries(NUMBERS.map((number) => [`${number}_text`, number])),
    },
  },
});
