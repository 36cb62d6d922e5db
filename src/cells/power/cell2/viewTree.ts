/*
 * Turns the settings and state of a cell into a tree of plain view elements: a row of picture,
 * texts and end badge. Values that depend on neither state nor platform mostly come through
 * elementSettings and the manifest's field lists; the others are read by keys put together from
 * strings. Parts that are switched off become null or are filtered out. The action button has two
 * possible containers, and isActionOnImage decides for both.
 */
import { compact } from 'es-toolkit';
import { cellLabelSettings } from '../../../core/manifest/cellLabelRows';
import { elementSettings } from '../../../core/manifest/elementFields';
import type { Settings } from '../../../core/manifest/types';
import type { Section } from '../../../core/types/configuration';
import { platformSelect } from '../../../core/utils/platform';
import { getAspectRatio } from '../../engine/cellUtils';
import type { CellElement, CellState, ElementStyle } from '../../engine/types';
import { mapSelfAlignment, margins, paddings, shadow, Z_INDEX_LEVEL } from '../frame/boxStyles';
import {
  ActionButtonTree,
  BackgroundImage,
  ContentBadge,
  getBadgeUrl,
  ImageOverlay,
  isOn,
  LockBadge,
  Runtime,
} from '../frame/imageElements';
import type { ViewTree, ViewTreeInput } from '../frame/powerCell';
import { MARGINS, PICTURE } from '../frame/sharedFields';
import { entryText } from '../frame/textElements';
import { CELL, CELL_BADGE, PICTURE_BOX } from './manifest';

/**
 * Each name is the prefix of a label's setting keys, and their order is the order from top to
 * bottom.
 */
const LABELS = ['text_label_1', 'text_label_2', 'text_label_3', 'text_label_4'];

/**
 * Becomes part of setting keys, as in text_label_1_ios_font_size.
 */
const platformWord = platformSelect({ ios: 'ios', android: 'android' });

type CellSettings = Settings<typeof CELL>;

/** A picture, up to four labels beside it and a badge at the end, between a line above and a line below. */
export const viewTree: ViewTree = (input) => [
  CellBorder('top', input),
  Cell(input),
  CellBorder('bottom', input),
];

/**
 * The line is a view without content: its thickness is the height and its colour the background.
 * It stands outside the cell's own view, so the cell's paddings and radius do not touch it.
 */
function CellBorder(side: 'top' | 'bottom', { settings, state }: ViewTreeInput): CellElement | null {
  const border = `cell_border_${side}`;
  if (!isOn(settings, border)) return null;
  return {
    type: 'View',
    style: {
      alignSelf: 'stretch',
      height: settings[`${border}_thickness`],
      backgroundColor: settings[withState(`${border}_color`, state)],
      ...margins(elementSettings(settings, border, MARGINS)),
    },
  };
}

/**
 * ImageContainer also gets the cell's settings, because the picture's left corners depend on the
 * cell's radius and paddings.
 */
function Cell(input: ViewTreeInput): CellElement {
  const { settings, state } = input;
  const cell = elementSettings(settings, 'cell', CELL);
  return {
    type: 'View',
    style: {
      flexDirection: 'row',
      borderRadius: cell.corner_radius,
      backgroundColor: settings[withState('cell_background_color', state)],
      ...paddings(cell),
      ...margins(cell),
      ...shadow(cell),
    },
    elements: [ImageContainer(cell, input), TextContainer(input), CellBadgeContainer(input)],
  };
}

/**
 * Nests two views of equal size: the outer one lets the shadow show, and the inner one cuts its
 * content off at the rounded corners. A single view with hidden overflow would lose its shadow on
 * iOS.
 */
function ImageContainer(cell: CellSettings, { settings, isRTL }: ViewTreeInput): CellElement {
  const image = elementSettings(settings, 'image', [...PICTURE, ...PICTURE_BOX]);
  const hasImage = isOn(settings, 'image');
  const aspectRatio = getAspectRatio(image.aspect_ratio, image.aspect_ratio_custom);
  const corners = {
    borderTopRightRadius: image.corner_radius,
    borderBottomRightRadius: image.corner_radius,
    ...mainImageBorderRadiusOverride(cell.corner_radius, image.corner_radius, {
      top: image.margin_top + cell.padding_top,
      bottom: image.margin_bottom + cell.padding_bottom,
      left: image.margin_left + cell.padding_left,
    }),
  };
  // With the image off the width is 0, so the texts move towards its place, but the image margins
  // still count.
  const box = { width: hasImage ? image.width : 0, aspectRatio, ...corners };
  // Level 3 puts both badges above the overlay on level 2. The button is given no zIndex and takes
  // the default of ActionButtonTree, which is level 2.
  const placed = { settings, isRTL, zIndex: Z_INDEX_LEVEL[3] };

  return {
    type: 'View',
    style: {
      ...box,
      alignSelf: 'flex-start', // keeps the picture's ratio when the texts beside it are taller
      overflow: 'visible',
      backgroundColor: image.placeholder_color,
      ...margins(image),
      ...shadow(image),
    },
    elements: [
      {
        type: 'View',
        style: { ...box, overflow: 'hidden' },
        elements: compact([
          ...(hasImage
            ? [
                BackgroundImage(settings, image.placeholder_image, {
                  width: image.width,
                  overflow: 'hidden',
                  aspectRatio,
                  ...corners,
                }),
                ImageOverlay(image.overlay_image, {
                  width: image.width,
                  aspectRatio,
                  zIndex: Z_INDEX_LEVEL[2],
                  borderRadius: image.corner_radius,
                  ...mainImageBorderRadiusOverride(cell.corner_radius, image.corner_radius),
                }),
                ContentBadge(placed),
                LockBadge(placed),
                isActionOnImage(settings) ? ActionButtonTree({ settings, isRTL }) : null,
              ]
            : []),
          Runtime(settings, runtimeLetters(settings), {
            numberOfLines: settings.text_label_1_number_of_lines,
            zIndex: Z_INDEX_LEVEL[3],
          }),
        ]),
      },
    ],
  };
}

