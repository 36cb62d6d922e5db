/*
 * Turns the settings, the state and the cell's width into nested Views. The outer View paints
 * background, padding and border, while the inner one draws the cell's indicator lines and stacks
 * the picture, an absolute layer with the picture's indicator lines, and the labels with the
 * buttons among them. The layer takes no room in the stack and comes after the picture, so its
 * lines lie on top.
 */
import type { ViewTree } from '../../power/frame/powerCell';
import { insertButtonsBetweenLabels, TvActionButtons } from '../frame/actionButtons';
import { border, indicator, paddings, radius, stateColor } from '../frame/elementStyles';
import { badges, picture, pictureFrame } from '../frame/pictureElements';
import { pictureInCell } from '../frame/pictureSize';
import { textLabels } from '../frame/textLabel';

const LABELS = ['text_label_1', 'text_label_2', 'text_label_3'];

/** A picture with up to three labels below it. */
export const viewTree: ViewTree = (input) => {
  const { settings, state, cellWidth } = input;
  // Both Views use this radius. In the outer one it stands after the spread of border(), which
  // also returns a borderRadius, so cell_corner_radius wins over cell_border_corner_radius.
  const borderRadius = radius(settings, 'cell');

  return [
    {
      type: 'View',
      style: {
        flex: 1,
        overflow: 'hidden',
        backgroundColor: stateColor(settings, state, 'cell', 'background'),
        ...paddings(settings, 'cell'),
        ...border(settings, state, 'cell'),
        borderRadius,
      },
      elements: [
        {
          type: 'View',
          style: { flex: 1, borderRadius, ...indicator(settings, state, 'cell') },
          elements: [
            pictureFrame(settings, state, [
              ...picture(settings, pictureInCell(cellWidth, settings)),
              ...badges(input),
            ]),
            {
              type: 'View',
              style: {
                position: 'absolute',
                top: 0,
                right: 0,
                bottom: 0,
                left: 0,
                borderRadius: radius(settings, 'image'),
                ...indicator(settings, state, 'image'),
              },
            },
            ...insertButtonsBetweenLabels(
              settings,
              TvActionButtons(settings, state),
              textLabels(settings, state, LABELS, { boxIn: { width: cellWidth } }),
            ),
          ],
        },
      ],
    },
  ];
};
