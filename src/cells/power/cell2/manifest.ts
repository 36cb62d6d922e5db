/*
 * Describes the settings of a cell with its picture beside the text: pictures, badges and the
 * button under assets, and colours, sizes and labels under styles. Lists such as CELL hold bare
 * keys, and elementFields puts the element's name before them, so corner_radius becomes
 * cell_corner_radius. The view tree reads the exported lists back under the same element names and
 * builds other keys from strings, so a renamed key must change there too. Small helpers repeat
 * default values per state or platform.
 */
import { changed, elementFields, enable, shownWith } from '../../../core/manifest/elementFields';
import { colour, number, picture } from '../../../core/manifest/fields';
import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import { mobileCellLabel } from '../../../core/manifest/mobileCellLabel';
import type { ManifestField } from '../../../core/manifest/types';
import { icons } from '../frame/icons';
import { publishedManifest } from '../frame/manifest';
import { POSITIONS } from '../frame/options';
import {
  actionButtonFields,
  CLEAR,
  contentBadgeFields,
  lockBadgeFields,
  MARGINS,
  PADDINGS,
  PICTURE,
  RUNTIME_BOX,
  RUNTIME_FONTS,
  SHADOW,
  WHITE,
} from '../frame/sharedFields';

/**
 * Used for the element image, after the shared PICTURE fields. The manifest sets the initial
 * margin_right to 16 by its bare key, whereas changed() names its fields by full keys such as
 * image_elevation.
 */
export const PICTURE_BOX = [
  picture('placeholder_image', 'Placeholder image', ''),
  picture('overlay_image', 'Overlay image', ''),
  number('width', 'Width', 142),
  number('corner_radius', 'Corner radius', 0),
  ...MARGINS,
  ...SHADOW,
] as const;

/**
 * There is no top or bottom margin here, so margins() leaves those two undefined in the badge's
 * style.
 */
export const CELL_BADGE = [
  number('width', 'Width', 24),
  number('height', 'Height', 24),
  number('margin_left', 'Margin left', 16),
  number('margin_right', 'Margin right', 0),
] as const;

/**
 * The state stands at the end of the colour keys because the view tree appends it: for
 * focused_selected it reads cell_background_color_focused_selected. The default state has no
 * suffix.
 */
export const CELL = [
  colour('background_color', 'Background color', CLEAR),
  colour('background_color_focused', 'Focused background color', CLEAR),
  colour('background_color_selected', 'Selected Background color', CLEAR),
  colour('background_color_focused_selected', 'Focused Selected background color', CLEAR),
  number('corner_radius', 'Corner radius', 0),
  ...PADDINGS,
  ...MARGINS,
  ...SHADOW,
] as const;

/**
 * The side goes into the labels; the keys get it from the element name in borderFields. With the
 * initial thickness of 0, a border that is switched on still has no height.
 */
const borderColors = (side: string): readonly ManifestField[] => [
  colour('color', `Border ${side} color`, CLEAR),
  colour('color_focused', `Focused border ${side} color`, CLEAR),
  colour('color_selected', `Selected Border ${side} color`, CLEAR),
  colour('color_focused_selected', `Focused Selected border ${side} color`, CLEAR),
  number('thickness', `Border ${side} thickness`, 0),
];

/**
 * For top, the keys are cell_border_top_switch, cell_border_top_color and so on. The path given to
 * shownWith must name the same switch, with its section styles in front.
 */
const borderFields = (side: 'top' | 'bottom') => {
  const border = `cell_border_${side}`;
  return [
    ...enable(border, false),
    ...shownWith(`styles/${border}_switch`, elementFields(border, [...borderColors(side), ...MARGINS]), /./),
  ];
};

/**
 * These stay outside elementFields because the platform comes before the element in their keys, as
 * in ios_runtime_font_size. A prefix would give keys that the view tree does not read.
 */
const runtimeLetters: readonly ManifestField[] = [
  number('ios_runtime_font_size', 'iOS Font size', 10),
  number('android_runtime_font_size', 'Android Font size', 10),
  number('ios_runtime_line_height', 'iOS Line height', 14),
  number('android_runtime_line_height', 'Android Line height', 14),
  number('ios_runtime_letter_spacing', 'iOS letter spacing', 0),
  number('android_runtime_letter_spacing', 'Android letter spacing', 0),
];

/**
 * Gives one value to four keys: fontColor also yields fontColorFocused, fontColorSelected and
 * fontColorFocusedSelected.
 */
const byState = (name: string, value: string) => ({
  [name]: value,
  [`${name}Focused`]: value,
  [`${name}Selected`]: value,
  [`${name}FocusedSelected`]: value,
});

/**
 * Names need a capital first letter, since the platform goes directly before them: FontSize 13
 * becomes iosFontSize 13 and androidFontSize 13.
 */
const byPlatform = (values: Readonly<Record<string, unknown>>) =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) => [
      [`ios${name}`, value],
      [`android${name}`, value],
    ]),
  );

/** The default values of the summary label. The other labels change some of them. */
const labelDefaults = {
  enable: true,
  dataKey: 'summary',
  customDataKey: null,
  ...byState('fontColor', 'rgba(255, 255, 255, 0.65)'),
  ...byPlatform({ FontSize: 13, LineHeight: 16 }),
  iosFontFamily: 'SFProText-Medium',
  iosLetterSpacing: -0.4,
  androidFontFamily: 'Roboto-Medium',
  androidLetterSpacing: 0,
  textAlignment: 'left',
  textTransform: 'default',
  numberOfLines: 1,
  marginTop: 0,
  marginRight: 0,
  marginBottom: 0,
  marginLeft: 0,
  paddingTop: 0,
  paddingRight: 0,
  paddingBottom: 0,
  paddingLeft: 0,
  backgroundColor: CLEAR,
  focusedBackgroundColor: CLEAR,
  selectedBackgroundColor: CLEAR,
  focusedSelectedBackgroundColor: CLEAR,
  cornerRadius: 0,
};

/**
 * The spread comes first so that the later keys win. What is not repeated stays as in the summary
 * label, for example the iOS letter spacing of -0.4.
 */
const titleDefaults = {
  ...labelDefaults,
  dataKey: 'title',
  ...byState('fontColor', WHITE),
  ...byPlatform({ FontSize: 15, LineHeight: 20 }),
  iosFontFamily: 'SFProText-semibold',
  androidFontFamily: 'Roboto-bold',
  marginBottom: 2,
};

/** Maps a label's former keys to the present keys. The former sizes are used on iOS only. */
const formerLabelKeys = (label: string) => ({
  [`${label}_family_ios_font_selector`]: `${label}_ios_font_family`,
  [`${label}_font_size`]: `${label}_ios_font_size`,
  [`${label}_line_height`]: `${label}_ios_line_height`,
  [`ios_${label}_letter_spacing`]: `${label}_ios_letter_spacing`,
  [`${label}_family_android_font_selector`]: `${label}_android_font_family`,
  [`android_${label}_letter_spacing`]: `${label}_android_letter_spacing`,
});

/**
 * The action position has one choice more than POSITIONS. Its value contains the word cell, by
 * which the view tree takes the button off the picture and puts it at the end of the row. In
 * updated_keys a former key leads to a present one, so text_label_1_font_size leads to
 * text_label_1_ios_font_size.
 */
export const manifest = publishedManifest({
  name: 'Cell 2 Mobile',
  identifier: 'cell_2_mobile',
  description: 'Mobile power cell with image alongside text',
  assets: {
    fields: [
      fieldsGroup(
        'Badges',
        '',
        changed(contentBadgeFields(), { content_badge_position: { label: 'Badges position' } }),
        false,
      ),
      fieldsGroup(
        'Lock badge',
        '',
        changed(lockBadgeFields(), { lock_badge_position: { label: 'Locked badge position' } }),
        false,
      ),
      fieldsGroup(
        'Action Button',
        '',
        changed(actionButtonFields(), {
          unselected_action_icon: { label_tooltip: 'This is the default state for the button' },
          action_position: {
            label: 'Action position',
            options: [...POSITIONS, { text: 'Cell Right', value: 'cell_right' }],
          },
        }),
        false,
      ),
      fieldsGroup(
        'Image',
        '',
        [
          ...enable('image', true),
          ...shownWith(
            'assets/image_switch',
            changed(elementFields('image', [...PICTURE, ...PICTURE_BOX], { margin_right: 16 }), {
              image_aspect_ratio: { label: 'Content image ratio' },
              image_elevation: { label: 'Android Elevation' },
            }),
            /./,
          ),
        ],
        false,
      ),
      fieldsGroup(
        'Cell Badging',
        '',
        [
          ...enable('cell_badge', true),
          ...shownWith(
            'assets/cell_badge_switch',
            [
              picture('cell_badge', 'Cell badge', icons.arrow),
              picture('selected_cell_badge', 'Selected Cell badge', ''),
              ...elementFields('cell_badge', CELL_BADGE),
            ],
            /_(width|height)$/,
          ),
        ],
        false,
      ),
    ],
  },
  styles: {
    updated_keys: {
      runtime_font_size: 'ios_runtime_font_size',
      ...formerLabelKeys('text_label_1'),
      ...formerLabelKeys('text_label_2'),
      ...formerLabelKeys('text_label_3'),
      ...formerLabelKeys('text_label_4'),
    },
    fields: [
      fieldsGroup('Cell', '', elementFields('cell', CELL), false),
      fieldsGroup('Cell Top Border', '', borderFields('top')),
      fieldsGroup('Cell Bottom Border', '', borderFields('bottom')),
      fieldsGroup('Runtime label', '', [
        ...enable('runtime', false),
        ...shownWith(
          'styles/runtime_switch',
          [
            ...elementFields('runtime', RUNTIME_FONTS),
            ...runtimeLetters,
            ...elementFields('runtime', RUNTIME_BOX),
          ],
          /_font_selector$/,
        ),
      ]),
      mobileCellLabel('Text Label 1', '', titleDefaults, false),
      mobileCellLabel('Text Label 2', '', labelDefaults, false),
      mobileCellLabel('Text Label 3', '', { ...labelDefaults, enable: false }),
      mobileCellLabel('Text Label 4', '', { ...labelDefaults, enable: false }),
    ],
  },
});