/**
 * Returns the radii of the picture's left corners. Where the picture lies exactly in a corner of the cell,
 * with no gap between them, it gets the cell's radius if that is larger.
 */
export function mainImageBorderRadiusOverride(
  cellRadius: number,
  imageRadius: number,
  { top = 0, bottom = 0, left = 0 }: { top?: number; bottom?: number; left?: number } = {},
): ElementStyle {
  // With a cell radius of 12 and a picture radius of 4, a gap of 0 gives 12 and a gap of 8 gives
  // 4.
  const radius = (gap: number) => (gap === 0 ? Math.max(cellRadius, imageRadius) : imageRadius);
  return { borderTopLeftRadius: radius(top + left), borderBottomLeftRadius: radius(bottom + left) };
}

/**
 * The texts take the width that the picture and the badge leave. A label that is switched off is
 * not created and leaves no gap.
 */
const TextContainer = ({ settings, state }: ViewTreeInput): CellElement => ({
  type: 'View',
  style: { flex: 1, justifyContent: 'center' },
  elements: LABELS.filter((label) => isOn(settings, label)).map((label) => TextLabel(label, settings, state)),
});

function TextLabel(prefix: string, settings: Section, state: CellState): CellElement {
  const label = cellLabelSettings(settings, prefix);
  const platformValue = (property: string) => settings[`${prefix}_${platformWord}_${property}`];
  // The state comes before background_color but after font_color, as in
  // text_label_1_focused_background_color and text_label_1_font_color_focused, so withState cannot
  // build this key.
  const background = state === 'default' ? 'background_color' : `${state}_background_color`;

  return {
    type: 'View',
    style: {
      alignSelf: mapSelfAlignment(label.text_alignment),
      ...margins(label),
      ...paddings(label),
      backgroundColor: settings[`${prefix}_${background}`],
      borderRadius: label.corner_radius,
    },
    elements: [
      entryText(label, {
        alignSelf: 'flex-start',
        fontSize: platformValue('font_size'),
        fontFamily: platformValue('font_family'),
        letterSpacing: platformValue('letter_spacing'),
        lineHeight: platformValue('line_height'),
        color: settings[withState(`${prefix}_font_color`, state)],
        borderRadius: label.corner_radius,
      }),
    ],
  };
}

function CellBadgeContainer({ settings, state, isRTL }: ViewTreeInput): CellElement {
  // This is the opposite of the test in ImageContainer, so the button cannot appear in both
  // places.
  const action = isActionOnImage(settings) ? null : ActionButtonTree({ settings, isRTL });
  const isPacked = isOn(settings, 'image') || isOn(settings, 'action');

  // The button comes with an absolute position, meant for a place on the picture. A copy with a
  // relative one makes it take its own room in the row, before the badge.
  return {
    type: 'View',
    style: {
      flexDirection: 'row',
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: isPacked ? 'flex-start' : 'center',
    },
    elements: compact([
      action && { ...action, style: { ...action.style, position: 'relative' } },
      CellBadge(settings, state),
    ]),
  };
}

function CellBadge(settings: Section, state: CellState): CellElement | null {
  if (!isOn(settings, 'cell_badge')) return null;
  const badge = elementSettings(settings, 'cell_badge', CELL_BADGE);
  const uri = state === 'selected' ? settings.selected_cell_badge : settings.cell_badge;
  // The lookup is prepared once here; func uses it when the setting holds no picture, to find the
  // badge for the entry's type.
  const badgeOf = getBadgeUrl(settings);

  return {
    type: 'Image',
    style: { width: badge.width, height: badge.height, backgroundColor: 'transparent', ...margins(badge) },
    data: [{ func: (entry) => uri || badgeOf(entry.type?.value), propName: 'uri' }],
    additionalProps: { resizeMode: 'cover' },
  };
}

/**
 * The value cell_right gives false and top_left gives true. A missing position becomes the text
 * "undefined" and so counts as on the picture.
 */
const isActionOnImage = (settings: Section): boolean => !String(settings.action_position).includes('cell');

/**
 * For selected, cell_background_color becomes cell_background_color_selected.
 */
const withState = (key: string, state: CellState): string => (state === 'default' ? key : `${key}_${state}`);

/**
 * The platform stands first in three of these keys but inside the font family's, as in
 * runtime_font_family_ios_font_selector.
 */
const runtimeLetters = (settings: Section): ElementStyle => ({
  fontSize: settings[`${platformWord}_runtime_font_size`],
  fontFamily: settings[`runtime_font_family_${platformWord}_font_selector`],
  lineHeight: settings[`${platformWord}_runtime_line_height`],
  letterSpacing: settings[`${platformWord}_runtime_letter_spacing`],
});
