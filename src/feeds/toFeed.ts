import { isPlainObject } from 'es-toolkit';
import { record, text, words } from '../core/documents/shapes';
import type { MediaGroup, PipesEntry, PipesFeed } from '../core/types/feed';

type Fields = Readonly<Record<string, unknown>>;

/** A source's answer as the app reads it: what should be a list is one, and holds records only. */
export const toFeed = (answer: Fields): PipesFeed =>
  toEntry(withList<PipesEntry>(answer, 'entry', toEntry)) as PipesFeed;

const toEntry = (entry: Fields): PipesEntry =>
  withList<MediaGroup>(withSoundFields(entry) as Fields, 'media_group', toMediaGroup);

/** Fields of another kind than the app reads count as missing. */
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

/** Sources write a list of one as the record itself. */
export function toRecords(value: unknown): readonly Fields[] {
  return (Array.isArray(value) ? value : [value]).filter(isPlainObject);
}

function withList<Item>(record: Fields, key: string, read: (item: Fields) => Item | Fields): Fields {
  return key in record ? { ...record, [key]: toRecords(record[key]).map(read) } : record;
}
