import type { DataSourceMapping } from '../core/types/configuration';
import { inflateString, isEnoughDataToInflateString } from '../core/utils/inflateString';
import { hooksLogger } from '../core/utils/logger';

/** Where a URL's placeholders take their values from. */
export interface InflationContexts {
  readonly entry?: unknown;
  readonly screen?: unknown;
  readonly search?: Readonly<Record<string, string | undefined>>;
}

/** The URL with all its placeholders filled, or as it was written when a value is missing. */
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
      url.replace(`{{${name}}}`, () => `{{${from.source ?? ''}.${from.property ?? ''}}}`),
    source,
  );
  if (isEnoughDataToInflateString(contexts, text)) return inflateString({ string: text, data: contexts });

  hooksLogger.warning({
    message: 'Not enough data to fully inflate url',
    data: { source, contexts, mapping },
  });
  return source;
}

/** The typed query, encoded once, under the name that the mapping reads it by. */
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
    // a lone "%" was typed
  }
  return encodeURIComponent(query);
}
