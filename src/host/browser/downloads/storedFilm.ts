import { filmAddress } from './filmFiles';
import { readRecords } from './filmRecords';

/** Returns the address of an entry's stored film, or undefined if the film must come from the network. */
export function storedFilm(id: unknown): string | undefined {
  const file = readRecords().find(({ identifier }) => String(identifier) === String(id))?.file;
  return file && navigator.serviceWorker.controller ? filmAddress(String(id), file) : undefined;
}
