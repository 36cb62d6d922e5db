import { createElement, Fragment, memo, type ReactElement, useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import type { PipesEntry } from '../../core/types/feed';
import { defaultComponents, type ElementComponents } from './elements/defaultComponents';
import {
  type DataAdapter,
  defaultDataAdapter,
  hasElementsSpecificViewType,
  type InflatedElement,
} from './inflation';
import { masterCellLogger } from './masterCellLogger';
import type {
  CellConfiguration,
  CellRenderer,
  CellRendererProps,
  CellState,
  ElementKind,
  ElementStyle,
} from './types';
import { useScreenId, useScreenState } from './useScreenState';

const PARENT_KINDS: ReadonlySet<ElementKind> = new Set(['View', 'FocusableContainerView', 'FocusableView']);

interface MasterCellOptions {
  readonly cellConfiguration: CellConfiguration;
  /** Laid over the default components. */
  readonly components?: ElementComponents;
  readonly dataAdapter?: DataAdapter;
  readonly containerStyle?: ViewStyle;
}

/** Makes the component that draws entries as the configuration describes their cell. */
export function masterCellBuilder({
  cellConfiguration,
  components,
  dataAdapter = defaultDataAdapter,
  containerStyle = { flex: 1 },
}: MasterCellOptions): CellRenderer {
  const kinds: ElementComponents = { ...defaultComponents, ...components };
  const inflate = dataAdapter(cellConfiguration);

  function Cell({ item, state = 'default', ...extra }: CellRendererProps) {
    const selectedEntry = useScreenState(useScreenId())?.get('selectedEntry');
    const isSelected = selectedEntry !== undefined && selectedEntry.id === item.id;
    const elements = useMemo(
      () => inflate({ entry: item, state: getEntryState(state, isSelected) }),
      [state, item, isSelected],
    );
    const container: InflatedElement = {
      type: 'View',
      style: containerStyle as ElementStyle,
      props: {},
      elements,
    };
    // lists hand a cell on to other entries: nothing of one entry's state may reach the next
    return <Fragment key={item.id}>{elementMapper(kinds, extra)(container)}</Fragment>;
  }

  return Object.assign(memo(Cell), {
    hasFocusableInside(entry: PipesEntry) {
      const elements = inflate({ entry });
      return (
        hasElementsSpecificViewType('FocusableContainerView')(elements) ||
        hasElementsSpecificViewType('FocusableView')(elements)
      );
    },
  });
}

/** Draws an element and its children; the extra props are for the focusable views alone. */
function elementMapper(components: ElementComponents, extra: Readonly<Record<string, unknown>> = {}) {
  return function draw({ type, style, props, elements }: InflatedElement): ReactElement | null {
    const Component = components[type];
    if (!Component) {
      masterCellLogger.warning({ message: `Cannot draw an element of the unknown kind ${type}` });
      return null;
    }

    // a tree always has the same elements in the same places: they need no keys
    const children =
      PARENT_KINDS.has(type) && elements?.length
        ? createElement(Fragment, null, ...elements.map(draw))
        : undefined;
    const inputs = { style, ...props, ...(type === 'FocusableView' ? extra : undefined), children };
    return createElement(Component, inputs);
  };
}

function getEntryState(asked: CellState | undefined, isSelected: boolean): CellState {
  if (asked === 'selected') return 'selected';
  if (asked === 'focused') return isSelected ? 'focused_selected' : 'focused';
  return isSelected ? 'selected' : 'default';
}
