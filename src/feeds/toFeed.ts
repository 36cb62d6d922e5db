import { isPlainObject } from 'es-toolkit';
import { record, text, words } from '../core/documents/shapes';
import type { MediaGroup, PipesEntry, PipesFeed } from '../core/types/feed';

type Fields = Readonly<Record<string, unknown>>;

/** Converts a source's response to a feed. Fields that must be lists become lists that hold only records. */
export const toFeed = (answer: Fields): PipesFeed =>
  toEntry(withList<PipesEntry>(answer, 'entry', toEntry)) as PipesFeed;

const toEntry = (entry: Fields): PipesEntry =>
  withList<MediaGroup>(withSoundFields(entry) as Fields, 'media_group', toMediaGroup);

/** Removes fields of a type that the app does not expect. */
const withSoundFields = record({
  title: words,
  summary: words,
  type: (value) => text(value) ?? record({ value: text })(value),
  content: record({ src: text, type: text }),
  link: record({ href: text, rel: text }),
  extensions: record(),
});

const toMediaGroup = (group: Fields) =>
  withList(group, 'media_item', (item) => item) as unknown as MediaGroup;

/** Returns a list of records. Some sources send a list with a single record as the record itself. */
export function toRecords(value: unknown): readonly Fields[] {
  return (Array.isArray(value) ? value : [value]).filter(isPlainObject);
}

function withList<Item>(record: Fields, key: string, read: (item: Fields) => Item | Fields): Fields {
  return key in record ? { ...record, [key]: toRecords(record[key]).map(read) } : record;
}
