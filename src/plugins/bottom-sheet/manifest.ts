/*
 * Builds the plugin's manifest, including the form in which an editor styles the sheet. Small
 * helpers produce the fields for letters, headings and switched groups, with keys that lack the
 * common prefix. The prefix is added once, when the groups are gathered into
 * custom_configuration_fields. createManifest then puts those fields beside the platform and
 * version it is given. The sheet reads its settings under the resulting keys, so the two must stay
 * in step.
 */
import { elementFields, sides } from '../../core/manifest/elementFields';
import {
  androidFont,
  colour,
  iosFont,
  number,
  picture,
  select,
  shownWhile,
  text,
  toggle,
} from '../../core/manifest/fields';
import { fieldsGroup } from '../../core/manifest/fieldsGroup';
import type { ManifestField, ManifestItem } from '../../core/manifest/types';
import { MINIMUM_SDK } from '../../core/plugins/publishedFor';
import { BOTTOM_SHEET_ACTION } from './listedPlugins';

type Fields = readonly ManifestField[];
/**
 * The order is that of CSS: [0, 14, 0, 0] is a right margin of 14.
 */
type Sides = readonly [top: number, right: number, bottom: number, left: number];

/**
 * Must match the start of the keys that elementProps reads.
 */
const PREFIX = 'modal_bottom_sheet';

/**
 * The default is null, so that the sheet can tell that no picture was chosen; CloseButton then
 * draws its own cross.
 */
const icon = (key: string, label: string) => picture(key, label, undefined, { default: null });
/**
 * Derives the stored value from the visible text: 'Flavour 1' becomes 'flavour_1'. Only the first
 * space is replaced, so an option of three words would keep a space in its value.
 */
const choices = (...options: readonly string[]) =>
  options.map((option) => ({ text: option, value: option.toLowerCase().replace(' ', '_') }));

/**
 * The default font for each platform, and the size and line height that both share.
 */
interface Letters {
  readonly ios: string;
  readonly android: string;
  readonly size: number;
  readonly lineHeight: number;
}

/**
 * Both platforms' fields are offered in the form, and the app picks its own when it runs. The
 * element's name starts each key, for example item_label_font_size.
 */
const letters = (element: string, { ios, android, size, lineHeight }: Letters): Fields => [
  iosFont(`${element}_family_ios_font_selector`, 'iOS Font Family', ios, { placeholder: 'Select iOS Font' }),
  androidFont(`${element}_family_android_font_selector`, 'Android Font Family', android, {
    placeholder: 'Select Android Font',
  }),
  number(`${element}_font_size`, 'Font size', size),
  number(`${element}_line_height`, 'Line height', lineHeight),
  number(`${element}_ios_letter_spacing`, 'iOS Letter spacing', -0.4),
  number(`${element}_android_letter_spacing`, 'Android Letter spacing', 0),
  select(`${element}_transform`, 'Text transform', 'default', {
    options: choices('Default', 'Uppercase', 'Lowercase', 'Capitalize'),
  }),
];

/** The configuration tool shows the fields after the switch only while the switch is on. */
function switched([toggleField, ...fields]: readonly [ManifestField, ...Fields]): Fields {
  // The condition needs the full key, such as modal_bottom_sheet_close_switch, although the field
  // itself gets its prefix only later.
  const whileOn = shownWhile({ [`${PREFIX}_${toggleField.key}`]: true });
  // The switch itself carries no condition; otherwise it would vanish once turned off and could
  // not be turned on again.
  return [toggleField, ...fields.map((item) => ({ ...item, ...whileOn }))];
}

/**
 * The element's name serves as the default data key too, so the title shows entry.title and the
 * summary entry.summary until an editor changes it.
 */
const heading = (
  element: 'title' | 'summary',
  label: string,
  fontColour: string,
  font: Letters,
  margins: Sides,
) =>
  fieldsGroup(
    `Modal Bottom Sheet Menu - ${label}`,
    `Modal Bottom Sheet Menu ${label} Styles`,
    switched([
      toggle(`${element}_switch`, `Enable ${label}`, true),
      text(`${element}_data_key`, `${label} data key`, element),
      colour(`${element}_font_color`, 'Font color', fontColour),
      ...letters(element, font),
      number(`${element}_number_of_lines`, 'Number of lines', 1),
      ...elementFields(element, sides('margin', margins)),
    ]),
  );

/**
 * The default colours. CLEAR has an alpha of 0, so a row shows the sheet behind it.
 */
const WHITE = 'rgba(255, 255, 255, 1)';
const PALE = 'rgba(255, 255, 255, 0.8)';
const CLEAR = 'rgba(255, 255, 255, 0)';

/**
 * The identifiers are separated by commas, the form that listedPlugins takes apart; their order is
 * the order of the rows.
 */
