import type { DataSourceMapping } from '../core/types/configuration';
import { inflateString, isEnoughDataToInflateString } from '../core/utils/inflateString';
import { hooksLogger } from '../core/utils/logger';

/** The values for a URL's placeholders. */
export interface InflationContexts {
  readonly entry?: unknown;
  readonly screen?: unknown;
  readonly search?: Readonly<Record<string, string | undefined>>;
}

/** Fills all placeholders of a URL. If a value is missing, returns the URL unchanged. */
export function getInflatedDataSourceUrl({
  source,
  mapping,
  contexts,
}: {
  source: string;
  mapping?: DataSourceMapping | null;
  contexts: InflationContexts;
}): string {
  const text = Object.entries(mapping ?? {}).reduce(
    (url, [name, from]) =>
      url.replaceAll(`{{${name}}}`, () => `{{${from.source ?? ''}.${from.property ?? ''}}}`),
    source,
  );
  if (isEnoughDataToInflateString(contexts, text)) return inflateString({ string: text, data: contexts });

  hooksLogger.warning({
    message: 'Not enough data to fully inflate url',
    data: { source, contexts, mapping },
  });
  return source;
}

/** Returns the encoded search text, under the property name that the mapping uses for it. */
export function getSearchContext(
  query: string | undefined,
  mapping?: DataSourceMapping | null,
): Readonly<Record<string, string | undefined>> {
  const property = Object.values(mapping ?? {}).find(({ source }) => source === 'search')?.property;
  return { [property ?? 'q']: query === undefined ? undefined : encodeOnce(query) };
}

function encodeOnce(query: string): string {
  try {
    if (decodeURIComponent(query) !== query) return query;
  } catch {
    // the text contains a "%" that is not part of an encoded character
  }
  return encodeURIComponent(query);
}
