/*
 * Computes the look of the play next overlay from the theme's colours and fonts. The font keys are
 * generated, because the same title and subtitle have separate keys for each device, mode and
 * platform; both helpers run while the module loads and have to stand above the settings.
 */
import type { Section } from '../../core/types/configuration';
import { family } from '../build';
import { colours, fonts } from '../look';

/**
 * Doubles the list, one key for each platform: the five title texts become ten keys, the four
 * subtitles eight.
 */
const fontKeys = (texts: readonly string[]) =>
  texts.flatMap((text) => [`${text}_text_ios_font_family`, `${text}_text_android_font_family`]);
/**
 * Combines two devices with two modes, so `title` gives four names, from
 * `mobile_inline_content_title` to `tablet_full_content_title`.
 */
const contentTexts = (text: string) =>
  ['mobile', 'tablet'].flatMap((device) =>
    ['inline', 'full'].map((mode) => `${device}_${mode}_content_${text}`),
  );

export const playNextSettings: Section = {
  thumbnail_corner_radius: 10,
  circular_progress_color_for_inline_and_fullplayer: colours.sun,
  circular_progress_color_for_miniplayer: colours.sun,
  ...family(fontKeys(['play_next_title', ...contentTexts('title')]), fonts.title),
  ...family(fontKeys(contentTexts('subtitle')), fonts.text),
};