const actions = text(
  'actions',
  'Modal Bottom Sheet Actions',
  'local_storage_favourites_action,native_share_action',
  {
    label_tooltip:
      'Type here a coma separated list of the identifiers of the action plugins you want to present in the modal',
  },
);

/**
 * The keys here have no prefix yet. The numbers are defaults, and some depend on each other: the
 * icon's width and right margin, 44 + 6, and the item's side paddings, 14 + 20, reduce the room
 * for the label.
 */
const groups = [
  fieldsGroup('Modal Bottom Sheet Menu', 'Modal Bottom Sheet Menu Container Styles', [
    number('padding_top', 'Padding Top', 14),
    number('padding_bottom', 'Padding Bottom', 8),
  ]),
  fieldsGroup(
    'Modal Bottom Sheet Menu - Close Button',
    'Close Button Styles',
    switched([
      toggle('close_switch', 'Enable close button', true),
      icon('close_asset', 'Close Asset'),
      icon('close_focus_asset', 'Close Asset Focused'),
      number('close_width', 'Width', 44),
      number('close_height', 'Height', 44),
      ...elementFields('close', sides('margin', [0, 14, 0, 0])),
    ]),
  ),
  heading(
    'title',
    'Title',
    WHITE,
    { ios: 'SFProText-Bold', android: 'Roboto-Bold', size: 22, lineHeight: 28 },
    [8, 20, 6, 20],
  ),
  heading(
    'summary',
    'Summary',
    PALE,
    { ios: 'SFProText-Medium', android: 'Roboto-Medium', size: 14, lineHeight: 20 },
    [0, 20, 14, 20],
  ),
  fieldsGroup('Modal Bottom Sheet Menu - Item', 'Actoin items being rendered in Modal Bottom Sheet menu', [
    colour('item_background_color', 'Background color', CLEAR),
    colour('item_focus_background_color', 'Background color focus', CLEAR),
    number('item_corner_radius', 'Corner Radius', 0),
    ...elementFields('item', sides('margin', [0, 0, 0, 0])),
    ...elementFields('item', sides('padding', [3, 20, 3, 14])),
  ]),
  fieldsGroup('Modal Bottom Sheet Menu - Action Icon', 'Action / Modal Bottom Sheet Item Icon Styles', [
    number('item_icon_width', 'Width', 44),
    number('item_icon_height', 'Height', 44),
    select('item_icon_flavour', 'Action icon flavour', 'flavour_1', {
      options: choices('Flavour 1', 'Flavour 2'),
      label_tooltip:
        'Some actions offer two flavours of assets in their configuration so the button appears nicely over different styles of background. This option lets you select the flavour you want to use',
    }),
    ...elementFields('item_icon', sides('margin', [0, 6, 0, 0])),
  ]),
  fieldsGroup('Modal Bottom Sheet Menu - Item Label', 'Action / Modal Bottom Sheet Item Label Styles', [
    colour('item_label_font_color', 'Font color', WHITE),
    colour('item_label_focus_font_color', 'Font color focus', PALE),
    ...letters('item_label', {
      ios: 'SFProText-Semibold',
      android: 'Roboto-Medium',
      size: 15,
      lineHeight: 20,
    }),
    ...elementFields('item_label', sides('margin', [0, 0, 0, 0])),
  ]),
];

/**
 * Adds the prefix to the action list and to the fields inside the groups, turning close_width into
 * modal_bottom_sheet_close_width. The groups' own titles are left as they are. A field that
 * already had the prefix would get it twice.
 */
const custom_configuration_fields: readonly ManifestItem[] = [
  ...elementFields(PREFIX, [actions]),
  ...groups.map((group) => ({ ...group, fields: elementFields(PREFIX, group.fields) })),
];

/**
 * The version fills both the dependency's and the manifest's own version. The platform also
 * selects the minimum SDK from a table. The identifier is the constant that index.ts registers, so
 * the manifest and the running plugin cannot drift apart.
 */
export const createManifest = ({ platform, version }: { platform: string | undefined; version: string }) => ({
  api: {},
  dependency_repository_url: [],
  dependency_name: 'pebblo-bottom-sheet-action',
  name: 'Open Modal Bottom Sheet Cell Action',
  description:
    'Lumeno Cell Action which opens a modal bottom sheet presenting multiple available actions for the entry.',
  type: 'general',
  identifier: BOTTOM_SHEET_ACTION,
  ui_builder_support: true,
  whitelisted_account_ids: [],
  deprecated_since_vetto_sdk: '',
  unsupported_since_vetto_sdk: '',
  general: {},
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  platform,
  dependency_version: version,
  manifest_version: version,
  min_vetto_sdk: MINIMUM_SDK[platform ?? ''],
  custom_configuration_fields,
});
