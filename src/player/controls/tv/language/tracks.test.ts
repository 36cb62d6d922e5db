import { expect, it } from 'vitest';
import { getSections, hasTracks, type LanguageData } from './tracks';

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

it.each([
  [{}, -1],
  [{ subtitlesLanguage: 'en' }, 0],
  [{ subtitlesLanguage: 'en', subtitlesTrackTitle: forDeaf.title }, 1],
  [{ subtitlesLanguage: 'fi' }, -1],
])('with %o the subtitles number %s are marked', (changes, index) => {
  expect(getSections(dataOf(changes))[0]?.selectedIndex).toBe(index);
});

it('offers a choice where there is one', () => {
  expect([undefined, dataOf({}), dataOf({ subtitles: [] })].map(hasTracks)).toEqual([false, true, false]);
});
