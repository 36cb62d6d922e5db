/*
 * Defines how cells look on televisions and publishes the styles under their ids. Small groups of
 * settings, such as the ring, the card title and the duration, are spread into several complete
 * styles, so a change to one of them reaches each style that contains it. Labels pass through
 * `letters` and `label`, which write the font for every system and then put the name of the
 * element in front. All of this runs once, while the module loads, so each constant must stand
 * above the ones that use it.
 */
import type { CellStyle, CellStyles, Section } from '../../core/types/configuration';
import { svgImage } from '../../host/views/svgImage';
import { cellStyle, family, prefixed } from '../build';
import { cellStyleId } from '../ids';
import { fonts } from '../look';
import { pictureAddress } from '../settings';
import { night } from './theme';

/**
 * These names become the start of the font keys in `letters`, for example `tvos_font_size`. They
 * are not interchangeable with the names in the Header style, which uses `lg_tv` and `samsung_tv`.
 */
const SYSTEMS = ['android', 'tvos', 'samsung', 'lg'];

/** The font settings of a label for every television system. */
const letters = (font: string, size: number): Section =>
  Object.fromEntries(
    SYSTEMS.flatMap((system) => [
      [`${system}_font_family`, font],
      [`${system}_font_size`, size],
      [`${system}_line_height`, Math.round(size * 1.3)],
    ]),
  );

/**
 * The settings are spread after the font, so a caller could replace a font key as well. The size
 * also decides the line height: 26 gives Math.round(33.8) = 34, and 18 gives 23.
 */
const label = (element: string, font: string, size: number, settings: Section): Section =>
  prefixed(element, { ...letters(font, size), ...settings });

/**
 * Passing the same colour twice keeps a label unchanged on focus, as the Show style does. The keys
 * have no element name yet, so the result belongs inside `label`.
 */
const onFocus = (normal: string, focused: string): Section => ({
  font_color: normal,
  font_color_focused: focused,
});

/** A ring around the picture, with a gap between the ring and the picture. */
const ring: Section = {
  image_corner_radius: 20,
  image_border_corner_radius: 30,
  image_border_size: 5,
  image_focused_border_color: night.sun,
  ...family(['image_margin_top', 'image_margin_right', 'image_margin_bottom', 'image_margin_left'], 5),
};

/**
 * Card uses this directly; Film and Episode get it through `film`. The side margins of 12 are the
 * same as those of the second label in `film`, which keeps both lines of text aligned.
 */
const cardTitle = label('text_label_1', fonts.title, 26, {
  ...onFocus(night.moon, night.sun),
  ...family(['margin_left', 'margin_right'], 12),
  margin_top: 8,
});

/**
 * Has no focused colour, so it sets the same text colour for both states. The background is the
 * colour #141c3a that `shade` also uses, here at 85 percent, so that the text stays readable on a
 * bright picture.
 */
const duration = label('runtime_label', fonts.title, 18, {
  enable: true,
  font_color: night.moon,
  background_color: 'rgba(20, 28, 58, 0.85)',
  corner_radius: '14',
  ...family(['padding_left', 'padding_right'], 12),
});

/**
 * Only Episode spreads these settings. The margins are for the top and right sides because the
 * position is `top_right`; moving the badge to another corner means changing those two keys too.
 */
const locks: Section = {
  lock_badge_switch: true,
  lock_badge_position: 'top_right',
  locked_badge: pictureAddress('icons/round/lock.png'),
  unlocked_badge: svgImage('0 0 1 1', ''),
  ...family(['lock_badge_width', 'lock_badge_height'], 44),
  ...family(['lock_badge_margin_top', 'lock_badge_margin_right'], 12),
};

/**
 * Card title, a second line and the duration, shared by Film and Episode. The three parts set keys
 * of different elements, so their order has no effect.
 */
const film: Section = {
  ...cardTitle,
  ...label('text_label_2', fonts.text, 20, {
    ...onFocus(night.haze, night.moon),
    ...family(['margin_left', 'margin_right'], 12),
  }),
  ...duration,
};

/** A dark gradient over the picture, on which a white title is always readable. */
const shade = svgImage(
  '0 0 16 9',
  `<defs><linearGradient id="a" x2="0" y2="1"><stop offset=".4" stop-color="#141c3a" stop-opacity="0"/><stop offset="1" stop-color="#141c3a" stop-opacity=".92"/></linearGradient></defs><rect width="16" height="9" fill="url(#a)"/>`,
);

