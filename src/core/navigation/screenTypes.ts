import type { ContentTypes, Rivers } from '../store/types';
import type { RiverRecord } from '../types/configuration';
import { getOwn } from '../utils/objects';

/** The order matters for layouts of version "v1": an item gets the first type that accepts the item. */
export const SCREEN_TYPES = {
  PLAYABLE: 'playable',
  RIVER: 'river',
  ARTICLE: 'article',
  MENU_ITEM: 'menu_item',
  URL_SCHEME: 'url_scheme',
  LINK: 'link',
  CONTENT_SCREEN: 'content_screen',
} as const;
type ScreenType = (typeof SCREEN_TYPES)[keyof typeof SCREEN_TYPES];

/** The parts of the layout that decide which screen an item opens. */
export interface LayoutContext {
  readonly layoutVersion?: string;
  readonly contentTypes?: ContentTypes;
  readonly rivers?: Rivers;
}

/** The fields that decide which screen an item opens. Items come from feeds, layouts and deep links. */
interface TargetFields {
  readonly id?: string | number;
  readonly type?: string | { readonly value?: string };
  readonly content?: { readonly type?: string };
  readonly link?: { readonly href?: string };
  readonly data?: { readonly target?: string | null };
  readonly url?: string;
  readonly riverId?: string;
  readonly screen_type?: string | null;
  readonly screenType?: string | null;
}
type Reader<T> = (item: TargetFields) => T;

const PLAYABLE_VALUES = ['video', 'channel', 'audio'];
const NAV_ITEM_TYPES = ['label', 'tv_right_button', 'tv_left_button', 'button'];

/** Screen types of version "v2" layouts that have a different name in routes. */
const ROUTE_TYPES = { player: 'playable', general_content: 'river', general: 'river', login: 'river' };

const isPlayable: Reader<boolean> = (item) =>
  PLAYABLE_VALUES.includes(typeValueOf(item) ?? '') || item.content?.type === 'video/hls';

const isLink: Reader<boolean> = (item) => typeValueOf(item) === 'link';

const MATCHERS: Readonly<Record<ScreenType, Reader<boolean>>> = {
  playable: isPlayable,
  river: (item) =>
    ('ui_components' in item && !('component_type' in item)) ||
    'riverId' in item ||
    (item.screenType ?? item.screen_type ?? null) !== null,
  article: (item) => typeValueOf(item) === 'article' || item.content?.type === 'html',
  menu_item: (item) => typeof item.type === 'string' && NAV_ITEM_TYPES.includes(item.type),
  url_scheme: (item) => 'url' in item,
  link: isLink,
  content_screen: () => true,
};

/** Reads the id of the target screen from an item, by screen type. Other types use the item's own id. */
const IDS: Readonly<Record<string, Reader<string>>> = {
  river: (item) => {
    if ('riverId' in item) return String(item.riverId);
    return 'screen_type' in item ? String(item.screen_type) : ownId(item);
  },
  menu_item: (item) => String(item.data?.target),
  url_scheme: (item) => String(item.url),
  link: (item) => String(item.link?.href),
};

/** The screen type that appears in the item's route. */
export function getItemType(item: object, layout: LayoutContext): string {
  const { layoutVersion, contentTypes } = layout;
  const named = namedRiver(item, layout);
  if (named) return routeType(named.plugin_type ?? named.type);

  if (layoutVersion === 'v2') return layoutV2TypeMatcher(item, contentTypes);
  if (layoutVersion !== 'v1') throw new Error(`Layout version: ${layoutVersion} is not supported`);
  return Object.values(SCREEN_TYPES).find((type) => MATCHERS[type](item)) ?? SCREEN_TYPES.CONTENT_SCREEN;
}

export function getItemTargetId(item: object, screenType: string, layout: LayoutContext): string {
  const screenId = namedRiver(item, layout)?.id ?? getScreenIdForContentType(item, layout.contentTypes);
  return screenId ?? (getOwn(IDS, screenType) ?? ownId)(item);
}

/** The river that the item names, or else the river that shows the item's content type. */
export function findItemRiver(item: object, layout: LayoutContext) {
  const screenId = getScreenIdForContentType(item, layout.contentTypes);
  return namedRiver(item, layout) ?? getOwn(layout.rivers, screenId);
}

export const getScreenIdForContentType = (item: object, contentTypes: ContentTypes | undefined) =>
  getOwn(contentTypes, typeValueOf(item))?.screen_id;

/** The type value of an entry: "video", "link"... */
export function typeValueOf({ type }: TargetFields): string | undefined {
  return typeof type === 'object' ? type?.value : undefined;
}

function layoutV2TypeMatcher(item: object, contentTypes: ContentTypes | undefined): string {
  const contentType = getOwn(contentTypes, typeValueOf(item));
  if (contentType) return routeType(contentType.screenType);
  if (isPlayable(item)) return SCREEN_TYPES.PLAYABLE;
  return isLink(item) ? SCREEN_TYPES.LINK : SCREEN_TYPES.RIVER;
}

/** In layouts of version "v1", a film plays even if it names a screen. */
const namedRiver = (item: TargetFields, { layoutVersion, rivers }: LayoutContext): RiverRecord | undefined =>
  layoutVersion === 'v1' && isPlayable(item) ? undefined : getOwn(rivers, item.screen_type);

const routeType = (screenType: string | undefined): string =>
  getOwn(ROUTE_TYPES, screenType) ?? screenType ?? SCREEN_TYPES.RIVER;

const ownId: Reader<string> = (item) => String(item.id);
