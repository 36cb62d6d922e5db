/*
 * Builds the cell styles for phones and for tablets while the module loads. Groups of settings,
 * such as the card, the spacing and the buttons, are spread into the styles that share them. Where
 * two groups set the same key the later one wins, so the order of the spreads is part of the
 * result. `onTablet` chooses the sizes and pictures that differ between the devices, and at the
 * end each style's name is replaced by its id.
 */
import type { CellStyle, CellStyles, Section } from '../core/types/configuration';
import { cellStyle, type Device, family, prefixed } from './build';
import { LABELS_BELOW_PICTURE, LABELS_OVER_PICTURE, label, off } from './cellLabels';
import { settingsCellStyles } from './cellSettings';
import { cellStyleId } from './ids';
import { colours, fonts } from './look';
import { pictureAddress } from './settings';

/** A white card with round corners and a small shadow. */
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

/**
 * `family` works inside `prefixed`: `width` and `height` end up as `action_width` and
 * `action_height`, both 34.
 */
const favouriteButton: Section = prefixed('action', {
  switch: true,
  identifier: 'local_storage_favourites_action',
  position: 'top_right',
  ...family(['width', 'height'], 34),
  ...family(['margin_top', 'margin_right'], 6),
});
/**
 * Kept apart from the button because these keys don't begin with `action_`, so `prefixed` can't
 * make them.
 */
const favouriteIcons: Section = {
  selected_action_icon: pictureAddress('icons/round/heart-filled.png'),
  unselected_action_icon: pictureAddress('icons/soft/heart.png'),
};

/** A button that opens a sheet with the actions for a programme. */
const moreButton = {
  ...prefixed('action', {
    switch: true,
    identifier: 'open-modal-bottom-sheet-cell-action',
    position: 'cell_right',
  }),
  unselected_action_icon: pictureAddress('icons/blue/menu.png'),
};

/**
 * Unlike the other buttons this one doesn't set its switch. Each style that spreads it has to add
 * `action_switch`: `Row` turns it off and `Download row` turns it on.
 */
const downloadButton = prefixed('action', {
  identifier: 'offline-content-button',
  position: 'cell_right',
  asset_flavour: 'flavour_2',
});

/**
 * The label with the running time. These keys belong to the styles of a cell, while the buttons
 * above belong to its assets.
 */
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

/**
 * Belongs in the assets, next to the other settings of the picture.
 */
const placeholder: Section = { image_placeholder_color: 'rgba(255, 226, 178, 1)' };

/**
 * Equal padding on all four sides, shared by the styles that show a picture beside the texts on a
 * card.
 */
const rowSpacing = family(
  ['cell_padding_top', 'cell_padding_right', 'cell_padding_bottom', 'cell_padding_left'],
  9,
);

/**
 * The settings are made for `cell_2_mobile` and fit no other cell, because the font keys differ.
 * The title gets a line height of 22 and the summary, at 14 * 1.35 = 18.9, one of 19.
 */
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

/**
 * These calls run while the module loads. The function can stand below because declarations are
 * hoisted, but the constants it uses can't: one that is moved below this line would throw a
 * `ReferenceError`.
 */
export const cellStyles = stylesFor('phone');
export const tabletCellStyles = stylesFor('tablet');

