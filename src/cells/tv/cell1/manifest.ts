/*
 * Declares the settings that the cell offers: badges and picture under assets, then cell, runtime,
 * labels and action buttons under styles. The view tree reads the values back by key, for instance
 * cell_border_size or image_corner_radius, so an element or field name changed here has to change
 * there too.
 */
import { changed, elementFields } from '../../../core/manifest/elementFields';
import { number } from '../../../core/manifest/fields';
import { manifestFieldGenerators } from '../../../core/manifest/manifestFieldGenerators';
import { buttonGroups } from '../frame/buttonFields';
import { labelGroup } from '../frame/labelFields';
import { televisionManifest, updatedBadgeKeys } from '../frame/manifest';
import {
  CLEAR,
  colorFields,
  indicatorFields,
  largeRuntime,
  lockBadgeGroup,
  openGroup,
  pictureFields,
  runtimeGroup,
  sideFields,
} from '../frame/sharedFields';

/**
 * The names serve twice. Each one yields an entry in updated_keys, such as text_label_1_enable
 * paired with text_label_1_switch, and buttonGroups offers each one as a position for the row of
 * buttons. The view tree repeats the same names, and a position that matches none of its labels
 * puts the row after the last label.
 */
const LABELS = ['text_label_1', 'text_label_2', 'text_label_3'];
/**
 * Shared by the cell's background and the picture's indicator lines, so an edit changes both.
 */
const CLEAR_IN_BOTH = { default: CLEAR, focused: CLEAR };
/**
 * Alpha is 0 in both entries, so the cell's border and indicator lines start out invisible in
 * either state.
 */
const GREEN_WHEN_FOCUSED = { default: 'rgba(239, 239, 239, 0)', focused: 'rgba(4, 207, 153, 0)' };

/** A picture above up to three labels. */
export const manifest = televisionManifest({
  number: 1,
  description: 'TV power cell with image above text',
  assets: {
    updated_keys: updatedBadgeKeys,
    fields: [
      manifestFieldGenerators.tvBadges(),
      lockBadgeGroup,
      openGroup(
        'Image',
        pictureFields([
          number('corner_radius', 'Corner radius', '0'),
          ...sideFields('margin', false),
          ...colorFields('border', 'Image Border Color', {
            default: 'rgba(239, 239, 239, 0)',
            focused: 'rgba(4, 207, 153, 1)',
          }),
          number('border_size', 'Border Size', '4'),
          number('border_corner_radius', 'Border Corner Radius ', '0'),
          ...indicatorFields(CLEAR_IN_BOTH),
        ]),
      ),
    ],
  },
  styles: {
    updated_keys: Object.fromEntries(LABELS.map((label) => [`${label}_enable`, `${label}_switch`])),
    fields: [
      openGroup(
        'Cell',
        changed(
          elementFields('cell', [
            ...colorFields('background', 'Background Color', CLEAR_IN_BOTH),
            number('corner_radius', 'Corner Radius ', '0'),
            ...sideFields('padding', true),
            ...colorFields('border', 'Cell Border Color', GREEN_WHEN_FOCUSED),
            number('border_size', 'Border Size', '0'),
            number('border_corner_radius', 'Border Corner Radius', '0'),
            ...indicatorFields(GREEN_WHEN_FOCUSED),
          ]),
          { cell_focused_border_color: { label: 'Cell focused Border Color' } },
        ),
      ),
      runtimeGroup(largeRuntime),
      labelGroup('Text label 1', 'title', true),
      labelGroup('Text label 2', 'summary', true),
      labelGroup('Text label 3', 'summary', false),
      ...buttonGroups(LABELS),
    ],
  },
});