/**
 * The keys are the names that the television screens give as `cell`, so rename them in both
 * places. Outer corners follow from inner ones: in `ring`, 20 for the picture plus a gap of 5 and
 * a border of 5 makes 30, and in Poster 26 plus 6 makes 32. Ticket turns its text to `night.sky`
 * on focus because its background then becomes `night.moon`, the text's normal colour. Its badge
 * margin of 54 centres a badge of 72 beside a picture of 320 by 180.
 */
const styles: Readonly<Record<string, CellStyle>> = {
  Card: cellStyle('cell_1_tv', {
    styles: { ...cardTitle, text_label_2_switch: false },
    assets: { ...ring, content_badge_switch: false },
  }),
  Film: cellStyle('cell_1_tv', { styles: film, assets: { ...ring, content_badge_switch: false } }),
  Episode: cellStyle('cell_1_tv', {
    styles: film,
    assets: { ...ring, ...locks, content_badge_switch: false },
  }),
  Ticket: cellStyle('cell_2_tv', {
    styles: {
      cell_corner_radius: '32',
      cell_background_color: night.hill,
      cell_focused_background_color: night.moon,
      ...family(['cell_padding_top', 'cell_padding_right', 'cell_padding_bottom', 'cell_padding_left'], 14),
      ...label('text_label_1', fonts.title, 28, onFocus(night.moon, night.sky)),
      ...label('text_label_2', fonts.text, 21, {
        ...onFocus(night.haze, 'rgba(20, 28, 58, 0.7)'),
        margin_top: 6,
        number_of_lines: 2,
      }),
      ...duration,
    },
    assets: {
      image_width: 320,
      image_corner_radius: '22',
      image_border_size: 0,
      image_margin_right: 28,
      content_badge_switch: false,
      cell_badge_switch: true,
      cell_badge_default: pictureAddress('icons/soft/play.png'),
      cell_badge_focused: pictureAddress('icons/round/play-filled.png'),
      ...family(['cell_badge_width', 'cell_badge_height'], 72),
      ...family(['cell_badge_margin_left', 'cell_badge_margin_right'], 20),
      cell_badge_margin_top: 54,
    },
  }),
  Poster: cellStyle('cell_3_tv', {
    styles: {
      cell_corner_radius: '26',
      cell_border_corner_radius: '32',
      cell_border_size: 6,
      cell_focused_border_color: night.sun,
      ...label('bottom_text_label_1', fonts.title, 34, onFocus(night.moon, night.sun)),
      ...label('bottom_text_label_2', fonts.text, 22, onFocus(night.moon, night.moon)),
    },
    assets: { image_overlay: shade, content_badge_switch: false },
  }),
  Show: cellStyle('cell_2_tv', {
    styles: {
      ...label('text_label_1', fonts.title, 56, onFocus(night.moon, night.moon)),
      ...label('text_label_2', fonts.text, 28, onFocus(night.haze, night.haze)),
      text_label_2_number_of_lines: 3,
      tv_buttons_container_buttons_enabled: true,
      tv_buttons_container_position: 'text_label_2',
      tv_buttons_container_margin_top: 36,
      ...prefixed('tv_buttons_button_1', {
        button_enabled: true,
        assign_action: 'local_storage_favourites_action',
        background_color: night.hill,
        focused_background_color: night.sun,
        ...label('label_1', fonts.title, 24, { focused_font_color: night.sky }),
      }),
    },
    assets: {
      image_width: 640,
      image_corner_radius: '28',
      image_border_size: 0,
      image_margin_right: 56,
      content_badge_switch: false,
    },
  }),
  Header: cellStyle('cell_info_mobile', {
    styles: {
      group_info_background_color: night.clear,
      ...family(['group_info_padding_left', 'group_info_padding_right'], 90),
      group_info_padding_bottom: 12,
      title_text_font_color: night.moon,
      ...family(
        ['tvos', 'android', 'lg_tv', 'samsung_tv'].map(
          (system) => `title_text_family_${system}_font_selector`,
        ),
        fonts.title,
      ),
      button_element_switch: false,
      button_text_switch: false,
      button_icon_switch: false,
    },
    assets: { badge_asset_switch: false },
  }),
};

/**
 * Replaces each name by its id from `cellStyleId`. If two names gave the same id, the later style
 * would silently replace the earlier one.
 */
export const televisionCellStyles: CellStyles = Object.fromEntries(
  Object.entries(styles).map(([name, style]) => [cellStyleId(name), style]),
);
