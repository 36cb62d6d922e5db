/*
 * Checks how nav items are split around the label and which plugin is chosen to render a menu.
 * Both tests use small in-memory records and compare only positions or plugin names.
 */
import { expect, it } from 'vitest';
import { exportPlugin } from '../plugins/registry';
import { getNavItems, resolveNavigationPlugin } from './navigations';

const item = (position: number, type: string) => ({ id: String(position), position, type });

it('nav bar items go to the left or right of the label, by position', () => {
  const items = [item(4, 'button'), item(3, 'tv_right_image'), item(2, 'label'), item(1, 'tv_left_button')];
  const sides = getNavItems(items).map((side) => side.map(({ position }) => position));
  expect(sides).toEqual([[1], [2, 4], [3]]);
});

it.each([
  ['the named plugin', 'tabs', 'first'],
  ['another plugin of the same category when the named plugin is missing', 'unknown', 'first'],
  ['the plugin that is not a default when several plugins have the name', 'drawer', 'own drawer'],
])('finds %s', (_, navigation_type, name) => {
  const plugins = [
    exportPlugin('first', {}, 'menu', 'tabs'),
    { ...exportPlugin('default drawer', {}, 'menu', 'drawer'), default: true },
    exportPlugin('own drawer', {}, 'menu', 'drawer'),
  ];
  // The identifier "unknown" matches no plugin, so the first one of the category wins, whereas
  // "drawer" matches two and the one marked as default is passed over.
  const navigations = [{ category: 'menu', navigation_type }] as const;
  expect(resolveNavigationPlugin({ category: 'menu', navigations, plugins })?.name).toBe(name);
});