function stylesFor(device: Device): CellStyles {
  const onTablet = device === 'tablet';
  // In a style, `off` has to come before `label`. `Poster` first turns off all nine labels and
  // then turns `bottom_text_label_2` on again; the other way round, its title would be hidden. In
  // the same way `Now playing` moves the favourite button by setting `action_position` after the
  // spread. The names don't depend on the device, so both sets have the same ones.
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
    Header: header(onTablet ? colours.blue : colours.ink, onTablet ? 30 : 18),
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
    Episode: cellStyle('cell_2_mobile', {
      styles: { ...card, ...rowSpacing, ...rowLabels },
      assets: { ...placeholder, ...rowPicture(onTablet ? 168 : 112), ...moreButton },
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
          ...family(['background_color', 'background_color_focused'], 'rgba(255, 255, 255, 0.94)'),
          corner_radius: 18,
          ...family(['padding_left', 'padding_right'], 16),
          ...family(['padding_top', 'padding_bottom'], 7),
          ...family(['margin_left', 'margin_right', 'margin_bottom'], 14),
        }),
      },
      assets: {
        ...placeholder,
        image_key: onTablet ? 'image_large' : 'image_base',
        image_aspect_ratio: '16x9',
      },
    }),
    ...settingsCellStyles,
    Details: details(device, { ...favouriteButton, ...favouriteIcons }),
    Notice: details(device, {}),
    'Now playing': cellStyle('cell_2_mobile', {
      styles: largeLabels('cell_2_mobile', ['text_label_1', 'text_label_2'], onTablet),
      assets: {
        ...favouriteButton,
        ...favouriteIcons,
        ...family(['image_switch', 'cell_badge_switch'], false),
        image_margin_right: 0,
        action_position: 'cell_right',
      },
    }),
  };
  // `component` makes the id from its `cell` option with the same function. A style that is
  // renamed here must be renamed there too, or the component points to an id that doesn't exist.
  return Object.fromEntries(Object.entries(styles).map(([name, style]) => [cellStyleId(name), style]));
}

/**
 * Makes the style of a heading above other components. `title` is the colour of its text and
 * `side` the padding to its left and right. The font and its size are set under the keys of both
 * iOS and Android, and the button and the badge are turned off.
 */
function header(title: string, side: number): CellStyle {
  return cellStyle('cell_info_mobile', {
    styles: {
      group_info_background_color: colours.clear,
      ...family(['group_info_padding_left', 'group_info_padding_right'], side),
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

/** A programme with large texts. The picture is above the texts on phones, and beside them on tablets. */
function details(device: Device, button: Section): CellStyle {
  // On phones the texts use the second and third label, so the first one has to be turned off.
  // `largeLabels` gives the title no top margin, which is why it is added here, to keep the title
  // off the picture.
  if (device === 'phone') {
    return cellStyle('cell_1_mobile', {
      styles: {
        text_label_1_switch: false,
        ...largeLabels('cell_1_mobile', ['text_label_2', 'text_label_3'], false),
        text_label_2_margin_top: 16,
      },
      assets: { ...placeholder, image_corner_radius: 26, ...button },
    });
  }
  // The corner radius and the margin must follow `rowPicture`, which sets them to 16 and 14 for
  // the smaller pictures in rows. `button` comes last and is empty for `Notice`, which therefore
  // gets no settings for a button.
  return cellStyle('cell_2_mobile', {
    styles: largeLabels('cell_2_mobile', ['text_label_1', 'text_label_2'], true),
    assets: {
      ...placeholder,
      ...rowPicture(360),
      image_corner_radius: 26,
      image_margin_right: 28,
      ...button,
    },
  });
}

/**
 * Makes a large title and a summary for either kind of cell. The caller names the two labels,
 * because a phone's details use the second and third and the other styles the first and second.
 * The cell's type is taken from `label`, so a cell that is added to its table is accepted here as
 * well.
 */
function largeLabels(
  cell: Parameters<typeof label>[0],
  [title, summary]: readonly [title: string, summary: string],
  onTablet: boolean,
): Section {
  // On tablets the line heights are 38 for the title and 24 for the summary, and on phones 31 and
  // 22.
  return {
    ...label(cell, title, { shows: 'title', size: onTablet ? 28 : 23, number_of_lines: 2 }),
    ...label(cell, summary, {
      shows: 'summary',
      size: onTablet ? 18 : 16,
      font: fonts.text,
      colour: colours.softInk,
      margin_top: 4,
      number_of_lines: 3,
    }),
  };
}

/**
 * The settings for a picture beside the texts. Only the width differs between the rows; a style
 * that needs another radius or margin has to set it after spreading this.
 */
function rowPicture(width: number): Section {
  return { image_width: width, image_corner_radius: 16, image_margin_right: 14, cell_badge_switch: false };
}
