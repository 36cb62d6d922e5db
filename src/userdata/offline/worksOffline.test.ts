import { expect, test } from 'vitest';
import type { RiverRecord } from '../../core/types/configuration';
import { isLost } from './OfflineHandler';
import { worksOffline } from './useOfflineNavigation';

const menu = (...targets: string[]): RiverRecord => ({
  id: 'home',
  navigations: [
    { navigation_type: 'bar', category: 'nav_bar', nav_items: [item('search')] },
    { navigation_type: 'side', category: 'menu', nav_items: targets.map(item) },
  ],
});
const item = (target: string) => ({ id: target, type: 'label', data: { target } });

const river = { id: 'shows', name: 'Shows', supports_offline: false, home_offline: false };
const entry = { id: 'film', title: 'A film', summary: '', extensions: {} };

test.each([
  ['a menu target', river, 'PUSH', ['shows'], true],
  ['a screen that needs a network', river, 'PUSH', [], false],
  ['the same in place of the present one', river, 'REPLACE', [], true],
  ['a screen made for it', { ...river, supports_offline: true }, 'PUSH', [], true],
  ['the offline home', { ...river, home_offline: true }, 'PUSH', [], true],
  ['a screen that says nothing of it', { id: 'shows', name: 'Shows' }, 'REPLACE', [], false],
  ['an entry', entry, 'PUSH', [], false],
  ['a download', { ...entry, extensions: { supports_offline: true } }, 'PUSH', [], true],
  ['a feed', { ...entry, entry: [], extensions: { supports_offline: true } }, 'PUSH', [], false],
  ['what the nav bar opens', { id: 'search' }, 'PUSH', [], false],
] as const)('without a network %s opens or not', (_, target, action, targets, opens) => {
  expect(worksOffline(target, action, menu(...targets))).toBe(opens);
});

test.each([
  ['a start with a network', undefined, true, false],
  ['a start that learns of its network late', null, true, false],
  ['a network that returns', false, true, false],
  ['a network that goes', true, false, true],
  ['a start that learns late that there is no network', null, false, true],
  ['a start without a network', undefined, false, false],
  ['a network that is no longer sure', true, null, false],
] as const)('%s', (_, previous, online, lost) => {
  expect(isLost(previous, online)).toBe(lost);
});
