/*
 * Turns a component that has no usable cell style into a cell renderer. The component's type,
 * without its "-lm" suffix, selects a view tree and, on a television, a container style. The tree
 * is then called with the app styles, and masterCellBuilder makes the renderer from both results.
 * Types without an entry in the tables get the usual tree and container of the platform.
 */
import type { ViewStyle } from 'react-native';
import type { StylesDocument, UIComponentRecord } from '../../../core/types/configuration';
import { isTV } from '../../../core/utils/platform';
import { masterCellBuilder } from '../masterCellBuilder';
import type { CellBuilder, CellConfiguration, CellRenderer } from '../types';
import { DefaultCell, GridCell, HeaderCell, HeroCell } from './phoneCells';
import { DefaultCellTV, HeaderCellTV, HeroCellTV } from './televisionCells';

type ViewTree = (styles: StylesDocument) => CellConfiguration;

const phoneTrees: Readonly<Record<string, ViewTree>> = {
  hero: HeroCell,
  grid: GridCell,
  'group-info': HeaderCell,
};
/**
 * A grid has no entry here, so on a television it gets DefaultCellTV.
 */
const televisionTrees: typeof phoneTrees = { hero: HeroCellTV, 'group-info': HeaderCellTV };

/** Removes the suffix of installed components: "grid-lm" is a grid. */
const kindOf = ({ component_type }: UIComponentRecord): string => component_type.replace(/-lm$/, '');

const televisionContainers: Readonly<Record<string, ViewStyle>> = {
  hero: { flex: 1, width: 1154 },
  screen_picker: { flex: 1 },
  'group-info': { flex: 1 },
};

const defaultContainerStyle: ViewStyle = { flex: 1, alignItems: 'flex-start' };

/** Builds the cells of components that have no cell style, or whose cell style needs a missing plugin. */
export const defaultCellBuilder = ({
  component,
  styles,
}: Pick<Parameters<CellBuilder>[0], 'component' | 'styles'>): CellRenderer => {
  // This check must come first, because the functions below read component_type without a guard.
  if (!component?.component_type) throw new Error('Missing component or component type');
  if (drawsNothing(component)) return EmptyCell;

  return masterCellBuilder({
    containerStyle: containerStyleResolver(component),
    cellConfiguration: viewTreeResolver(component)(styles),
  });
};

function containerStyleResolver(component: UIComponentRecord): ViewStyle {
  if (!isTV()) return defaultContainerStyle;
  // A "hero-lm" component becomes { maxWidth: '100%', flex: 1, width: 1154 }, and a "grid" gets a
  // width of 429. The maximum keeps either from growing wider than its parent.
  return { maxWidth: '100%', ...(televisionContainers[kindOf(component)] ?? { flex: 1, width: 429 }) };
}

export function viewTreeResolver(component: UIComponentRecord): ViewTree {
  const [trees, usual] = isTV() ? [televisionTrees, DefaultCellTV] : [phoneTrees, DefaultCell];
  return trees[kindOf(component)] ?? usual;
}

const drawsNothing = ({ component_type }: UIComponentRecord): boolean =>
  component_type === 'header' || (isTV() && component_type === 'label');

/**
 * Callers may ask any renderer for hasFocusableInside, so the empty cell has to answer it too.
 */
const EmptyCell: CellRenderer = Object.assign(() => null, { hasFocusableInside: () => false });
