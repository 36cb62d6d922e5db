/*
 * Builds the parts that a cell puts on its picture, and the picture itself, as plain element
 * descriptions. A part that is switched off, or an overlay without a picture, is null, so callers
 * must filter their lists. What depends on the entry is given in data, as a function and the prop
 * that gets its result. Badges and the button are positioned by placed, while the runtime label
 * stays in the lower right corner.
 */
import { elementSettings } from '../../../core/manifest/elementFields';
import type { Section } from '../../../core/types/configuration';
import type { PipesEntry } from '../../../core/types/feed';
import { getAt } from '../../../core/utils/getAt';
import { toNumber } from '../../../core/utils/numbers';
import { platformSelect } from '../../../core/utils/platform';
import { getDurationInMinutes, getLockBadge } from '../../engine/cellUtils';
import type { CellDataMapping, CellElement, ElementStyle } from '../../engine/types';
import { margins, paddings, placed, Z_INDEX_LEVEL } from './boxStyles';
import { ACTION, LOCK_BADGE, PLACE, RUNTIME_BOX } from './sharedFields';

interface PlacedElement {
  readonly settings: Section;
  readonly isRTL: boolean;
  /**
   * Without it, badges and the button use level 2.
   */
  readonly zIndex?: number;
  /** Shown when the element's own picture is missing. */
  readonly placeholderImage?: unknown;
}

export type BadgeOfType = (type?: string) => unknown;

/**
 * A missing switch counts as off, and so does one that holds the text "true" instead of the
 * boolean.
 */
export const isOn = (settings: Section, element: string): boolean => settings[`${element}_switch`] === true;

/** The entry's picture. */
export const BackgroundImage = (
  settings: Section,
  placeholderImage: unknown,
  style: ElementStyle,
): CellElement => ({
  type: 'Image',
  style,
  data: [{ func: 'image_src_from_media_item', args: [settings.image_key], propName: 'uri' }],
  additionalProps: { resizeMode: 'cover', placeholderImage },
});

/**
 * The source is fixed here and not mapped in data, because it does not depend on the entry. The
 * caller's style comes last: it must give the size and can replace the position.
 */
export function ImageOverlay(uri: unknown, style: ElementStyle): CellElement | null {
  if (!uri) return null;
  return {
    type: 'Image',
    style: { position: 'absolute', top: 0, left: 0, ...style },
    additionalProps: { resizeMode: 'cover', source: { uri } },
  };
}

/** A badge that shows the type of the entry. */
export function ContentBadge({
  settings,
  badgeOf = getBadgeUrl(settings),
  ...place
}: PlacedElement & { badgeOf?: BadgeOfType }): CellElement | null {
  if (!isOn(settings, 'content_badge')) return null;
  // Here place holds the remaining arguments: isRTL, zIndex and placeholderImage.
  return badge(elementSettings(settings, 'content_badge', PLACE), place, {
    func: (entry: PipesEntry) => badgeOf(entry.type?.value),
    propName: 'uri',
  });
}

/** A badge that shows whether the entry is free or locked. */
export function LockBadge({ settings, ...place }: PlacedElement): CellElement | null {
  if (!isOn(settings, 'lock_badge')) return null;
  const lock = elementSettings(settings, 'lock_badge', LOCK_BADGE);
  return badge(lock, place, {
    func: getLockBadge((key) => settings[key]),
    args: lock.data_key,
    propName: 'uri',
  });
}

/**
 * Returns a function that finds the badge for a type of entry: first among the custom types, then among the
 * known types, and else the static badge. Some cells write a prefix and a suffix around the badge's name in
 * their keys.
 */
export function getBadgeUrl(settings: Section, { prefix = '', suffix = '' } = {}): BadgeOfType {
  // The suffix belongs to the picture keys; the keys that hold the custom type names get the
  // prefix alone.
  const badge = (name: string) => settings[`${prefix}${name}${suffix}`];
  // If content_type_custom_badge_1 holds podcast, podcast leads to the picture in custom_badge_1.
  // If two numbers name the same type, the higher one wins.
  const custom = new Map(
    [1, 2, 3].map((number) => [
      settings[`${prefix}content_type_custom_badge_${number}`],
      badge(`custom_badge_${number}`),
    ]),
  );
  // Empty values are passed over at each step, so a custom type without a picture still gets the
  // badge under its own name, or else the static one.
  return (type = '') => custom.get(type) || badge(`${type}_badge`) || badge('static_badge') || undefined;
}

