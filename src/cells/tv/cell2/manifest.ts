/*
 * Declares the settings for a row of picture, labels and badge. The picture and the badge each
 * have a switch, image_switch and cell_badge_switch, and the view tree leaves out an element whose
 * switch is off and gives its width to the texts. Widths, margins and paddings set here therefore
 * also decide how wide the label column becomes. Colours come in four states, which have to agree
 * with the states that MasterCell passes to televisionCell.
 */
import { changed, elementFields, enable, shownWith } from '../../../core/manifest/elementFields';
import { number, picture } from '../../../core/manifest/fields';
import { manifestFieldGenerators } from '../../../core/manifest/manifestFieldGenerators';
import type { ManifestField } from '../../../core/manifest/types';
import { buttonGroups } from '../frame/buttonFields';
import { labelGroup } from '../frame/labelFields';
import { televisionManifest, updatedBadgeKeys, updatedLabelKeys } from '../frame/manifest';
import {
  CLEAR,
  colorFields,
  indicatorFields,
  lockBadgeGroup,
  openGroup,
  pictureFields,
  pixelsOrPercent,
  runtimeGroup,
  sideFields,
  smallRuntime,
} from '../frame/sharedFields';

/**
 * The order is that of the choices for the button row's position, which buttonGroups lists after
 * on_top. The view tree has the same list and looks the chosen name up among its labels, so a
 * label added here needs an entry there and a labelGroup below.
 */
const LABELS = ['text_label_1', 'text_label_2', 'text_label_3', 'text_label_4'];
/**
 * One entry for each state of this cell. Background, border and indicator lines share it, so an
 * edit changes all of them.
 */
const CLEAR_IN_ALL = { default: CLEAR, focused: CLEAR, selected: CLEAR, focused_selected: CLEAR };

/**
 * The first four names are the cell's states. The view tree joins the current state to the prefix
 * cell_badge_ and so finds the picture: in the state focused_selected it reads
 * cell_badge_focused_selected. A renamed entry would leave that state without a picture. The
 * initial width of 60 and left margin of 30 take 90 from the width of the texts, plus any right
 * margin.
 */
const CELL_BADGE: readonly ManifestField[] = [
  picture('default', 'Cell badge - default', ''),
  picture('focused', 'Cell badge - focused', ''),
  picture('selected', 'Cell badge - selected', ''),
  picture('focused_selected', 'Cell badge - focused and selected', ''),
  number('width', 'Width', 60),
  number('height', 'Height', 60),
  ...sideFields('margin', false, { left: 30 }),
];

/** A picture beside up to four labels, and a badge at the end. */
export const manifest = televisionManifest({
  number: 2,
  description: 'TV power cell with image and text on the same row',
  assets: {
    updated_keys: updatedBadgeKeys,
    fields: [
      manifestFieldGenerators.tvBadges(),
      lockBadgeGroup,
      openGroup('Image', [
        ...enable('image', true),
        ...shownWith(
          'assets/image_switch',
          pictureFields([
            number('width', 'Width', 352),
            pixelsOrPercent('corner_radius', 'Corner radius', '0'),
            ...sideFields('margin', false, { right: 35 }),
            ...sideFields('padding', false),
            ...colorFields('border', 'Image Border Color', {
              default: 'rgba(239, 239, 239, 0)',
              focused: 'rgba(4, 207, 153, 1)',
            }),
            number('border_size', 'Border Size', '4'),
            pixelsOrPercent('border_corner_radius', 'Border Corner Radius', '0'),
          ]),
          /./,
        ),
      ]),
      openGroup('Cell Badge', [
        ...enable('cell_badge', false),
        ...shownWith(
          'assets/cell_badge_switch',
          elementFields('cell_badge', CELL_BADGE),
          /_(width|height|margin_\w+)$/,
        ),
      ]),
    ],
  },
  styles: {
    updated_keys: updatedLabelKeys(LABELS),
    fields: [
      openGroup(
        'Cell',
        changed(
          elementFields('cell', [
            ...colorFields('background', 'Background Color', CLEAR_IN_ALL),
            pixelsOrPercent('corner_radius', 'Corner Radius', '0'),
            ...sideFields('padding', true),
            ...colorFields('border', 'Border Color', CLEAR_IN_ALL),
            number('border_size', 'Border Size', '0'),
            pixelsOrPercent('border_corner_radius', 'Border Corner Radius', '0'),
            ...indicatorFields(CLEAR_IN_ALL),
          ]),
          {
            cell_border_color: { label: 'Cell Border Color' },
            cell_focused_border_color: { label: 'Cell Focused Border Color' },
            cell_selected_border_color: { label: 'Cell Selected Border Color' },
            cell_focused_selected_border_color: { label: 'Cell Focused Selected Border Color' },
          },
        ),
      ),
      runtimeGroup(smallRuntime),
      labelGroup('Text label 1', 'title', true),
      labelGroup('Text label 2', 'summary', true),
      labelGroup('Text label 3', 'summary', false),
      labelGroup('Text label 4', 'summary', false),
      ...buttonGroups(LABELS),
    ],
  },
});
