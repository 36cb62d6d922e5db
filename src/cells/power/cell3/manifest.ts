/*
 * Describes the settings of a cell whose labels lie on top of its picture. The exported lists hold
 * bare keys; elementFields puts cell or image before them, and the view tree reads them back under
 * the same names. The label groups are made from the rows of one table by labelGroup, and their
 * keys must match those that the view tree builds from a place and a number.
 */
import { changed, elementFields, enable, shownWith } from '../../../core/manifest/elementFields';
import { colour, number, picture } from '../../../core/manifest/fields';
import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import { labelFieldsWith, type looks } from '../frame/labelFields';
import { publishedManifest } from '../frame/manifest';
import {
  actionButtonFields,
  CLEAR,
  contentBadgeFields,
  lockBadgeFields,
  PICTURE,
  RUNTIME,
  SHADOW,
} from '../frame/sharedFields';

/**
 * The placeholder is also read directly, as image_placeholder, to stand in for a missing badge or
 * button picture. The view tree applies the two paddings as margins of the view around the
 * picture.
 */
export const PICTURE_BOX = [
  picture('placeholder', 'Placeholder image', ''),
  picture('overlay', 'Overlay image'),
  number('padding_left', 'Padding left', 0),
  number('padding_right', 'Padding right', 0),
] as const;

/**
 * There is no left or right padding, so paddings() leaves those undefined, and gaps at the sides
 * come from the picture's own settings. A bottom padding above 0 also makes the picture's lower
 * corners square.
 */
export const CELL = [
  colour('background_color', 'Background color', CLEAR),
  colour('focused_background_color', 'Focused background color', CLEAR),
  number('corner_radius', 'Corner radius', 0),
  number('padding_top', 'Cell padding top', 0),
  number('padding_bottom', 'Cell padding bottom', 0),
  number('margin_top', 'Cell Margin top', 0),
  number('margin_right', 'Cell Margin Right', 0),
  number('margin_left', 'Cell Margin Left', 0),
  number('margin_bottom', 'Cell Margin Bottom', 0),
  ...SHADOW,
] as const;

/**
 * The iOS hint must stay first: the runtime fields take index 0 for iOS and index 1 for Android.
 */
const fontHints = ['Select iOS font', 'Select android font'] as const;

const labelFields = labelFieldsWith({
  fontKey: '',
  fontHints,
  dataKeyHint: 'What data key from the feed entry should we render in this field',
});

interface LabelRow {
  readonly group: string;
  /**
   * Limited to the keys of looks, so a misspelt name fails type checking.
   */
  readonly look: keyof typeof looks;
  readonly isOn: boolean;
  /**
   * The left and right margins are not part of a row, because labelGroup sets both to 10.
   */
  readonly margins: readonly [top: number, bottom: number];
}

/** Three labels at the top, three in the centre and three at the bottom. */
const LABELS: readonly LabelRow[] = [
  { group: 'Top text label 1', look: 'section', isOn: false, margins: [8, 4] },
  { group: 'Top text label 2', look: 'title', isOn: false, margins: [0, 2] },
  { group: 'Top text label 3', look: 'summary', isOn: false, margins: [0, 10] },
  { group: 'Center text label 1', look: 'section', isOn: false, margins: [0, 4] },
  { group: 'center text label 2', look: 'title', isOn: true, margins: [0, 2] },
  { group: 'center text label 3', look: 'summary', isOn: true, margins: [0, 0] },
  { group: 'Bottom text label 1', look: 'section', isOn: true, margins: [8, 4] },
  { group: 'Bottom text label 2', look: 'title', isOn: true, margins: [0, 2] },
  { group: 'Bottom text label 3', look: 'summary', isOn: true, margins: [10, 10] },
];

const labelGroup = ({ group, look, isOn, margins: [margin_top, margin_bottom] }: LabelRow) => {
  const initials = { margin_top, margin_bottom, margin_left: 10, margin_right: 10 };
  // "Top text label 1" becomes top_text_label_1, the name by which the view tree finds the label.
  // Changing the wording of a group therefore changes its setting keys.
  const element = group.toLowerCase().replaceAll(' ', '_');
  return fieldsGroup(
    group,
    `Setting for ${group.toLowerCase()}`,
    labelFields(element, { look, isOn, initials }),
    group.startsWith('Top'),
  );
};

/**
 * The pattern given to contentBadgeFields does not match keys that begin with content_type or
 * custom.
 */
export const manifest = publishedManifest({
  name: 'Cell 3 Mobile',
  identifier: 'cell_3_mobile',
  description: 'Mobile power cell with image behind text',
  assets: {
    fields: [
      fieldsGroup(
        'Badges',
        'Settings for badges overlay',
        changed(contentBadgeFields(/^(?!content_type|custom)/), {
          content_badge_position: { label: 'Badges position' },
        }),
        false,
      ),
      fieldsGroup(
        'Lock/Unlock Badge',
        'Settings for lock and unlock badge overlays',
        lockBadgeFields(/_badge/),
      ),
      fieldsGroup(
        'Action Button',
        '',
        changed(actionButtonFields(), { action_position: { label: 'Button position' } }),
      ),
      fieldsGroup(
        'Image',
        'Settings for content image',
        changed(elementFields('image', [...PICTURE, ...PICTURE_BOX]), {
          image_key: {
            placeholder: 'Image key (image_base)',
            label_tooltip: 'Specify a key where we could find the image in your entry',
          },
        }),
        false,
      ),
    ],
  },
  styles: {
    fields: [
      fieldsGroup('Cell', 'Settings for the cell container', elementFields('cell', CELL), false),
      fieldsGroup('Runtime label', 'Settings for the runtime label', [
        ...enable('runtime', false),
        ...shownWith(
          'styles/runtime_switch',
          changed(elementFields('runtime', RUNTIME), {
            runtime_font_family_ios_font_selector: { label: 'iOS font family', placeholder: fontHints[0] },
            runtime_font_family_android_font_selector: {
              label: 'Android font family',
              placeholder: fontHints[1],
            },
          }),
          /_font_(color|family\w+)$/,
        ),
      ]),
      ...LABELS.map(labelGroup),
    ],
  },
});
