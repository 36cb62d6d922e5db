import { filmAddress } from './filmFiles';
import { readRecords } from './filmRecords';

/** Where the page finds the stored film of an entry; nothing when it must come from the network. */
export function storedFilm(id: unknown): string | undefined {
  const file = readRecords().find(({ identifier }) => String(identifier) === String(id))?.file;
  return file && navigator.serviceWorker.controller ? filmAddress(String(id), file) : undefined;
}
