/*
 * Checks both directions of routing: an item becomes a route, and the last screen of a route
 * becomes a river again. The tests share one set of rivers and content types, so an expected route
 * depends on the item's fields, the layout version and these records together. Further tests cover
 * the order of hooks in front of a player and the choice between the video modal and a route.
 */
import { sortBy } from 'es-toolkit';
import { describe, expect, it } from 'vitest';
import type { ScreenHookEntry } from '../types/configuration';
import { mapContentTypesToRivers } from './contentTypes';
import {
  getPathAttributes,
  getRiverFromRoute,
  getTargetRoute,
  isScreenPlayable,
  usesVideoModal,
} from './routes';

const rivers = {
  show: { id: 'show', type: 'general_content', plugin_type: 'general_content' },
  player: {
    id: 'player',
    type: 'LumenoPlayerPlugin',
    plugin_type: 'player',
    styles: { use_video_modal: true },
  },
  search: { id: 'search', type: 'lm_search_screen', plugin_type: 'general' },
};
/**
 * The river "removed" doesn't exist. The route "/river/1" expected for the type "gone" relies on
 * this entry having no effect, so that the item's own id is used.
 */
const contentTypes = mapContentTypesToRivers({
  rivers,
  contentTypes: {
    video: { screen_id: 'player' },
    show: { screen_id: 'show' },
    gone: { screen_id: 'removed' },
  },
});

describe('the route of an item', () => {
  // A river named by `screen_type` wins over the content type, so the second video opens "show".
  // The name "S" matches no river but still supplies the id. The type "constructor" must not find
  // the property that plain objects inherit.
  it.each([
    ['v2', { id: 1, type: { value: 'video' } }, '/playable/player'],
    ['v2', { id: 1, type: { value: 'video' }, screen_type: 'show' }, '/river/show'],
    ['v2', { id: 'a/b', type: { value: 'channel' } }, '/playable/a%2Fb'],
    [
      'v2',
      { id: 1, type: { value: 'link' }, link: { href: 'https://x.y/z' } },
      '/link/https%3A%2F%2Fx.y%2Fz',
    ],
    ['v2', { id: 1, type: { value: 'gone' } }, '/river/1'],
    ['v2', { id: 1, type: { value: 'constructor' } }, '/river/1'],
    ['v2', { id: 1, type: { value: 'episode' }, screen_type: 'S' }, '/river/S'],
    ['v1', { id: 1, type: { value: 'audio' } }, '/playable/1'],
    ['v1', { riverId: 'R' }, '/river/R'],
    ['v1', { type: 'label', data: { target: 'T' } }, '/river/T'],
    ['v1', { id: 1 }, '/content_screen/1'],
  ])('in a %s layout, %j opens %s', (layoutVersion, item, route) => {
    expect(getTargetRoute(item, '', { layoutVersion, rivers, contentTypes })).toBe(route);
  });

  // The prefix "/" first gives "//river/show", whose double slash is then reduced to one.
  it('starts with the route that the item is opened from', () => {
    const layout = { layoutVersion: 'v2', rivers, contentTypes };
    expect(getTargetRoute({ id: 'show' }, '/', layout)).toBe('/river/show');
    expect(getTargetRoute({ id: 'show' }, '/river/search', layout)).toBe('/river/search/river/show');
  });

  // The item must not name a known river, because the type of such a river is returned before the
  // version is checked.
  it('throws for a layout of an unknown version', () => {
    expect(() => getTargetRoute({ id: 1 }, '', { layoutVersion: 'v3' })).toThrow(
      'Layout version: v3 is not supported',
    );
  });
});

describe('reading a route', () => {
  // The id "a%20b" is encoded as "a%2520b" and decoded once; unencoded, it would come back as "a
  // b". The slash in "kids/home" would otherwise split the id into two parts.
  it.each(['für 100% Kinder', 'a%20b', 'kids/home'])('finds the screen with the id %j', (id) => {
    const river = { id, type: 'general_content' };
    const layout = { layoutVersion: 'v2', rivers: { ...rivers, [id]: river } };
    for (const item of [river, { riverId: id }, { id: 'pip', screen_type: id }]) {
      const route = getTargetRoute(item, '/river/show', layout);
      expect(getRiverFromRoute({ route, rivers: layout.rivers })).toBe(river);
    }
  });

  it('splits the route into its screens', () => {
    expect(getPathAttributes({ pathname: '/' })).toEqual([]);
    expect(getPathAttributes({ pathname: '/river/a/playable/x' })).toEqual([
      { screenType: 'river', screenId: 'a' },
      { screenType: 'playable', screenId: 'x' },
    ]);
  });

  // No river has the id "unknown" or the type "playable", so the film falls back to the river with
  // the player plugin.
  it.each([
    ['/river/show', rivers.show],
    ['/playable/unknown', rivers.player],
    ['/hooks/gate', { screenType: 'hooks', screenId: 'gate' }],
    ['/', null],
  ])(
    '%s shows the river with its id, else a river of its type, else only its type and id',
    (route, screen) => {
      expect(getRiverFromRoute({ route, rivers })).toEqual(screen);
    },
  );

  it('finds the player for a film whose type opens its details, behind the hooks of the details', () => {
    const hooked = (id: string, ...preload_plugins: ScreenHookEntry[]) => ({
      id,
      hooks: { preload_plugins },
    });
    const gate = { identifier: 'gate', weight: 5 };
    const login = { identifier: 'login', weight: 1 };
    const details = hooked('details', gate, { identifier: 'rules', weight: '3' }, login);
    const player = { ...hooked('player', { identifier: 'sign', weight: 0 }, login), plugin_type: 'player' };
    // The details' hooks are sorted by numeric weight, 1, "3" and 5, and then all get the weight
    // minus infinity. They therefore stay ahead of "sign" with its 0, and the stable sort below
    // keeps their order. The player's own "login" is dropped as a duplicate.
    const found = getRiverFromRoute({ route: '/playable/details', rivers: { details, player } });
    expect(found).toMatchObject({ id: 'player', plugin_type: 'player' });
    const order = sortBy(found?.hooks?.preload_plugins ?? [], [({ weight }) => Number(weight)]);
    expect(order.map(({ identifier }) => identifier)).toEqual(['login', 'rules', 'gate', 'sign']);
  });

  it('recognises a player that was opened from another screen', () => {
    expect(isScreenPlayable('/river/a/playable/x')).toBe(true);
    expect(isScreenPlayable('/playable/x')).toBe(false);
    expect(isScreenPlayable('/playable/x/river/a')).toBe(false);
  });
});

// A film that names "show" opens it in version "v2". In "v1" the name is ignored for films, so the
// content type leads to "player", whose styles ask for the modal.
it.each([
  ['v2', {}, true, '/playable/player'],
  ['v2', { screen_type: 'show' }, false, '/river/show'],
  ['v1', { screen_type: 'show' }, true, '/playable/player'],
])(
  'in a %s layout, whether a film with the fields %j plays in the video modal is %s, and its route is %s',
  (layoutVersion, fields, usesModal, route) => {
    const film = { type: { value: 'video' }, ...fields };
    const layout = { layoutVersion, rivers, contentTypes };
    expect(usesVideoModal(film, layout)).toBe(usesModal);
    expect(getTargetRoute(film, '', layout)).toBe(route);
  },
);
