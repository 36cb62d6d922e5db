/*
 * Checks the order of the rules in `selectedTrack`: title first, then exact language, then main
 * language.
 */
import { expect, it } from 'vitest';
import { selectedTrack } from './selectedTrack';

const tracks = [
  { index: 0, language: 'en', title: 'Stereo' },
  { index: 1, language: 'en', title: 'Described' },
  { index: 2, language: 'es-ES', title: 'Stereo' },
  { index: 3, language: 'es-MX', title: 'Stereo' },
  { index: 4, title: 'Commentary' },
];

// For 'es-ES' and 'Described', the one track with this title is English; no language matches, so
// the title wins: track 1. With 'Off' and no title, nothing is left to select.
it.each([
  ['en', 'Described', 1],
  ['es-ES', 'Stereo', 2],
  ['es-ES', 'Described', 1],
  ['es-MX', 'the title of a track in another film', 3],
  ['es-MX', null, 3],
  ['en-US', null, 0],
  ['en-US', 'Described', 1],
  ['es', null, 2],
  ['es', 'Stereo', 2],
  ['Off', 'Commentary', 4],
  ['Off', null, undefined],
  ['fi', undefined, undefined],
  [undefined, undefined, undefined],
])('with the language %s and the title %s, the track %s is selected', (language, title, index) => {
  expect(selectedTrack(tracks, { language, title })?.index).toBe(index);
});
