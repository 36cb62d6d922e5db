/*
 * Checks the two rewriting steps for HLS playlists on small literal lists: picking one stream out
 * of a main playlist, and renaming addresses. Both compare the whole output, so a lost or
 * reordered line fails too.
 */
import { expect, test } from 'vitest';
import { renameAddresses, withOneStream } from './hlsLists';

const MEDIA = (group: string) => `#EXT-X-MEDIA:TYPE=AUDIO,GROUP-ID="${group}",NAME="One",URI="${group}.m3u8"`;

test('a main playlist keeps only its best stream and the audio tracks of that stream', () => {
  const list = [
    '#EXTM3U',
    MEDIA('low'),
    MEDIA('high'),
    '#EXT-X-STREAM-INF:AVERAGE-BANDWIDTH=9000,BANDWIDTH=200,AUDIO="low"',
    'small.m3u8',
    '#EXT-X-STREAM-INF:BANDWIDTH=1000,AUDIO="high"',
    'large.m3u8',
    '#EXT-X-I-FRAME-STREAM-INF:BANDWIDTH=5000,URI="frames.m3u8"',
    '',
  ];
  // The first stream counts as 200, not 9000, because AVERAGE-BANDWIDTH is ignored, so 1000 wins.
  // The CRLF endings and the empty last line must vanish.
  expect(withOneStream(list.join('\r\n')).split('\n')).toEqual([
    '#EXTM3U',
    MEDIA('high'),
    '#EXT-X-STREAM-INF:BANDWIDTH=1000,AUDIO="high"',
    'large.m3u8',
  ]);
});

test('every address in a playlist is renamed: segments, their header and their key', () => {
  const list = '#EXTM3U\n#EXT-X-KEY:METHOD=AES-128,URI="key"\n#EXT-X-MAP:URI="head"\n#EXTINF:3,\npiece?a=1\n';
  const found: string[] = [];
  // `push` returns the new length, so the addresses are renamed 1, 2, 3 in order of appearance.
  const rename = (address: string) => String(found.push(address));
  expect(renameAddresses(list, rename)).toBe(
    '#EXTM3U\n#EXT-X-KEY:METHOD=AES-128,URI="1"\n#EXT-X-MAP:URI="2"\n#EXTINF:3,\n3',
  );
  expect(found).toEqual(['key', 'head', 'piece?a=1']);
});
