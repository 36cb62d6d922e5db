/*
 * Declares the settings for a picture with labels over it. Three places with three labels each
 * give nine label groups, generated from one list instead of written out. The generated names also
 * feed updated_keys and the choices for the button row's position, and the view tree composes the
 * same names again from its own list of places.
 */
import { changed, elementFields } from '../../../core/manifest/elementFields';
import { number } from '../../../core/manifest/fields';
import { manifestFieldGenerators } from '../../../core/manifest/manifestFieldGenerators';
import type { Section } from '../../../core/types/configuration';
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
 * Used as written in the titles of the label groups and in lower case in the setting names.
 */
const PLACES = ['Top', 'Center', 'Bottom'];
/**
 * Gives top_text_label_1, top_text_label_2 and so on up to bottom_text_label_3. The view tree
 * builds its names with the same pattern, so a change to the pattern has to be made in both.
 */
const LABELS = PLACES.flatMap((place) =>
  [1, 2, 3].map((number) => `${place.toLowerCase()}_text_label_${number}`),
);
/**
 * White with alpha 0, the initial colour of the indicator lines in both states.
 */
const CLEAR_WHITE = 'rgba(255, 255, 255, 0)';

/** A label's margins. They keep the text away from the left and right edges of the picture. */
const margins = (initials: Section = {}): Section => ({ marginRight: 20, marginLeft: 20, ...initials });

/**
 * Besides the side margins, two labels keep a distance of 20 from an edge: the first label at the
 * top has it above, and the second label at the bottom has it below. For the other places those
 * two margins are 0, and the third label of each place gets the side margins alone.
 */
const labelGroups = PLACES.flatMap((place) => {
  // Passed on for labels 1 and 2, so these two differ from the same labels at the top and center.
  // Label 3 gets false everywhere.
  const isBottom = place === 'Bottom';
  return [
    labelGroup(`${place} Text label 1`, 'title', isBottom, margins({ marginTop: place === 'Top' ? 20 : 0 })),
    labelGroup(`${place} Text label 2`, 'summary', isBottom, margins({ marginBottom: isBottom ? 20 : 0 })),
    labelGroup(`${place} Text label 3`, 'summary', false, margins()),
  ];
});

/** A picture with three groups of labels on top of it. */
export const manifest = televisionManifest({
  number: 3,
  description: 'TV power cell with text over the image',
  assets: {
    updated_keys: updatedBadgeKeys,
    fields: [
      manifestFieldGenerators.tvBadges(),
      lockBadgeGroup,
      openGroup(
        'Image',
        pictureFields([
          pixelsOrPercent('corner_radius', 'Corner radius', '0'),
          ...sideFields('margin', false),
        ]),
      ),
    ],
  },
  styles: {
    updated_keys: updatedLabelKeys(LABELS),
    fields: [
      openGroup(
        'Cell',
        changed(
          elementFields('cell', [
            ...colorFields('background', 'Background Color', { default: CLEAR, focused: CLEAR }),
            pixelsOrPercent('corner_radius', 'Corner Radius', '0'),
            ...sideFields('padding', true),
            ...sideFields('margin', true),
            ...colorFields('border', 'Cell Border Color', {
              default: 'rgba(4, 207, 153, 0)',
              focused: 'rgba(4, 207, 153, 1.0)',
            }),
            number('border_size', 'Border Size', 4),
            pixelsOrPercent('border_corner_radius', 'Border Corner Radius', '0'),
            ...indicatorFields({ default: CLEAR_WHITE, focused: CLEAR_WHITE }),
          ]),
          { cell_focused_border_color: { label: 'Cell focused Border Color' } },
        ),
      ),
      runtimeGroup(smallRuntime),
      ...labelGroups,
      ...buttonGroups(LABELS),
    ],
  },
});
