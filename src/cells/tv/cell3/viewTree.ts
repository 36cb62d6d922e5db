/*
 * Draws a picture and lays the labels over it in up to three layers, one for each place that has
 * labels. The layers cover the same area and differ in justifyContent, which moves their labels to
 * the top, center or bottom. The row of buttons goes into one of the layers, chosen by
 * groupWithButtons. The picture's width is computed from the outside in, by taking borders and
 * paddings off the cell's width.
 */
import type { Section } from '../../../core/types/configuration';
import type { CellElement, ElementStyle } from '../../engine/types';
import type { ViewTree, ViewTreeInput } from '../../power/frame/powerCell';
import { groupWithButtons, insertButtonsBetweenLabels, TvActionButtons } from '../frame/actionButtons';
import { border, indicator, paddings, radius, stateColor } from '../frame/elementStyles';
import { badges, picture, pictureFrame } from '../frame/pictureElements';
import { pictureInCell } from '../frame/pictureSize';
import { textLabels } from '../frame/textLabel';

/**
 * The order counts: groupWithButtons takes the first remaining group for the position on_top, and
 * the last one when no label has the chosen name.
 */
const GROUPS = [
  { place: 'top', justifyContent: 'flex-start' },
  { place: 'center', justifyContent: 'center' },
  { place: 'bottom', justifyContent: 'flex-end' },
];

/** A picture with three groups of labels on top of it. */
export const viewTree: ViewTree = (input) => {
  const { settings, state, cellWidth } = input;
  const borderRadius = radius(settings, 'cell');
  // A View's border lies within its width, so widthWithin takes the borders off once more. With a
  // cellWidth of 400, a border of 4 and paddings of 10, the frame is 392 wide and the picture gets
  // 392 - 8 - 20 = 364.
  const frameWidth = cellWidth - bordersWidth(settings);

  return [
    {
      type: 'View',
      style: { flex: 1, width: cellWidth, borderRadius, ...indicator(settings, state, 'cell') },
      elements: [
        {
          type: 'View',
          style: { flex: 1, width: frameWidth, ...border(settings, state, 'cell') },
          elements: [
            {
              type: 'View',
              style: {
                flex: 1,
                overflow: 'hidden',
                borderRadius,
                backgroundColor: stateColor(settings, state, 'cell', 'background'),
                ...paddings(settings, 'cell'),
              },
              elements: [
                pictureFrame(
                  settings,
                  state,
                  picture(settings, pictureInCell(widthWithin(frameWidth, settings), settings)),
                ),
                ...texts(input),
                ...badges(input),
              ],
            },
          ],
        },
      ],
    },
  ];
};

/**
 * Number accepts 4 as well as '4', but the setting has to exist: undefined would become NaN and
 * reach both widths.
 */
const bordersWidth = (settings: Section): number => 2 * Number(settings.cell_border_size);

/** The width inside the frame. The frame would cut off a wider picture. */
const widthWithin = (frameWidth: number, settings: Section): number =>
  frameWidth -
  bordersWidth(settings) -
  Number(settings.cell_padding_left) -
  Number(settings.cell_padding_right);

/**
 * The groups that have labels. One of them also contains the buttons. Without any labels, the buttons are
 * below the picture.
 */
function texts({ settings, state }: ViewTreeInput): readonly CellElement[] {
  const buttons = TvActionButtons(settings, state);
  // Groups without labels are dropped before the buttons are placed, so the row can't end up in a
  // layer that isn't drawn.
  const groups = GROUPS.map(({ place, justifyContent }) => ({
    justifyContent,
    labels: textLabels(
      settings,
      state,
      [1, 2, 3].map((number) => `${place}_text_label_${number}`),
    ),
  })).filter(({ labels }) => labels.length > 0);

  // Undefined only when no group is left, since otherwise the last group is the fallback.
  const groupOfButtons = groupWithButtons(settings, groups);
  if (!groupOfButtons) return buttons ? [buttons] : [];
  // groupWithButtons returns one of these very objects, so comparing by identity gives the row to
  // exactly one layer.
  return groups.map((group) => ({
    type: 'View',
    style: { ...WHOLE_CELL, justifyContent: group.justifyContent },
    elements: insertButtonsBetweenLabels(
      settings,
      group === groupOfButtons ? buttons : undefined,
      group.labels,
    ),
  }));
}

/**
 * Absolute, so the layers overlap instead of stacking below the picture.
 */
const WHOLE_CELL: ElementStyle = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };
