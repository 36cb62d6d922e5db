/*
 * Describes the settings that a group's header cell offers, with their default values. Small
 * functions build the field groups from the spacing and fonts of phones or televisions, and the
 * exported function picks the groups for the requested platform. Keys are an element's prefix
 * joined to a suffix, and viewTree reads settings by the same joined strings, so a key has to
 * change in both places. readCellStyle takes the value of a missing setting from here.
 */
import { elementFields, enable, shownForOther, shownWith, sides } from '../../core/manifest/elementFields';
import { colour, field, number, offeredWhile, picture, select, text } from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import type { Manifest, ManifestField, ManifestFieldGroup } from '../../core/manifest/types';
import { isForMobile, MINIMUM_SDK, PUBLISHED, targetsOf } from '../../core/plugins/publishedFor';

/** The header cell's settings. On televisions the cell has no button and uses other fonts. */
export function infoCellManifest({
  platform = PUBLISHED.android.platform,
  version,
}: {
  platform?: string;
  version: string;
}) {
  // Decides the identifier, the name and the style groups together, so that they agree. The badge
  // group is the same for both kinds of device. The constants used below are declared after this
  // function, which works because it is called only once the module has loaded.
  const isMobile = isForMobile(platform);
  return {
    identifier: isMobile ? 'cell_info_mobile' : 'cell_info_tv',
    name: isMobile ? 'Group Info Cell' : 'Group Info Cell TV',
    description:
      "The header of a group: the group's title, with an image and a button where the style has them.",
    dependency_name: 'cell-info',
    type: 'cell_builder',
    targets: targetsOf(platform),
    platform,
    min_vetto_sdk: MINIMUM_SDK[platform],
    manifest_version: version,
    dependency_version: version,
    ui_builder_support: true,
    ui_frameworks: ['lumeno'],
    api: {},
    screenshots: [],
    general: { fields: [] },
    assets: { fields: [badge] },
    styles: {
      fields: isMobile
        ? [cell(MOBILE_CELL), title(MOBILE_FONTS, null), buttonElement, buttonText, buttonIcon]
        : [cell(TV_CELL), title(TV_FONTS, 0)],
    },
  } satisfies Manifest;
}

/**
 * White with an opacity of 0, so backgrounds and borders stay invisible until a colour is chosen.
 */
const CLEAR = 'rgba(255, 255, 255, 0)';

const VERTICAL_POSITIONS = {
  options: [
    { text: 'Top', value: 'flex-start' },
    { text: 'Middle', value: 'center' },
    { text: 'Bottom', value: 'flex-end' },
  ],
};
const TRANSFORMS = { options: ['default', 'uppercase', 'lowercase', 'capitalize'] };
const ALIGNMENTS = { options: ['left', 'right', 'center'] };
const RATIOS = {
  options: ['1x1', '2x3', '3x2', '3x4', '4x3', '16x9'],
  label_tooltip: 'The default ratio is 1x1',
};

/**
 * The attributes in extra are spread last, so they win over those that fieldsGroup sets under the
 * same name.
 */
const group = (
  label: string,
  folded: boolean,
  items: readonly ManifestField[],
  extra: object = {},
): ManifestFieldGroup => ({ ...fieldsGroup(label, '', items, folded), ...extra });

/**
 * The keys here follow three patterns: badge_asset and asset_aspect_ratio have no prefix, the
 * sizes become badge_asset_width and the like, and the margins become badge_asset_margin_left and
 * so on. Moving a field into another elementFields call changes its key, and saved styles would no
 * longer match it.
 */
const badge = group('Badge asset', true, [
  ...enable('badge_asset', false),
  ...shownWith(
    ['assets/badge_asset_switch'],
    [
      picture('badge_asset', 'Asset', ''),
      select('asset_aspect_ratio', 'Aspect ratio', '1x1', RATIOS),
      ...elementFields('badge', [
        number('asset_width', 'Width', 44),
        number('asset_height', 'Height', 44),
        number('asset_corner_radius', 'Corner radius', null),
        select('vertical_position', 'Vertical Position', 'center', VERTICAL_POSITIONS),
      ]),
      ...elementFields('badge_asset', sides('margin', [null, 10, null, 0])),
    ],
  ),
]);

