/*
 * Builds the XML text of a feed from templates, with one block for each entry. Ids, titles,
 * summaries and addresses go through the same escaping, so a sign such as & cannot break the
 * document.
 */
import type { PipesEntry, PipesFeed } from '../../src/core/types/feed';

/** Writes a feed as an Atom document with media groups, the format of older feed servers. */
export const toAtom = (feed: PipesFeed): string => `<?xml version="1.0" encoding="UTF-8"?>
<feed xmlns="http://www.w3.org/2005/Atom">
  <id>${escapeText(feed.id)}</id>
  <title>${escapeText(feed.title)}</title>
${(feed.entry ?? []).map(toAtomEntry).join('\n')}
</feed>
`;

const toAtomEntry = (entry: PipesEntry) => `  <entry>
    <id>${escapeText(entry.id)}</id>
    <title>${escapeText(entry.title)}</title>
    <summary>${escapeText(entry.summary)}</summary>
    <content type="${escapeText(entry.content?.type)}" src="${escapeText(entry.content?.src)}"/>
    <media_group type="image">
${mediaItems(entry)
  .map(({ key, src }) => `      <media_item key="${escapeText(key)}" src="${escapeText(src)}"/>`)
  .join('\n')}
    </media_group>
  </entry>`;

/**
 * Joins the items of all media groups into one list, because an entry is written with a single
 * group.
 */
const mediaItems = (entry: PipesEntry) =>
  (entry.media_group ?? []).flatMap((group) => group.media_item ?? []);

/**
 * Needs a key for each sign in the pattern below: for a missing one, replace would write the word
 * "undefined".
 */
const ENTITIES: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

const escapeText = (value: unknown) =>
  String(value ?? '').replace(/[&<>"]/g, (sign) => ENTITIES[sign] as string);
