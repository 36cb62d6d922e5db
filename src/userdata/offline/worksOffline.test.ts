/*
 * Checks the two decisions of the offline code as plain functions, without rendering: which
 * targets open without a network, and which change of the connection counts as a loss.
 */
import { expect, test } from 'vitest';
import type { RiverRecord } from '../../core/types/configuration';
import { isLost } from './OfflineHandler';
import { worksOffline } from './useOfflineNavigation';

/**
 * The nav bar comes first, so a lookup by position instead of category would fail. The helper item
 * is declared below, which works because menu is called only while the tests run.
 */
const menu = (...targets: string[]): RiverRecord => ({
  id: 'home',
  navigations: [
    { navigation_type: 'bar', category: 'nav_bar', nav_items: [item('search')] },
    { navigation_type: 'side', category: 'menu', nav_items: targets.map(item) },
  ],
});
const item = (target: string) => ({ id: target, type: 'label', data: { target } });

/**
 * The keys name, id and supports_offline mark this as a screen. Their presence counts, even where
 * the value is false.
 */
const river = { id: 'shows', name: 'Shows', supports_offline: false, home_offline: false };
const entry = { id: 'film', title: 'A film', summary: '', extensions: {} };

// The fourth column lists the menu's targets. The screen without offline settings lacks the
// supports_offline key, so it is not recognised as a screen and even REPLACE is refused. The feed
// fails because of its entry key, despite its flag.
test.each([
  ['a menu target opens', river, 'PUSH', ['shows'], true],
  ['a screen that needs a network does not open', river, 'PUSH', [], false],
  ['a screen that replaces the current one opens', river, 'REPLACE', [], true],
  ['a screen that supports offline use opens', { ...river, supports_offline: true }, 'PUSH', [], true],
  ['the offline home screen opens', { ...river, home_offline: true }, 'PUSH', [], true],
  ['a screen without offline settings does not open', { id: 'shows', name: 'Shows' }, 'REPLACE', [], false],
  ['an entry does not open', entry, 'PUSH', [], false],
  ['a downloaded entry opens', { ...entry, extensions: { supports_offline: true } }, 'PUSH', [], true],
  [
    'a feed does not open',
    { ...entry, entry: [], extensions: { supports_offline: true } },
    'PUSH',
    [],
    false,
  ],
  ['a target of the nav bar does not open', { id: 'search' }, 'PUSH', [], false],
] as const)('without a network, %s', (_, target, action, targets, opens) => {
  expect(worksOffline(target, action, menu(...targets))).toBe(opens);
});

// A change from undefined to false is a start without a network, but from null to false is a loss.
test.each([
  ['hidden when the app starts online', undefined, true, false],
  ['hidden when the host reports the network late', null, true, false],
  ['hidden when the network returns', false, true, false],
  ['shown when the network is lost', true, false, true],
  ['shown when the host reports late that there is no network', null, false, true],
  ['hidden when the app starts offline', undefined, false, false],
  ['hidden when the connection becomes unknown', true, null, false],
] as const)('the message that the connection is lost is %s', (_, previous, online, lost) => {
  expect(isLost(previous, online)).toBe(lost);
});
