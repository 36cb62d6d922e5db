import { XMLParser } from 'fast-xml-parser';
import { decode } from 'js-base64';
import type { PipesEntry, PipesFeed } from '../../../../core/types/feed';
import { http } from '../../../../core/utils/http';
import { NETWORK_TIMEOUT } from '../../../client/constants';
import type { RequestParameters } from '../../types';

const TEXT = '#text';

/** Attributes and child elements both become fields; values stay text. */
const parser = new XMLParser({
  ignoreAttributes: false,
  attributeNamePrefix: '',
  removeNSPrefix: true,
  parseTagValue: false,
  parseAttributeValue: false,
  textNodeName: TEXT,
  isArray: (name) => name === 'entry' || name === 'link',
});

type Element = string | Readonly<Record<string, unknown>>;
type Fields = Readonly<Record<string, unknown>>;

/** Loads the Atom document at `url`, and converts it to a feed. */
export async function atom({ url = '' }: RequestParameters): Promise<PipesFeed> {
  const { data } = await http.get<string>(addressOf(url), { responseType: 'text', timeout: NETWORK_TIMEOUT });
  return parseAtom(data);
}

function parseAtom(document: string): PipesFeed {
  const { feed } = parser.parse(document) as { feed?: Fields };
  if (!feed) throw new Error('the document is no atom feed');

  const next = linksOf(feed).find(({ rel }) => rel === 'next')?.href;
  return {
    ...toRecord(feed),
    ...(feed.entry ? { entry: (feed.entry as Fields[]).map((entry) => toRecord(entry)) } : {}),
    ...(next ? { next } : {}),
  } as PipesFeed;
}

/** Decodes the address, because the engine encodes plain web addresses. */
const addressOf = (url: string) => (/^https?:/.test(url) ? url : decode(decodeURIComponent(url)));

function toRecord(element: Fields): PipesEntry {
  const [first, ...others] = linksOf(element);
  const link =
    [first, ...others].find((candidate) => !candidate?.rel || candidate.rel === 'alternate') ?? first;
  const texts = ['id', 'title', 'summary'].filter((name) => name in element);
  return {
    ...element,
    ...Object.fromEntries(texts.map((name) => [name, textOf(element[name] as Element)])),
    ...(typeof element.type === 'string' ? { type: { value: element.type } } : {}),
    ...(link ? { link } : {}),
  } as PipesEntry;
}

const linksOf = ({ link }: Fields) => (link ?? []) as readonly { rel?: string; href?: string }[];

/** The parser returns an element as its text, or as a record with a text field if it has attributes. */
const textOf = (element: Element): string =>
  typeof element === 'string' ? element : String(element[TEXT] ?? '');
