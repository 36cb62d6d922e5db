import type { CellStyle } from '../core/types/configuration';
import { cellStyle, family } from './build';
import { fonts } from './look';
import { pictureAddress } from './settings';

const cells = { Above: 'cell_1_mobile', Beside: 'cell_2_mobile', Behind: 'cell_3_mobile' } as const;

const everything = {
  styles: {
    runtime_switch: true,
    cell_corner_radius: 16,
    ...family(['center_text_label_2_switch', 'center_text_label_3_switch'], false),
  },
  assets: {
    ...family(['lock_badge_switch', 'action_switch'], true),
    ...family(['action_margin_top', 'action_margin_right'], 4),
    ...family(['action_width', 'action_height'], 36),
    video_badge: pictureAddress('icons/round/play.png'),
  },
};

/**
 * Each cell with its initial settings, and with everything that it can show. The style's name tells where the
 * cell has its picture.
 */
export const settingsCellStyles: Readonly<Record<string, CellStyle>> = {
  ...Object.fromEntries(
    Object.entries(cells).flatMap(([place, identifier]) => [
      [place, cellStyle(identifier, {})],
      [`${place}, everything`, cellStyle(identifier, everything)],
    ]),
  ),
  // uses the older keys, which don't tell iOS and Android apart
  'Beside, former keys': cellStyle(cells.Beside, {
    styles: {
      ...family(
        ['text_label_1_family_ios_font_selector', 'text_label_1_family_android_font_selector'],
        fonts.title,
      ),
      text_label_1_font_size: 20,
      text_label_1_line_height: 26,
    },
  }),
};
