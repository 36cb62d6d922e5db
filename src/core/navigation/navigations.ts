/*
 * Chooses the plugin that renders a river's menu or nav bar, builds its props and splits the items
 * into areas. Plugin and props are both looked up by category, and the first navigation record of
 * that category counts. The functions keep no state, and a lookup without a result gives null or
 * undefined.
 */
import { partition, sortBy } from 'es-toolkit';
import type { NavItemRecord, NavigationRecord, Section } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import type { Navigator } from './types';

type Category = NavigationRecord['category'];
type Navigations = readonly NavigationRecord[] | undefined;

/** The props of a menu or a nav bar. */
export interface NavigationProps {
  /** The active river's id. */
  readonly selected: string;
  readonly title: string;
  readonly home?: boolean;
  readonly styles?: Section;
  readonly assets?: Section;
  readonly rules?: Section;
  readonly nav_items?: readonly NavItemRecord[];
}

const NAV_BAR_ITEM_TYPES = ['tv_right_button', 'tv_left_button', 'tv_left_image', 'tv_right_image'];

export const getNavigationType = (category: Category, navigations: Navigations): string | undefined =>
  navigations?.find((navigation) => navigation.category === category)?.navigation_type;

/** Finds the plugin that renders a river's menu or nav bar. */
export function resolveNavigationPlugin({
  category,
  navigations,
  plugins,
}: {
  category: Category;
  navigations: Navigations;
  plugins: readonly PluginRecord[];
}): PluginRecord | null {
  const identifier = getNavigationType(category, navigations);
  if (!identifier) return null;

  const candidates = plugins.filter((plugin) => plugin.identifier === identifier);
  // If all the matches are defaults, the result is null; the search by category below is not
  // tried.
  if (candidates.length > 1) return candidates.find((plugin) => !isDefault(plugin)) ?? null;
  // A single match is used even if it is a default. Without a match, the first plugin whose type
  // equals the category is taken.
  return candidates[0] ?? plugins.find(({ type }) => type === category) ?? null;
}

export function getNavigationProps({
  navigator: { activeRiver, screenTitle },
  category,
}: {
  navigator: Pick<Navigator, 'activeRiver' | 'screenTitle'>;
  category: Category;
}): NavigationProps | null {
  const navigation = activeRiver?.navigations?.find((candidate) => candidate.category === category);
  if (!activeRiver || !navigation) return null;

  const { styles, assets, nav_items, rules } = navigation;
  const { id, home } = activeRiver;
  return { selected: id, title: screenTitle, home, styles, assets, nav_items, rules };
}

const isNavBarItem = ({ type }: NavItemRecord): boolean => NAV_BAR_ITEM_TYPES.includes(type);

/** Returns the nav bar's items left of the label, the menu's items, and the nav bar's items on the right. */
export function getNavItems(
  items: readonly NavItemRecord[],
): [left: NavItemRecord[], other: NavItemRecord[], right: NavItemRecord[]] {
  // Compared as numbers, because as text "10" would sort before "9".
  const position = (item: NavItemRecord) => Number(item.position);
  const [navBarItems, others] = partition(sortBy(items, [position]), isNavBarItem);
  const label = others.find(({ type }) => type === 'label');
  // The position decides the side, not the "left" or "right" in the type: with the label at 2,
  // position 1 goes left and 3 goes right. Without a label, all nav bar items go right.
  const [left, right] = partition(navBarItems, (item) => !!label && position(item) < position(label));
  return [left, others, right];
}

const isDefault = (plugin: PluginRecord) => Boolean((plugin as { default?: boolean }).default);
