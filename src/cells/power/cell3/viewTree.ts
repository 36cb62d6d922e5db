import { compact } from 'es-toolkit';
import { elementSettings } from '../../../core/manifest/elementFields';
import type { Settings } from '../../../core/manifest/types';
import { getAspectRatio } from '../../engine/cellUtils';
import type { CellElement, ElementStyle } from '../../engine/types';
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
import { type LabelParts, labelParts, runtimeLetters } from '../frame/textElements';
import { CELL, PICTURE_BOX } from './manifest';

type CellSettings = Settings<typeof CELL>;

/** A picture with three groups of labels on top of it: at the top, in the centre and at the bottom. */
export const viewTree: ViewTree = (input) => {
  const { settings, state, isRTL } = input;
  const cell = elementSettings(settings, 'cell', CELL);
  const placeholderImage = settings.image_placeholder;

  return [
    {
      type: 'View',
      style: {
        borderRadius: cell.corner_radius,
        backgroundColor: ifElseFocused(state, cell.focused_background_color, cell.background_color),
        ...paddings(cell),
        ...margins(cell),
        ...shadow(cell),
      },
      elements: compact([
        picture(cell, input),
        // the button lies above the label groups, because two of them cover the whole cell
        ActionButtonTree({ settings, isRTL, zIndex: Z_INDEX_LEVEL[3], placeholderImage }),
        Runtime(settings, runtimeLetters(settings)),
        LockBadge({ settings, isRTL, placeholderImage }),
        ContentBadge({ settings, isRTL, placeholderImage }),
        labelGroup('top', { top: 0, height: '100%' }, input, boxedLabel),
        labelGroup('center', { justifyContent: 'center', height: '100%' }, input, boxedLabel),
        labelGroup('bottom', { justifyContent: 'flex-end', bottom: 0 }, input, textOnlyLabel),
      ]),
    },
  ];
};

/** Corner radii of a picture that fills the cell. With padding below it, its lower corners are square. */
export function cellCorners(radius: number, paddingBottom = 0): ElementStyle {
  if (radius <= 0) return {};
  const lower = paddingBottom <= 0 ? radius : 0;
  return {
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    borderBottomLeftRadius: lower,
    borderBottomRightRadius: lower,
  };
}

function picture(cell: CellSettings, { settings }: ViewTreeInput): CellElement {
  const image = elementSettings(settings, 'image', [...PICTURE, ...PICTURE_BOX]);
  const aspectRatio = getAspectRatio(image.aspect_ratio, image.aspect_ratio_custom);
  const corners = cellCorners(cell.corner_radius, cell.padding_bottom);

  return {
    type: 'View',
    style: {
      overflow: 'hidden',
      // margins and not paddings: a padding would move the picture, but not the overlay
      marginLeft: image.padding_left,
      marginRight: image.padding_right,
      ...corners,
    },
    elements: compact([
      BackgroundImage(settings, image.placeholder, {
        width: '100%',
        aspectRatio,
        backgroundColor: image.placeholder_color,
        ...cellCorners(cell.corner_radius),
      }),
      ImageOverlay(image.overlay, {
        width: '100%',
        aspectRatio,
        zIndex: Z_INDEX_LEVEL[1],
        ...corners,
      }),
    ]),
  };
}

function labelGroup(
  place: string,
  style: ElementStyle,
  { settings, state }: ViewTreeInput,
  draw: (parts: LabelParts) => CellElement,
): CellElement {
  const labels = [1, 2, 3].map((number) => `${place}_text_label_${number}`);
  return {
    type: 'View',
    style: { flex: 1, position: 'absolute', width: '100%', zIndex: Z_INDEX_LEVEL[2], ...style },
    elements: labels
      .filter((element) => isOn(settings, element))
      .map((element) => draw(labelParts(settings, state, element, ''))),
  };
}

/** A label in a box. The box takes its room even when the entry has no text for the label. */
const boxedLabel = ({ box, text }: LabelParts): CellElement => ({
  type: 'View',
  style: { ...box, flexDirection: 'row' },
  elements: [text],
});

const textOnlyLabel = ({ box, text }: LabelParts): CellElement => ({
  ...text,
  style: { overflow: 'hidden', ...box, ...text.style },
});