/**
 * The spacing in which the phone and television cells differ. A margin has just two values because
 * the cell offers no side margins, and the one border value serves both the top and the bottom
 * thickness.
 */
interface CellSpacing {
  readonly padding: readonly unknown[];
  readonly margin: readonly [top: unknown, bottom: unknown];
  readonly border: unknown;
}
/**
 * The first and third paddings are top and bottom; as text, '16' reaches the view as the number
 * 16. The null side paddings count as empty, so viewTree takes them from the theme. A 0 in their
 * place would be used as a real padding.
 */
const MOBILE_CELL: CellSpacing = { padding: ['16', null, '16', null], margin: [null, null], border: null };
const TV_CELL: CellSpacing = { padding: [0, 90, 0, 90], margin: [0, 40], border: 0 };

const cell = ({ padding, margin, border }: CellSpacing) =>
  group(
    'Cell',
    false,
    elementFields('group_info', [
      colour('background_color', 'Background color', CLEAR),
      ...sides('padding', padding),
      number('margin_top', 'Margin top', margin[0]),
      number('margin_bottom', 'Margin bottom', margin[1]),
      colour('border_top_color', 'Border top color', CLEAR),
      number('border_top_thickness', 'Border top thickness', border),
      colour('border_bottom_color', 'Border bottom color', CLEAR),
      number('border_bottom_thickness', 'Border bottom thickness', border),
    ]),
  );

/**
 * The platform becomes part of the keys and the label part of the visible names. The selector is
 * kept apart because it is the type of the family field and doesn't always follow the platform.
 */
interface Font {
  readonly platform: string;
  readonly label: string;
  readonly selector: string;
  readonly family: string;
  readonly size: number;
  readonly lineHeight: number;
  readonly spacing: number | null;
}

/**
 * Without a selector of its own, a font gets one from its platform: 'ios' gives ios_font_selector.
 */
const font = (
  platform: string,
  label: string,
  family: string,
  [size, lineHeight, spacing]: readonly [number, number, number | null],
  selector = `${platform}_font_selector`,
): Font => ({ platform, label, selector, family, size, lineHeight, spacing });

const MOBILE_FONTS = [
  font('ios', 'iOS', 'SFProDisplay-Heavy', [22, 28, -0.4]),
  font('android', 'Android', 'Roboto-Bold', [22, 28, null]),
];
const BUTTON_FONTS = [
  font('ios', 'iOS', 'SFProText-SemiBold', [13, 24, -0.4]),
  font('android', 'Android', 'Roboto-Medium', [13, 24, null]),
];
/**
 * Samsung needs its own selector: the key of its family field contains samsung_tv_font_selector,
 * but the field's type is samsung_font_selector. The derived default would give
 * samsung_tv_font_selector for both.
 */
const TV_FONTS = [
  font('tvos', 'tvOS', 'SFProDisplay-Bold', [40, 60, -0.6]),
  font('android', 'Android', 'Roboto-Bold', [40, 60, 0]),
  font('lg_tv', 'LG TV', 'Miso-Bold', [40, 60, 0]),
  font('samsung_tv', 'Samsung TV', 'SamsungOne-800', [40, 60, 0], 'samsung_font_selector'),
];

/**
 * Fields are ordered by attribute and not by platform: the families of all fonts come first, then
 * sizes, line heights and letter spacings. With the prefix title_text, the iOS font gives
 * title_text_family_ios_font_selector and title_text_ios_font_size, which typography in viewTree
 * puts together again. Each font adds four fields.
 */
