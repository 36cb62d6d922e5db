import { getNavItems } from '../../../core/navigation/navigations';
import type { NavItemRecord } from '../../../core/types/configuration';

export interface BarSection {
  readonly name: 'left' | 'menu' | 'right';
  readonly items: readonly NavItemRecord[];
}

interface Options {
  /** Whether the user can go back from the current screen. The screen's title then replaces the menu. */
  readonly isSecondaryLevel: boolean;
  readonly show_left_image: boolean;
  readonly show_buttons: boolean;
}

const IMAGES = new Set(['tv_left_image', 'tv_right_image']);

/** Whether an item is a picture. All other items can be pressed. */
export const isImageItem = ({ type }: NavItemRecord): boolean => IMAGES.has(type);

/** Returns the parts of the bar in reading order. */
export function getSections(
  items: readonly NavItemRecord[],
  { isSecondaryLevel, show_left_image, show_buttons }: Options,
): readonly BarSection[] {
  const [left, menu, right] = getNavItems(items);
  return [
    { name: 'left', items: isSecondaryLevel && !show_left_image ? [] : left },
    { name: 'menu', items: isSecondaryLevel ? [] : menu },
    { name: 'right', items: isSecondaryLevel && !show_buttons ? [] : right },
  ];
}

/**
 * Returns the index of the part that gets the focus first: the part with the current screen's item, or else
 * the menu, or else the buttons on the right or on the left.
 */
export function getEntryIndex(sections: readonly BarSection[], selected: string | undefined): number {
  const byRank = (['right', 'menu', 'left'] as const).flatMap((name) =>
    sections.filter((section) => section.name === name && !section.items.every(isImageItem)),
  );
  const holdsSelected = ({ items }: BarSection) => indexOfTarget(items, selected) >= 0;
  const menu = byRank.find(({ name }) => name === 'menu');
  const entry = byRank.find(holdsSelected) ?? menu ?? byRank[0];
  return entry ? sections.indexOf(entry) : 0;
}

export const indexOfTarget = (items: readonly NavItemRecord[], target: string | undefined): number =>
  items.findIndex(({ data }) => data?.target === target);
