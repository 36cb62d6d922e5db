/*
 * Checks that the track marked in the list and the track that plays are the same for the same
 * choice.
 */
import { expect, it } from 'vitest';
import { findTrack } from '../../host/browser/player/stream';
import { selectedTrack } from './selectedTrack';

const tracks = [
  { index: 0, language: 'en', title: 'Stereo', type: 'audio' },
  { index: 1, language: 'en', title: 'Described', type: 'audio' },
  { index: 2, language: 'es', title: 'Stereo', type: 'audio' },
];

// In the third case no track has both, so the title wins over the language.
it.each([
  ['en', 'Described', 1],
  ['es', 'Stereo', 2],
  ['es', 'Described', 1],
  ['es', 'the title of a track in another film', 2],
  ['es', null, 2],
  ['fi', undefined, -1],
])('with the language %s and the title %s, the track %i is marked and plays', (language, title, index) => {
  // Turns a missing track into -1, the value expected from `findTrack`.
  expect(selectedTrack(tracks, { language, title })?.index ?? -1).toBe(index);
  expect(findTrack(tracks, { language, title })).toBe(index);
});