/** The button for the action plugin that the cell style names. */
export function ActionButtonTree({
  settings,
  isRTL,
  zIndex = Z_INDEX_LEVEL[2],
  placeholderImage,
}: PlacedElement): CellElement | null {
  if (!isOn(settings, 'action')) return null;
  const action = elementSettings(settings, 'action', ACTION);
  // These keys do not begin with action, so they are read directly and not through ACTION.
  const { selected_action_icon: active, unselected_action_icon: inactive } = settings;

  // A minimum height lets the button grow with its icon, which is a square as wide as the button:
  // a width of 40 needs 40 even if the height is set to 24.
  return {
    type: 'Button',
    style: {
      width: action.width,
      minHeight: action.height,
      zIndex,
      alignItems: 'center',
      flexDirection: 'row',
      ...placed(action, isRTL),
    },
    data: [
      { func: 'path', args: [], propName: 'item' },
      {
        // The id is used when the title is null or undefined; an empty title is kept.
        func: (entry) => `${action.identifier}_${entry.title ?? entry.id}`,
        propName: platformSelect({ ios: 'testID', default: 'accessibilityLabel' }),
      },
    ],
    additionalProps: {
      action: { identifier: action.identifier },
      flavour: action.asset_flavour,
      asset: {
        style: { backgroundColor: 'transparent', width: '100%', aspectRatio: 1 },
        src: { active, inactive },
        props: { resizeMode: 'cover', placeholderImage },
      },
    },
  };
}

interface RuntimeOptions {
  readonly numberOfLines?: unknown;
  readonly zIndex?: number;
}

/** The entry's duration, in the corner of the picture. */
export const Runtime = (
  settings: Section,
  textStyle: ElementStyle,
  options?: RuntimeOptions,
): CellElement | null =>
  isOn(settings, 'runtime') ? RuntimeLabel(settings, 'runtime', textStyle, options) : null;

/**
 * Does not look at the switch. Runtime does so before the call, and a direct caller must do it
 * itself. The given textStyle comes after the colour and can replace it.
 */
export function RuntimeLabel(
  settings: Section,
  element: string,
  textStyle: ElementStyle,
  { numberOfLines, zIndex = Z_INDEX_LEVEL[2] }: RuntimeOptions = {},
): CellElement {
  const box = elementSettings(settings, element, RUNTIME_BOX);

  return {
    type: 'View',
    style: {
      position: 'absolute',
      bottom: 0,
      right: 0,
      zIndex,
      borderRadius: toNumber(box.corner_radius),
      backgroundColor: box.background_color,
      ...margins(box),
      ...paddings(box),
    },
    elements: [
      {
        type: 'Text',
        style: { color: settings[`${element}_font_color`], ...textStyle },
        data: [
          {
            func: (entry) => getDurationInMinutes(getAt(entry, ['extensions', 'duration'])),
            propName: 'label',
          },
        ],
        additionalProps: { numberOfLines },
      },
    ],
  };
}

/**
 * The common part of ContentBadge and LockBadge. The size is used twice: in the style and, through
 * placed, for the shift of a centred badge.
 */
function badge(
  element: Parameters<typeof placed>[0],
  { isRTL, zIndex = Z_INDEX_LEVEL[2], placeholderImage }: Omit<PlacedElement, 'settings'>,
  uri: CellDataMapping,
): CellElement {
  return {
    type: 'Image',
    style: {
      width: element.width,
      height: element.height,
      zIndex,
      backgroundColor: 'transparent',
      ...placed(element, isRTL),
    },
    data: [uri],
    additionalProps: { resizeMode: 'cover', placeholderImage },
  };
}