const typography = (fonts: readonly Font[]): readonly ManifestField[] => [
  ...fonts.map(({ platform, label, selector, family }) =>
    field(selector)(`family_${platform}_font_selector`, `${label} Font Family`, family, {
      placeholder: `Select ${label} Font`,
    }),
  ),
  ...fonts.map((f) => number(`${f.platform}_font_size`, `${f.label} font size`, f.size)),
  ...fonts.map((f) => number(`${f.platform}_line_height`, `${f.label} Line height`, f.lineHeight)),
  ...fonts.map((f) => number(`${f.platform}_letter_spacing`, `${f.label} Letter spacing`, f.spacing)),
];

/**
 * Phones pass two fonts and null as margin, televisions four fonts and 0. That makes 8 or 16 font
 * fields, and 19 or 27 fields in the whole group. The custom key belongs to the choice "other" of
 * the data key.
 */
const title = (fonts: readonly Font[], margin: number | null) =>
  group('Title text label', false, [
    ...enable('title_text', true),
    ...shownWith(
      ['styles/title_text_switch'],
      elementFields('title_text', [
        select('data_key', 'Data key', 'title', {
          options: [{ text: 'feed title', value: 'title' }, 'other'],
          label_tooltip: 'The key of the feed to show',
        }),
        text('custom_data_key', 'Custom data key', undefined, shownForOther('styles/title_text_data_key')),
        colour('font_color', 'Font color', 'rgba(255, 255, 255, 1)'),
        ...typography(fonts),
        select('alignment', 'Text alignment', 'left', ALIGNMENTS),
        select('transform', 'Text transform', 'default', TRANSFORMS),
        number('number_of_lines', 'Number of lines', 1),
        ...sides('margin', margin),
      ]),
    ),
  ]);

/**
 * A condition names a setting as section/key. The key part has to equal the one that enable makes
 * for button_element, because the settings of all three button groups depend on it.
 */
const BUTTON_SWITCH = 'styles/button_element_switch';
const whileButtonShows = offeredWhile({ [BUTTON_SWITCH]: true });

const buttonElement = group('Button Element', false, [
  ...enable('button_element', true),
  ...shownWith(
    [BUTTON_SWITCH],
    elementFields('button_element', [
      select('vertical_position', 'Vertical Position', 'center', VERTICAL_POSITIONS),
      colour('background_color', 'Background color', CLEAR),
      number('corner_radius', 'Corner radius', null),
      colour('border_color', 'Border color', CLEAR),
      number('border_thickness', 'Border thickness', null),
      ...sides('padding', null),
      ...sides('margin', [null, null, null, 16]),
    ]),
  ),
]);

/**
 * The conditions have two levels. The text's own switch needs only the button to be on, while the
 * other settings need both switches. The group takes just the conditional_fields of
 * whileButtonShows, whereas the icon's group takes over all its attributes.
 */
const buttonText = group(
  'Button text label',
  false,
  [
    ...shownWith([BUTTON_SWITCH], enable('button_text', true)),
    ...shownWith(
      ['styles/button_text_switch', BUTTON_SWITCH],
      elementFields('button_text', [
        select('key', 'Data key', 'More', {
          options: ['More', 'other'],
          placeholder: 'More',
          label_tooltip: "The entry's key of the button's text, or the text itself, such as More or Series",
        }),
        text('custom_data_key', 'Custom data key', undefined, shownForOther('styles/button_text_key')),
        colour('font_color', 'Font color', 'rgba(4, 207, 153, 1)'),
        ...typography(BUTTON_FONTS),
        select('transform', 'Text transform', 'default', TRANSFORMS),
        ...sides('margin', null),
      ]),
    ),
  ],
  { conditional_fields: whileButtonShows.conditional_fields },
);

/**
 * Follows the same two levels as the button's text: the button's switch offers the icon's switch,
 * and both together offer the picture and its size.
 */
const buttonIcon = group(
  'Button icon',
  false,
  [
    ...shownWith([BUTTON_SWITCH], enable('button_icon', true)),
    ...shownWith(
      ['styles/button_icon_switch', BUTTON_SWITCH],
      elementFields('button_icon', [
        picture('asset', 'Asset', ''),
        number('width', 'Width', 24),
        number('height', 'Height', 24),
      ]),
    ),
  ],
  whileButtonShows,
);
