/*
 * Declares the settings of the mobile cell that has its picture above the text. Most fields come
 * from rows shared with other power cells; the rows special to this cell are exported, because
 * viewTree reads the settings with the same rows that publish them. A row therefore defines the
 * key, the default and the type of a setting at once.
 */
import { changed, elementFields, enable, shownWith } from '../../../core/manifest/elementFields';
import { colour, number, picture } from '../../../core/manifest/fields';
import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import { labelFieldsWith } from '../frame/labelFields';
import { publishedManifest } from '../frame/manifest';
import {
  actionButtonFields,
  CLEAR,
  contentBadgeFields,
  lockBadgeFields,
  MARGINS,
  PADDINGS,
  PICTURE,
  RUNTIME,
  SHADOW,
} from '../frame/sharedFields';

/**
 * Rows carry only suffixes; the prefix image is added when the fields are made and again when they
 * are read. Without "as const" the types that viewTree derives from the rows would lose their
 * exact keys.
 */
export const PICTURE_BOX = [
  picture('placeholder_image', 'Placeholder image', ''),
  picture('overlay', 'Overlay image', ''),
  number('corner_radius', 'Corner radius', 0),
  ...MARGINS,
  ...SHADOW,
] as const;

export const CELL = [
  colour('background_color', 'Background color', CLEAR),
  colour('background_color_focused', 'Focused background color', CLEAR),
  number('corner_radius', 'Corner radius', 0),
  ...PADDINGS,
  ...SHADOW,
] as const;

/**
 * The font key becomes part of the published keys, so it has to equal the 'family_' that viewTree
 * passes to labelParts.
 */
const labelFields = labelFieldsWith({
  fontKey: 'family_',
  fontHints: ['Select font', 'Select font'],
  dataKeyHint: 'What data key from feed entry should be rendered in this field.',
});

/**
 * Shared fields are reworded by their full key, such as image_aspect_ratio, so a changed prefix
 * would leave the label as it was. The initials of a text label replace only the named defaults:
 * label 1 gets margins of 8 above and 4 below, label 2 only 2 below, and label 3 passes none.
 */
export const manifest = publishedManifest({
  name: 'Cell 1 Mobile',
  identifier: 'cell_1_mobile',
  description: 'Mobile power cell with image above text',
  assets: {
    fields: [
      fieldsGroup('Badges', '', contentBadgeFields(), false),
      fieldsGroup('Lock badge', '', lockBadgeFields(), false),
      fieldsGroup(
        'Action Button',
        '',
        changed(actionButtonFields(), { action_position: { label: 'Button position' } }),
        false,
      ),
      fieldsGroup(
        'Image',
        '',
        changed(elementFields('image', [...PICTURE, ...PICTURE_BOX]), {
          image_aspect_ratio: { label: 'Image Ratio' },
        }),
        false,
      ),
    ],
  },
  styles: {
    fields: [
      fieldsGroup('Cell', '', elementFields('cell', CELL), false),
      fieldsGroup(
        'Runtime label',
        '',
        [
          ...enable('runtime', false),
          ...shownWith('styles/runtime_switch', elementFields('runtime', RUNTIME), /_font_selector$/),
        ],
        false,
      ),
      fieldsGroup(
        'Text label 1',
        '',
        labelFields('text_label_1', { look: 'section', initials: { margin_top: 8, margin_bottom: 4 } }),
        false,
      ),
      fieldsGroup(
        'Text label 2',
        '',
        labelFields('text_label_2', { look: 'title', initials: { margin_bottom: 2 } }),
        false,
      ),
      fieldsGroup('Text label 3', '', labelFields('text_label_3', { look: 'summary' }), false),
    ],
  },
});
