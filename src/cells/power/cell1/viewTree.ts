/*
 * Builds the element tree of the cell from its settings, its state and the reading direction. The
 * cell's own settings are read first, because the picture needs them as well to fit its corners to
 * those of the cell. The picture carries the badges, the action button and the runtime, and the
 * labels follow below. Parts that give null are dropped before the tree is returned.
 */
import { compact } from 'es-toolkit';
import { elementSettings } from '../../../core/manifest/elementFields';
import type { Settings } from '../../../core/manifest/types';
import type { Section } from '../../../core/types/configuration';
import { getAspectRatio } from '../../engine/cellUtils';
import type { CellElement, CellState, ElementStyle } from '../../engine/types';
import { margins, paddings, shadow, Z_INDEX_LEVEL } from '../frame/boxStyles';
import {
  ActionButtonTree,
  BackgroundImage,
  ContentBadge,
  ImageOverlay,
  isOn,
  LockBadge,
  Runtime,
} from '../frame/imageElements';
import type { ViewTree, ViewTreeInput } from '../frame/powerCell';
import { PICTURE } from '../frame/sharedFields';
import { ifElseFocused } from '../frame/states';
import { labelParts, runtimeLetters } from '../frame/textElements';
import { CELL, PICTURE_BOX } from './manifest';

/**
 * The names are the prefixes of the labels' settings in the manifest, and their order is the order
 * from top to bottom.
 */
const LABELS = ['text_label_1', 'text_label_2', 'text_label_3'];

type CellSettings = Settings<typeof CELL>;
type PictureSettings = Settings<typeof PICTURE_BOX>;

/** A picture with up to three labels below it. */
export const viewTree: ViewTree = ({ settings, state, isRTL }) => {
  // Only the background depends on the state here; radius, paddings and shadow are the same with
  // and without focus.
  const cell = elementSettings(settings, 'cell', CELL);
  return [
    {
      type: 'View',
      style: {
        flexDirection: 'column',
        borderRadius: cell.corner_radius,
        backgroundColor: ifElseFocused(state, cell.background_color_focused, cell.background_color),
        ...paddings(cell),
        ...shadow(cell),
      },
      elements: compact([
        picture(cell, { settings, isRTL }),
        ...LABELS.map((element) => textLabel(settings, state, element)),
      ]),
    },
  ];
};

/**
 * Returns the picture's corner radii. Where the picture lies exactly in a corner of the cell, with no gap
 * between them, it gets the cell's radius if that is larger.
 */
export function pictureCorners(
  cell: Pick<
    CellSettings,
    'corner_radius' | 'padding_top' | 'padding_right' | 'padding_bottom' | 'padding_left'
  >,
  image: Pick<
    PictureSettings,
    'corner_radius' | 'margin_top' | 'margin_right' | 'margin_bottom' | 'margin_left'
  >,
): ElementStyle {
  // With a cell radius no larger than the picture's, all four corners are alike and the gaps don't
  // matter.
  if (cell.corner_radius <= image.corner_radius) return { borderRadius: image.corner_radius };

  // The gap on a side is the picture's margin plus the cell's padding, since either one moves the
  // picture away from the edge.
  const top = image.margin_top + cell.padding_top;
  const right = image.margin_right + cell.padding_right;
  const bottom = image.margin_bottom + cell.padding_bottom;
  const left = image.margin_left + cell.padding_left;
  // A corner takes the cell's radius only if the gaps of its two sides add up to 0. With radii of
  // 12 for the cell and 4 for the picture, and a bottom padding of 8 as the only gap, the top
  // corners get 12 and the bottom ones 4.
  const radius = (gap: number) => (gap === 0 ? cell.corner_radius : image.corner_radius);
  return {
    borderTopLeftRadius: radius(top + left),
    borderTopRightRadius: radius(top + right),
    borderBottomLeftRadius: radius(bottom + left),
    borderBottomRightRadius: radius(bottom + right),
  };
}

function picture(
  cell: CellSettings,
  { settings, isRTL }: Pick<ViewTreeInput, 'settings' | 'isRTL'>,
): CellElement {
  // Both lists are needed, as in the manifest: the ratio is read through PICTURE, the radius and
  // margins through PICTURE_BOX.
  const image = elementSettings(settings, 'image', [...PICTURE, ...PICTURE_BOX]);
  // Shared by the picture and its overlay, so that both cover the same area. The height follows
  // from the full width and the ratio.
  const size = {
    width: '100%',
    aspectRatio: getAspectRatio(image.aspect_ratio, image.aspect_ratio_custom),
  };

  return {
    type: 'View',
    style: { overflow: 'hidden', ...margins(image), ...shadow(image) },
    elements: compact([
      BackgroundImage(settings, image.placeholder_image, {
        ...size,
        backgroundColor: image.placeholder_color,
        ...pictureCorners(cell, image),
      }),
      ImageOverlay(image.overlay, { ...size, zIndex: Z_INDEX_LEVEL[1], borderRadius: image.corner_radius }),
      ContentBadge({ settings, isRTL }),
      LockBadge({ settings, isRTL }),
      ActionButtonTree({ settings, isRTL }),
      Runtime(settings, runtimeLetters(settings), {
        numberOfLines: settings.text_label_1_number_of_lines,
      }),
    ]),
  };
}

/**
 * Returns null for a label that is switched off, which compact then removes, so it takes up no
 * space in the column. Otherwise the box style goes to an outer view and the text is its single
 * child.
 */
function textLabel(settings: Section, state: CellState, element: string): CellElement | null {
  if (!isOn(settings, element)) return null;
  const { box, text } = labelParts(settings, state, element, 'family_');
  return { type: 'View', style: box, elements: [text] };
}
