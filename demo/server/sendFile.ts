/*
 * Streams files to the browser, whole or in part, so that players can seek. sendFile finds the
 * file's size first, because wantedRange needs it to turn the header into a start and an end. The
 * answer is 404 without a file, 416 for a range outside it, 206 for a part and 200 for the whole.
 */
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { extname, resolve, sep } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { networkOf, slowly } from './posedNetwork';
import { type Exchange, sendNothing } from './respond';

const TYPES: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.m3u8': 'application/vnd.apple.mpegurl',
  '.m4a': 'audio/mp4',
  '.m4s': 'video/iso.segment',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.vtt': 'text/vtt',
};

/** Sends a file from a directory, or only the range of the file that the request asks for. */
export async function sendFile(exchange: Exchange, directory: string, path: string): Promise<void> {
  // The leading dot keeps an absolute path below the directory, and resolve works out any ..
  // parts, so the next check sees the final place. The directory must be absolute and have no
  // separator at its end, or no file passes.
  const file = resolve(directory, `.${sep}${path}`);
  const size = file.startsWith(directory + sep) ? await sizeOf(file) : undefined;
  if (size === undefined) return sendNothing(exchange, 404);

  const range = wantedRange(exchange.request.headers.range, size);
  if (range === 'none') {
    exchange.response.writeHead(416, { 'content-range': `bytes */${size}` });
    exchange.response.end();
    return;
  }
  const { start, end } = range ?? { start: 0, end: size - 1 };
  exchange.response.writeHead(range ? 206 : 200, {
    'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
    'content-length': end - start + 1,
    'accept-ranges': 'bytes',
    ...(range && { 'content-range': `bytes ${start}-${end}/${size}` }),
  });
  // ignores a closed connection: a player that seeks closes the response that it no longer needs
  const content = createReadStream(file, { start, end });
  const sent = networkOf(exchange) === 'cellular' ? slowly(content) : content;
  await pipeline(sent, exchange.response).catch(() => undefined);
}

async function sizeOf(file: string): Promise<number | undefined> {
  const found = await stat(file).catch(() => undefined);
  return found?.isFile() ? found.size : undefined;
}

export function wantedRange(header: string | undefined, size: number) {
  // A header in another form, such as one with several ranges, counts as none, and the whole file
  // is sent.
  const [, from = '', to = ''] = header?.match(/^bytes=(\d*)-(\d*)$/) ?? [];
  if (from === '' && to === '') return undefined;

  // Without a first number, the second is a length from the end: for 100 bytes, bytes=-10 starts
  // at 90 and bytes=-500 at 0.
  const start = from === '' ? Math.max(0, size - Number(to)) : Number(from);
  const end = from === '' || to === '' ? size - 1 : Math.min(Number(to), size - 1);
  return start > end ? 'none' : { start, end };
}
