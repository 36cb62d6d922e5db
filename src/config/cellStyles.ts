import type { CellStyle, CellStyles, Section } from '../core/types/configuration';
import { cellStyle, type Device, family, prefixed } from './build';
import { settingsCellStyles } from './cellSettings';
import { cellStyleId } from './ids';
import { colours, fonts } from './look';
import { pictureAddress } from './settings';

/** Each mobile cell has its own way to name the letters of a label. */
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
  readonly shows: string;
  readonly size: number;
  readonly colour?: string;
  readonly font?: string;
  readonly [setting: string]: unknown;
}

const DATA_KEYS = ['title', 'summary', 'published', 'updated', 'author.name', 'extensions.section'];
const LABELS_OVER_PICTURE = ['top', 'center', 'bottom'].flatMap((place) =>
  [1, 2, 3].map((number) => `${place}_text_label_${number}`),
);
const LABELS_BELOW_PICTURE = ['text_label_1', 'text_label_2', 'text_label_3'];

/** A white card with round corners that floats a little. */
const card: Section = {
  cell_background_color: colours.card,
  cell_background_color_focused: 'rgba(255, 236, 200, 1)',
  cell_corner_radius: 22,
  cell_elevation: 3,
  cell_shadow_color: colours.shade,
  cell_shadow_opacity: 14,
  cell_shadow_offset_width: 0,
  cell_shadow_offset_height: 4,
  cell_shadow_radius: 10,
};

const favouriteButton: Section = prefixed('action', {
  switch: true,
  identifier: 'local_storage_favourites_action',
  position: 'top_right',
  ...family(['width', 'height'], 34),
  ...family(['margin_top', 'margin_right'], 6),
});
const favouriteIcons: Section = {
  selected_action_icon: pictureAddress('icons/round/heart-filled.png'),
  unselected_action_icon: pictureAddress('icons/soft/heart.png'),
};

const downloadButton = prefixed('action', {
  identifier: 'offline-content-button',
  position: 'cell_right',
  asset_flavour: 'flavour_2',
});

const runtime = prefixed('runtime', {
  switch: true,
  font_color: colours.card,
  font_family_ios_font_selector: fonts.text,
  font_family_android_font_selector: fonts.text,
  background_color: 'rgba(13, 26, 53, 0.72)',
  corner_radius: 9,
  ...family(['padding_left', 'padding_right'], 8),
  ...family(['padding_top', 'padding_bottom'], 2),
  ...family(['margin_right', 'margin_bottom'], 8),
});

const placeholder: Section = { image_placeholder_color: 'rgba(255, 226, 178, 1)' };

const rowSpacing = family(
  ['cell_padding_top', 'cell_padding_right', 'cell_padding_bottom', 'cell_padding_left'],
  9,
);

const rowLabels: Section = {
  ...label('cell_2_mobile', 'text_label_1', {
    shows: 'title',
    size: 16,
    margin_bottom: 3,
    number_of_lines: 2,
  }),
  ...label('cell_2_mobile', 'text_label_2', {
    shows: 'summary',
    size: 14,
    font: fonts.text,
    colour: colours.softInk,
    number_of_lines: 2,
  }),
};

export const cellStyles = stylesFor('phone');
export const tabletCellStyles = stylesFor('tablet');

