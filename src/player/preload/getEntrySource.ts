import type { DataSourceMapping } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { logger } from './logger';

export interface DataSource {
  readonly source?: string | null;
  readonly mapping?: DataSourceMapping;
}

/** The settings of the two requests, from the hook's screen. Any text turns a switch on, even "false". */
export interface PreloadSettings {
  readonly enable_fetch_entry?: unknown;
  readonly enable_entry_source?: unknown;
  readonly entry_source?: string;
  readonly enable_signer_api?: unknown;
  readonly signer_source?: DataSource;
}

/** Returns the address of the full entry or, if `enable_fetch_entry` is off, of the signing service. */
export function getEntrySource(
  entry: PipesEntry,
  settings: PreloadSettings | null | undefined,
): DataSource | undefined {
  if (!settings) {
    logger.debug('No plugin configuration available');
    return { source: null, mapping: {} };
  }
  if (settings.enable_fetch_entry) {
    const isConfigured = !!settings.enable_entry_source;
    logger.debug(
      isConfigured ? 'Using entry source from Vetto as feed URL' : 'Using href from entry as feed URL',
    );
    return { source: isConfigured ? settings.entry_source : entry.link?.href };
  }
  if (!settings.enable_signer_api) return undefined;
  const own = entry.extensions?.signer_api as string | undefined;
  logger.debug(own ? 'Using Signer API extension as feed URL' : 'Using Signer source from Vetto as feed URL');
  return own ? { source: own } : settings.signer_source;
}
