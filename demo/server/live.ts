import { readFile } from 'node:fs/promises';
import { type Exchange, sendText } from './respond';

const PIECES = 'demo/content/clips/live/piece.m3u8';
const PIECE_SECONDS = 3;
const WINDOW = 6;

/** Sends the live stream's playlist: a few pieces, chosen by the clock. The pieces repeat without an end. */
export async function answerLive(exchange: Exchange): Promise<void> {
  const pieces = (await readFile(PIECES, 'utf8')).match(/^piece.+$/gm) ?? [];
  const first = Math.floor(Date.now() / 1000 / PIECE_SECONDS);
  sendText(exchange, livePlaylist(pieces, first), 'application/vnd.apple.mpegurl');
}

export function livePlaylist(pieces: readonly string[], first: number): string {
  const window = Array.from({ length: WINDOW }, (_, index) => first + index);
  return [
    '#EXTM3U',
    '#EXT-X-VERSION:7',
    '#EXT-X-MAP:URI="live/head.mp4"',
    `#EXT-X-TARGETDURATION:${PIECE_SECONDS}`,
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    // The number of breaks before this playlist. Players need it to align their clocks.
    `#EXT-X-DISCONTINUITY-SEQUENCE:${Math.ceil(first / pieces.length)}`,
    ...window.flatMap((number) => {
      const place = number % pieces.length;
      return [
        ...(place === 0 ? ['#EXT-X-DISCONTINUITY'] : []),
        `#EXTINF:${PIECE_SECONDS},`,
        `live/${pieces[place]}`,
      ];
    }),
    '',
  ].join('\n');
}
