import { get } from 'es-toolkit/compat';
import type { Section } from '../../../core/types/configuration';
import type { PipesEntry } from '../../../core/types/feed';
import { platformSelect } from '../../../core/utils/platform';
import { getDurationInMinutes, getLockBadge } from '../../engine/cellUtils';
import type { CellDataMapping, CellElement, ElementStyle } from '../../engine/types';
import { elementSettings } from '../../manifestFields';
import { margins, paddings, placed, Z_INDEX_LEVEL } from './boxStyles';
import { ACTION, LOCK_BADGE, PLACE, RUNTIME_BOX } from './sharedFields';

interface PlacedElement {
  readonly settings: Section;
  readonly isRTL: boolean;
  readonly zIndex?: number;
  /** Shown while the element has no picture of its own. */
  readonly placeholderImage?: unknown;
}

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

export function ImageOverlay(uri: unknown, style: ElementStyle): CellElement | null {
  if (!uri) return null;
  return {
    type: 'Image',
    style: { position: 'absolute', top: 0, left: 0, ...style },
    additionalProps: { resizeMode: 'cover', source: { uri } },
  };
}

/** Tells the entry's type. */
export function ContentBadge({ settings, ...place }: PlacedElement): CellElement | null {
  if (!isOn(settings, 'content_badge')) return null;
  const badgeOf = getBadgeUrl(settings);
  return badge(elementSettings(settings, 'content_badge', PLACE), place, {
    func: (entry: PipesEntry) => badgeOf(entry.type?.value),
    propName: 'uri',
  });
}

/** Tells whether the entry is free. */
export function LockBadge({ settings, ...place }: PlacedElement): CellElement | null {
  if (!isOn(settings, 'lock_badge')) return null;
  const lock = elementSettings(settings, 'lock_badge', LOCK_BADGE);
  return badge(lock, place, {
    func: getLockBadge((key) => settings[key]),
    args: lock.data_key,
    propName: 'uri',
  });
}

/** The badge of an entry's type: the cell style's own types first, then the known ones, then the badge for all. */
export function getBadgeUrl(settings: Section): (type?: string) => unknown {
  const custom = new Map(
    [1, 2, 3].map((number) => [
      settings[`content_type_custom_badge_${number}`],
      settings[`custom_badge_${number}`],
    ]),
  );
  const known = (type: string) => Object.hasOwn(settings, `${type}_badge`) && settings[`${type}_badge`];
  return (type = '') => custom.get(type) || known(type) || settings.static_badge || undefined;
}

/** The button of the action plugin that the cell style names. */
export function ActionButtonTree({
  settings,
  isRTL,
  zIndex = Z_INDEX_LEVEL[2],
  placeholderImage,
}: PlacedElement): CellElement | null {
  if (!isOn(settings, 'action')) return null;
  const action = elementSettings(settings, 'action', ACTION);
  const { selected_action_icon: active, unselected_action_icon: inactive } = settings;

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

/** The entry's duration, in the corner of the picture. */
export function Runtime(
  settings: Section,
  textStyle: ElementStyle,
  { numberOfLines, zIndex = Z_INDEX_LEVEL[2] }: { numberOfLines?: unknown; zIndex?: number } = {},
): CellElement | null {
  if (!isOn(settings, 'runtime')) return null;
  const box = elementSettings(settings, 'runtime', RUNTIME_BOX);

  return {
    type: 'View',
    style: {
      position: 'absolute',
      bottom: 0,
      right: 0,
      zIndex,
      borderRadius: box.corner_radius,
      backgroundColor: box.background_color,
      ...margins(box),
      ...paddings(box),
    },
    elements: [
      {
        type: 'Text',
        style: { color: settings.runtime_font_color, ...textStyle },
        data: [
          {
            func: (entry) => getDurationInMinutes(get(entry, ['extensions', 'duration'])),
            propName: 'label',
          },
        ],
        additionalProps: { numberOfLines },
      },
    ],
  };
}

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
