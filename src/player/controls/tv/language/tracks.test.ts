/*
 * Checks which subtitle track getSections marks as selected and when hasTracks finds something to
 * choose from.
 */
import { expect, it } from 'vitest';
import type { LanguageData } from '../../readLanguageData';
import { getSections, hasTracks } from './tracks';

const english = { index: 0, language: 'en', title: 'English', type: 'text/vtt' };
const forDeaf = { index: 1, language: 'en', title: 'English, with sounds', type: 'text/vtt' };
const dataOf = (changes: Partial<LanguageData>): LanguageData => ({
  subtitles: [english, forDeaf],
  audioTracks: [],
  subtitlesLanguage: 'Off',
  audioTrackLanguage: 'en',
  showNativeSubtitles: false,
  ...changes,
});

// Both tracks have the language "en", so the language alone gives the first one, and only the
// title leads to index 1. "fi" matches neither and falls back to -1.
it.each([
  [{}, -1],
  [{ subtitlesLanguage: 'en' }, 0],
  [{ subtitlesLanguage: 'en', subtitlesTrackTitle: forDeaf.title }, 1],
  [{ subtitlesLanguage: 'fi' }, -1],
])('with %o, the subtitle track with index %s is selected', (changes, index) => {
  expect(getSections(dataOf(changes))[0]?.selectedIndex).toBe(index);
});

it('there are tracks to choose from only if the player lists subtitles or audio tracks', () => {
  expect([undefined, dataOf({}), dataOf({ subtitles: [] })].map(hasTracks)).toEqual([false, true, false]);
});
