/*
 * Pins down the order in which `findPresentation` weighs a link's parameters, using two screens,
 * one of them a player, and a feed of two entries. The tables cover links that can be decided at
 * once, and the later tests cover waiting, failed feeds and refusals. No rendering is involved,
 * because the decision depends on its arguments alone.
 */
import { expect, test } from 'vitest';
import type { RiverRecord } from '../../../core/types/configuration';
import type { PipesFeed } from '../../../core/types/feed';
import { findPresentation } from './findPresentation';

const home: RiverRecord = { id: 'home' };
const player: RiverRecord = { id: 'player', plugin_type: 'player' };
/**
 * One id is a number on purpose: links carry only text, so `12` and `'12'` must not match.
 */
const feed = { data: { entry: [{ id: 12 }, { id: 'film', title: 'Film' }] } as unknown as PipesFeed };

/**
 * Leaving out `loaded` stands for a feed that has not answered, or for a link without a feed.
 */
const present = (
  query: Readonly<Record<string, string>>,
  loaded?: Parameters<typeof findPresentation>[0]['feed'],
  url = 'x://present',
) => findPresentation({ query, url, rivers: { home, player }, feed: loaded });

test.each([
  {
    name: 'a web link, even if the deep link also names a layout',
    query: { link_url: 'https%3A%2F%2Fa.b%2F%3Fc%3D1', rivers_configuration_id: 'other', screen_id: 'home' },
    expected: {
      push: true,
      data: {
        id: 'url_scheme_entry',
        type: { value: 'link' },
        link: { type: 'text/html', href: 'https://a.b/?c=1' },
        extensions: { showNavBar: false },
        screen_type: 'home',
      },
    },
  },
  {
    name: 'an entry of the feed, with the time at which playback resumes',
    query: { data_source: 'feed', entry_id: 'film', resumeTime: '9' },
    feed,
    expected: { push: false, data: { id: 'film', title: 'Film', extensions: { resumeTime: '9' } } },
  },
  {
    name: 'the home screen for an id that is a number in the feed and a text in the link',
    query: { data_source: 'feed', entry_id: '12' },
    feed,
    expected: { data: null },
  },
  {
    name: 'the screen if the feed does not contain the entry',
    query: { data_source: 'feed', entry_id: 'gone', screen_id: 'home' },
    feed,
    expected: { data: home },
  },
])('presents $name', ({ query, feed: loaded, expected }) => {
  expect(present(query as never, loaded)).toMatchObject({ kind: 'present', ...expected });
});

// A player is shown only with something to play: a found entry, or a web link with a
// `content_type`. The other rows give `null` instead of the player's screen. `undefined` in the
// second column means that no feed is passed at all, while `null` means that the feed is there but
// yields no film.
test.each([
  [{}, undefined],
  [{ data_source: 'feed' }, null],
  [{ data_source: 'feed', entry_id: 'gone' }, null],
  [{ data_source: 'feed', entry_id: 'film' }, { id: 'film' }],
  [{ link_url: 'https://a.b' }, null],
  [{ link_url: 'https://a.b/film', content_type: 'video' }, { screen_type: 'player' }],
])('a link to the player with the parameters %j presents %j', (query, data) => {
  const presented = present(
    { ...query, screen_id: 'player' } as never,
    data === undefined ? undefined : feed,
  );
  expect(presented).toMatchObject({ kind: 'present', data: data ?? null });
});

test('a link waits while its feed is loading, but not after the feed has failed', () => {
  const query = { data_source: 'feed' };
  const onHome = { ...query, screen_id: 'home' };
  const error = new Error();
  // An error reported together with `loading: true` still counts as loading, so the link has to
  // wait in both rounds, even if it names a screen that could be shown.
  for (const feed of [undefined, { error, loading: true }]) {
    expect(present(query, feed)).toEqual({ kind: 'wait' });
    expect(present(onHome, feed)).toEqual({ kind: 'wait' });
  }
  // After the failure the link falls back to its screen, and to nothing if it names none. An
  // `entry_id` without a `data_source` has no feed to be searched in, so it also gives nothing.
  expect(present(query, { error })).toEqual({ kind: 'nothing' });
  expect(present(onHome, { error })).toMatchObject({ kind: 'present', data: home });
  expect(present({ entry_id: 'film' })).toEqual({ kind: 'nothing' });
});

test('an internal link opens above the current screen, and unknown screens and scripts are refused', () => {
  // The query has no `link_url`, so `push` can only come from the `isInternalLink` parameter in
  // the address.
  expect(present({ screen_id: 'home' }, undefined, 'x://present?isInternalLink=1')).toMatchObject({
    push: true,
  });
  // `constructor` exists on every plain object by inheritance, so a bare property lookup in
  // `rivers` would wrongly find a screen.
  expect(() => present({ screen_id: 'constructor' })).toThrow('сan not proceed this URL');
  expect(() => present({ link_url: 'javascript:alert(1)' })).toThrow('cannot be opened');
});
