import { isHls } from '../player/loadOpener';
import { writeFile } from './filmFiles';
import { isComplete, isMainList, renameAddresses, withOneStream } from './hlsLists';

interface Saving {
  readonly folder: FileSystemDirectoryHandle;
  readonly signal: AbortSignal;
  /** Gets the share that is stored, from 0 to 1, or -1 when the size of the film is unknown. */
  readonly onProgress: (progress: number) => void;
}

/** Stores the film at an address. Resolves with the name of the file from which the film can be played. */
export async function saveFilm(src: string, type: string | undefined, saving: Saving): Promise<string> {
  if (isHls(src, type)) return saveHls(src, saving);
  const film = 'film.mp4';
  await savePieces(new Map([[src, film]]), saving);
  return film;
}

async function saveHls(src: string, saving: Saving): Promise<string> {
  const { folder, signal } = saving;
  const lists = new Map([[src, 'index.m3u8']]);
  const pieces = new Map<string, string>();

  // `lists` grows during the loop, because the main playlist contains the addresses of the others
  for (const [address, name] of lists) {
    const response = await request(address, signal);
    const text = await response.text();
    if (!text.startsWith('#EXTM3U')) throw new Error(`the address holds no playlist`);
    const isMain = isMainList(text);
    if (!isMain && !isComplete(text)) throw new Error('a live stream has no end that could be stored');

    const known = isMain ? lists : pieces;
    const stored = renameAddresses(isMain ? withOneStream(text) : text, (uri) => {
      const { href } = new URL(uri, response.url);
      if (!known.has(href)) known.set(href, isMain ? `${known.size}.m3u8` : String(known.size));
      return known.get(href) as string;
    });
    await writeFile(folder, name, new Blob([stored]).stream(), signal);
  }

  await savePieces(pieces, saving);
  return 'index.m3u8';
}

/** Downloads the files of a film. `pieces` contains the name of the stored file for each address. */
async function savePieces(
  pieces: ReadonlyMap<string, string>,
  { folder, signal, onProgress }: Saving,
): Promise<void> {
  let done = 0;
  for (const [address, name] of pieces) {
    const { body, headers } = await request(address, signal);
    if (!body) throw new Error(`the server sent nothing`);
    const size = Number(headers.get('Content-Length'));
    let received = 0;
    const counting = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
      transform(chunk, controller) {
        received += chunk.length;
        const part = size ? Math.min(1, received / size) : 0;
        onProgress(size || pieces.size > 1 ? (done + part) / pieces.size : -1);
        controller.enqueue(chunk);
      },
    });
    await writeFile(folder, name, body.pipeThrough(counting), signal);
    done += 1;
  }
}

async function request(address: string, signal: AbortSignal): Promise<Response> {
  const response = await fetch(address, { signal });
  // a hotel's Wi-Fi may answer every request with its sign-in page
  const isPage = response.headers.get('Content-Type')?.startsWith('text/html');
  if (!response.ok || isPage) throw new Error(`the server answered ${response.status}`);
  return response;
}
