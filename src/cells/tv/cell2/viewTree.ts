/*
 * Lays out a row of an optional picture, a column of labels and an optional state badge. The two
 * optional parts evaluate to false when their switch is off, and compact drops them from the row.
 * The label column has an explicit width, which textWidth computes as the rest of the cell, so
 * anything that takes horizontal space in the row has to be subtracted there as well.
 */
import { compact } from 'es-toolkit';
import type { Section } from '../../../core/types/configuration';
import type { CellElement, CellState } from '../../engine/types';
import type { ViewTree, ViewTreeInput } from '../../power/frame/powerCell';
import { insertButtonsBetweenLabels, TvActionButtons } from '../frame/actionButtons';
import { border, indicator, margins, paddings, radius, stateColor } from '../frame/elementStyles';
import { badges, picture } from '../frame/pictureElements';
import { pictureBesideTexts } from '../frame/pictureSize';
import { textLabels } from '../frame/textLabel';

const LABELS = ['text_label_1', 'text_label_2', 'text_label_3', 'text_label_4'];

/** A picture beside up to four labels, and a badge that shows the cell's state. */
export const viewTree: ViewTree = (input) => {
  const { settings, state, cellWidth } = input;
  // Indicator lines and border sit on separate Views because both set border widths: on a single
  // View, borderTopWidth and borderBottomWidth would take precedence over borderWidth. The third
  // View holds the background and the padding, so both stay inside the border.
  return [
    {
      type: 'View',
      style: { flex: 1, overflow: 'hidden', ...indicator(settings, state, 'cell') },
      elements: [
        {
          type: 'View',
          style: { flex: 1, overflow: 'hidden', ...border(settings, state, 'cell') },
          elements: [
            {
              type: 'View',
              style: {
                flex: 1,
                flexDirection: 'row',
                overflow: 'hidden',
                borderRadius: radius(settings, 'cell'),
                backgroundColor: stateColor(settings, state, 'cell', 'background'),
                ...paddings(settings, 'cell'),
              },
              elements: compact([
                settings.image_switch === true && framedPicture(input),
                {
                  type: 'View',
                  style: {
                    justifyContent: 'center',
                    paddingTop: settings.image_border_size,
                    width: textWidth(cellWidth, settings),
                  },
                  elements: insertButtonsBetweenLabels(
                    settings,
                    TvActionButtons(settings, state),
                    textLabels(settings, state, LABELS, { otherAlignment: 'flex-start' }),
                  ),
                },
                settings.cell_badge_switch === true && cellBadge(settings, state),
              ]),
            },
          ],
        },
      ],
    },
  ];
};

/** The width that the frame, the picture and the badge leave for the texts. */
export function textWidth(cellWidth: number, settings: Section): number {
  // Settings may be numbers or numeric strings. A missing or non-numeric value counts as 0, so one
  // absent margin doesn't turn the whole width into NaN.
  const sum = (...keys: string[]) => keys.reduce((total, key) => total + (Number(settings[key]) || 0), 0);
  // The border takes its size once on the left and once on the right.
  const border = 2 * sum('cell_border_size');
  const badge = settings.cell_badge_switch
    ? sum('cell_badge_margin_left', 'cell_badge_margin_right', 'cell_badge_width')
    : 0;
  const image = settings.image_switch ? pictureBesideTexts(settings).outerWidth : 0;
  // With a cellWidth of 1000, paddings of 20 and 20, a border of 4, a badge of 60 with a left
  // margin of 30 and a picture with an outerWidth of 400, the texts get 1000 - 40 - 8 - 90 - 400 =
  // 462.
  return cellWidth - sum('cell_padding_left', 'cell_padding_right') - border - badge - image;
}

/**
 * The margins are on the outer View and the border and padding on the inner one, so the border
 * encloses the padding but not the margins. The badges follow the picture in the same View and are
 * therefore drawn over it.
 */
const framedPicture = (input: ViewTreeInput): CellElement => {
  const { settings, state } = input;
  const place = { top: settings.image_padding_top, left: settings.image_padding_left };
  return {
    type: 'View',
    style: margins(settings, 'image'),
    elements: [
      {
        type: 'View',
        style: { ...border(settings, state, 'image'), ...paddings(settings, 'image') },
        elements: [...picture(settings, pictureBesideTexts(settings), place), ...badges(input)],
      },
    ],
  };
};

/**
 * The state picks the picture, and there is no fallback to cell_badge_default: each state shows
 * just what its own setting holds.
 */
const cellBadge = (settings: Section, state: CellState): CellElement => ({
  type: 'Image',
  style: {
    width: settings.cell_badge_width,
    height: settings.cell_badge_height,
    ...margins(settings, 'cell_badge'),
  },
  additionalProps: { uri: settings[`cell_badge_${state}`] },
});
