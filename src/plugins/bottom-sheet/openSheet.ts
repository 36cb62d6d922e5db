/*
 * Reads the plugin list from the store at the moment a sheet is opened, derives the settings and
 * the listed action plugins from it, and hands both to the navigator's modal together with the
 * entry.
 */
import type { Navigator } from '../../core/navigation/types';
import { getPlugin } from '../../core/plugins/lookup';
import { appStore } from '../../core/store/appStore';
import type { PipesEntry } from '../../core/types/feed';
import { BOTTOM_SHEET_ACTION, listedPlugins } from './listedPlugins';
import { ModalBottomSheetContent } from './ModalBottomSheetContent';
import { parseConfiguration } from './parseConfiguration';

/** Opens a sheet with the entry's other actions. */
export function openSheet(entry: PipesEntry, { openModalBottomSheet }: Navigator): void {
  const plugins = appStore.get('plugins');
  const own = getPlugin(BOTTOM_SHEET_ACTION, plugins);
  // Without a plugin record of its own this parses undefined, which gives the settings their
  // initial values.
  const configuration = parseConfiguration(own?.configuration);
  const actionPlugins = listedPlugins(configuration.modal_bottom_sheet_actions, plugins);
  openModalBottomSheet({
    ModalBottomSheetContent,
    modalBottomSheetContentProps: { configuration, actionPlugins, entry },
  });
}
