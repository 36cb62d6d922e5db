/*
 * Chooses the cell builder for a component and calls it with the remaining arguments. The
 * component's style setting leads to a cell style, whose plugin identifier leads to a plugin; if
 * any step finds nothing, the default builder is used.
 */
import { cellsWhenDrawn } from '../../cells/engine/cellsWhenDrawn';
import type { CellBuilder, CellBuilderArguments, CellRenderer } from '../../cells/engine/types';
import { traitsOf } from '../../core/plugins/componentTraits';
import { findPluginByIdentifier, type Plugins } from '../../core/plugins/lookup';
import { componentsLogger } from '../../core/utils/logger';

/**
 * The import sits inside a function, so loading this module doesn't load the default builder.
 */
const defaultCellBuilder = cellsWhenDrawn(
  async () => (await import('../../cells/engine/default/defaultCellBuilder')).defaultCellBuilder,
);

const logger = componentsLogger.addSubsystem('CellRendererResolver');

/** Creates a component's cell renderer, with the plugin that the component's cell style names. */
export function CellRendererResolver({
  plugins,
  ...builderArguments
}: CellBuilderArguments & { plugins: Plugins }): CellRenderer {
  const { component, cellStyles } = builderArguments;
  const cellStyle = cellStyles?.[String(component.styles?.cell_plugin_configuration_id)];
  const plugin = cellStyle && findPluginByIdentifier(cellStyle.plugin_identifier, plugins);

  // A group may lack a plugin without a warning; other components are logged but still get the
  // default builder.
  if (!plugin && traitsOf(component).role !== 'group') {
    logger.warning({ message: 'Could not resolve cell builder plugin', data: { component } });
  }
  const build = (plugin?.module as CellBuilder | undefined) ?? defaultCellBuilder;
  return build(builderArguments);
}
