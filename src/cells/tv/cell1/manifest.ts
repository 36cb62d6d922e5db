import { manifestFieldGenerators } from '../../../core/manifest/manifestFieldGenerators';
import { changed, elementFields, NUMBER } from '../../manifestFields';
import { buttonGroups } from '../frame/buttonFields';
import { labelGroup } from '../frame/labelFields';
import { televisionManifest, updatedBadgeKeys } from '../frame/manifest';
import {
  CLEAR,
  colorRows,
  indicatorRows,
  largeRuntime,
  lockBadgeGroup,
  openGroup,
  pictureFields,
  runtimeGroup,
  sideRows,
} from '../frame/sharedFields';

const LABELS = ['text_label_1', 'text_label_2', 'text_label_3'];
const CLEAR_IN_BOTH = { default: CLEAR, focused: CLEAR };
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
          ['corner_radius', NUMBER, 'Corner radius', '0'],
          ...sideRows('margin', false),
          ...colorRows('border', 'Image Border Color', {
            default: 'rgba(239, 239, 239, 0)',
            focused: 'rgba(4, 207, 153, 1)',
          }),
          ['border_size', NUMBER, 'Border Size', '4'],
          ['border_corner_radius', NUMBER, 'Border Corner Radius ', '0'],
          ...indicatorRows(CLEAR_IN_BOTH),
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
            ...colorRows('background', 'Background Color', CLEAR_IN_BOTH),
            ['corner_radius', NUMBER, 'Corner Radius ', '0'],
            ...sideRows('padding', true),
            ...colorRows('border', 'Cell Border Color', GREEN_WHEN_FOCUSED),
            ['border_size', NUMBER, 'Border Size', '0'],
            ['border_corner_radius', NUMBER, 'Border Corner Radius', '0'],
            ...indicatorRows(GREEN_WHEN_FOCUSED),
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
