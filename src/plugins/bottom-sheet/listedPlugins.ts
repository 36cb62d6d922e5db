import type { PluginModuleMembers, PluginRecord } from '../../core/types/plugin';

export const BOTTOM_SHEET_ACTION = 'open-modal-bottom-sheet-cell-action';

export type ActionPlugin = PluginRecord<PluginModuleMembers>;

/** The action plugins named in a list such as "share_action, favourites_action", in the order of the list. */
export const listedPlugins = (names: string, plugins: readonly PluginRecord[]): readonly ActionPlugin[] =>
  names
    .replace(/\s/g, '')
    .split(',')
    .flatMap(
      (name) =>
        (plugins as readonly ActionPlugin[]).find(
          ({ identifier, module }) => identifier === name && module?.actionName,
        ) ?? [],
    );
