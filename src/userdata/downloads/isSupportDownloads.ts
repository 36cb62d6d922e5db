/*
 * Decides from an entry's content type, its extensions and two settings whether it can be
 * downloaded. The type must contain audio or video; after that the test setting, the value at the
 * configured path or extensions.hqme is enough on its own.
 */
import type { PipesEntry } from '../../core/types/feed';
import { getAt } from '../../core/utils/getAt';
import type { DownloadsConfiguration } from './manifest';
import { pluginLogger } from './pluginLogger';

type Configuration = Pick<DownloadsConfiguration, 'is_loadable_mapper' | 'is_test_environment'>;

/**
 * Accepts the boolean and the exact text; 'yes' and 1 do not count.
 */
const isTrue = (value: unknown) => value === true || value === 'true';

/** Whether an entry gets a download button. */
export function isSupportDownloads(entry: PipesEntry, configuration: Configuration): boolean {
  const type = entry.content?.type;
  if (!type) {
    const message = 'Entry is missing "content.type" key. Action button won\'t be displayed.';
    pluginLogger.warning({ message, data: entry });
    return false;
  }
  return (
    /audio|video/.test(type) &&
    (configuration.is_test_environment === 'on' ||
      isLoadableCustomKey({ entry, configuration }) === true ||
      isTrue(entry.extensions?.hqme))
  );
}

/** Whether the entry's value at the configured path is true. Undefined if no path is configured. */
function isLoadableCustomKey({
  entry,
  configuration: { is_loadable_mapper: path },
}: {
  readonly entry: PipesEntry;
  readonly configuration: Configuration;
}): boolean | undefined {
  // The path 'extensions.downloadable' is followed as ['extensions', 'downloadable']. Without a
  // path the caller goes on to hqme.
  return path ? isTrue(getAt(entry, path.split('.'))) : undefined;
}