function stylesFor(device: Device): CellStyles {
  const onTablet = device === 'tablet';
  const styles: Readonly<Record<string, CellStyle>> = {
    'Picture with rounded corners': cellStyle('cell_3_mobile', {
      styles: { ...off(LABELS_OVER_PICTURE), cell_corner_radius: 22 },
      assets: {
        ...placeholder,
        image_key: onTablet ? 'image_base' : 'thumbnail-small',
        image_aspect_ratio: '16x9',
        image_aspect_ratio_custom: onTablet ? '16x10' : '',
        content_badge_switch: false,
      },
    }),
    Picture: cellStyle('cell_1_mobile', {
      styles: { ...off(LABELS_BELOW_PICTURE), runtime_switch: false },
      assets: { ...placeholder, image_corner_radius: 22, content_badge_switch: false },
    }),
    Header: header({ title: onTablet ? colours.blue : colours.ink, background: colours.clear }),
    Row: cellStyle('cell_2_mobile', {
      styles: { ...card, ...rowSpacing, ...rowLabels },
      assets: {
        ...placeholder,
        ...rowPicture(onTablet ? 168 : 92),
        image_aspect_ratio: onTablet ? '16x9' : '1x1',
        ...downloadButton,
        action_switch: false,
      },
    }),
    'Download row': cellStyle('cell_2_mobile', {
      styles: { ...card, ...rowSpacing, ...rowLabels },
      assets: { ...placeholder, ...rowPicture(onTablet ? 168 : 112), ...downloadButton, action_switch: true },
    }),
    Card: cellStyle('cell_1_mobile', {
      styles: {
        ...card,
        ...runtime,
        ...family(['cell_padding_top', 'cell_padding_right', 'cell_padding_left'], 7),
        cell_padding_bottom: 12,
        ...off(['text_label_1', 'text_label_3']),
        ...label('cell_1_mobile', 'text_label_2', {
          shows: 'title',
          size: onTablet ? 17 : 15,
          ...family(['margin_left', 'margin_right'], 6),
          margin_top: 9,
        }),
      },
      assets: { ...placeholder, image_corner_radius: 17, ...favouriteButton, ...favouriteIcons },
    }),
    Show: cellStyle('cell_1_mobile', {
      styles: {
        ...card,
        ...off(['text_label_3']),
        ...label('cell_1_mobile', 'text_label_1', {
          shows: 'title',
          size: 16,
          text_alignment: 'center',
          ...family(['margin_left', 'margin_right'], 8),
          ...family(['margin_top'], 10),
          margin_bottom: 2,
        }),
        ...label('cell_1_mobile', 'text_label_2', {
          shows: 'extensions.genre',
          size: 12,
          font: fonts.text,
          colour: colours.coral,
          text_alignment: 'center',
          margin_bottom: 12,
        }),
      },
      assets: { ...placeholder, image_aspect_ratio: '4x3', image_corner_radius: 22 },
    }),
    Poster: cellStyle('cell_3_mobile', {
      styles: {
        ...off(LABELS_OVER_PICTURE),
        cell_corner_radius: 28,
        ...label('cell_3_mobile', 'bottom_text_label_2', {
          shows: 'title',
          size: onTablet ? 26 : 19,
          colour: colours.ink,
          background_color: 'rgba(255, 255, 255, 0.94)',
          corner_radius: 18,
          ...family(['padding_left', 'padding_right'], 16),
          ...family(['padding_top', 'padding_bottom'], 7),
          ...family(['margin_left', 'margin_right', 'margin_bottom'], 14),
        }),
      },
      assets: {
        ...placeholder,
        image_aspect_ratio: onTablet ? 'other' : '16x9',
        image_aspect_ratio_custom: '21x9',
      },
    }),
    ...settingsCellStyles,
    Details: cellStyle('cell_1_mobile', {
      styles: detailsLabels(onTablet),
      assets: { ...placeholder, image_corner_radius: 26, ...favouriteButton, ...favouriteIcons },
    }),
    Notice: cellStyle('cell_1_mobile', {
      styles: detailsLabels(onTablet),
      assets: { ...placeholder, image_corner_radius: 26 },
    }),
  };
  return Object.fromEntries(Object.entries(styles).map(([name, style]) => [cellStyleId(name), style]));
}

function header({ title, background }: { title: string; background: string }): CellStyle {
  return cellStyle('cell_info_mobile', {
    styles: {
      group_info_background_color: background,
      ...family(['group_info_padding_left', 'group_info_padding_right'], 18),
      group_info_padding_top: 14,
      group_info_padding_bottom: 8,
      title_text_font_color: title,
      ...family(
        ['title_text_family_ios_font_selector', 'title_text_family_android_font_selector'],
        fonts.title,
      ),
      ...family(['title_text_ios_font_size', 'title_text_android_font_size'], 21),
      button_element_switch: false,
      button_text_switch: false,
      button_icon_switch: false,
    },
    assets: { badge_asset_switch: false },
  });
}

function detailsLabels(onTablet: boolean): Section {
  return {
    ...off(['text_label_1']),
    ...label('cell_1_mobile', 'text_label_2', {
      shows: 'title',
      size: onTablet ? 28 : 23,
      margin_top: 16,
      number_of_lines: 2,
    }),
    ...label('cell_1_mobile', 'text_label_3', {
      shows: 'summary',
      size: onTablet ? 18 : 16,
      font: fonts.text,
      colour: colours.softInk,
      margin_top: 4,
      number_of_lines: 3,
    }),
  };
}

function rowPicture(width: number): Section {
  return { image_width: width, image_corner_radius: 16, image_margin_right: 14, cell_badge_switch: false };
}

function off(elements: readonly string[]): Section {
  return Object.fromEntries(elements.map((element) => [`${element}_switch`, false]));
}

function label(
  cell: LabelledCell,
  element: string,
  { shows, size, colour = colours.ink, font = fonts.title, ...settings }: Label,
): Section {
  const keys = LABEL_KEYS[cell];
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
