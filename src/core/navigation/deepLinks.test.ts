/*
 * Checks how a link is split into parts and which navigator calls its item leads to. The parsing
 * cases compare whole results, so an absent part has to come out as an empty string or object. The
 * other cases use a fake navigator that records calls in order and never changes its route.
 */
import { describe, expect, it, vi } from 'vitest';
import { decodeUrl, getKeyFromStorage, handlePresentNavigation, parseUrl } from './deepLinks';

describe('reading a link', () => {
  // In the first link the entity must become a plain ampersand before the query is split, or
  // screen_id would be lost. Its data_source is encoded twice: %253A becomes %3A in
  // URLSearchParams and a colon in decodeUrl.
  it.each([
    [
      'pebblo://present?data_source=https%253A%252F%252Fa.b%252Ffeed%253Fx%253D1&amp;screen_id=s#top',
      {
        scheme: 'pebblo',
        host: 'present',
        path: '',
        query: { data_source: 'https://a.b/feed?x=1', screen_id: 's' },
        fragment: 'top',
      },
    ],
    [
      'https://user@a.b:8080/c/d?q=&amp;quot;',
      { scheme: 'https', host: 'a.b', path: '/c/d', query: { q: '"' }, fragment: '' },
    ],
    ['nothing', { scheme: '', host: '', path: 'nothing', query: {}, fragment: '' }],
  ])('%s', (url, parts) => {
    expect(parseUrl(url)).toEqual(parts);
  });

  it('returns text unchanged when it cannot be decoded', () => {
    // A percent sign without two hex digits makes decodeURIComponent throw.
    expect(decodeUrl('100%')).toBe('100%');
  });

  it('removes the quotes from a stored value, and throws when the value is empty', () => {
    expect(getKeyFromStorage('store', { store: '"google_play"' })).toBe('google_play');
    expect(() => getKeyFromStorage('store', { store: '' })).toThrow(
      'store is not available in session storage data',
    );
  });
});

describe('opening the item of a deep link', () => {
  const data = { id: 1 };
  const marked = { id: 1, isDeepLink: true };

  it.each([
    ['opens the home screen when there is no item', '/river/a', { data: null }, [['goHome']]],
    ['replaces the current screen', '/river/a', { data }, [['replace', marked]]],
    [
      'opens above the current screen when asked to',
      '/river/a',
      { data, pushScreen: true },
      [['push', marked]],
    ],
    ['leaves a player first', '/river/a/playable/x', { data }, [['goBack'], ['push', marked]]],
  ])('%s', (_, currentRoute, options, expected) => {
    const calls: unknown[][] = [];
    const record = (name: string) => vi.fn((...args: unknown[]) => void calls.push([name, ...args]));
    const navigator = {
      currentRoute,
      goBack: record('goBack'),
      goHome: record('goHome'),
      push: record('push'),
      replace: record('replace'),
      // Not recorded, so the expected lists hold only the calls that move between screens.
      uncover: () => true,
    };
    handlePresentNavigation({ ...options, getNavigator: () => navigator });
    expect(calls).toEqual(expected);
  });
});
