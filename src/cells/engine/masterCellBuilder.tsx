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
  /** Components that replace or extend the default components. */
  readonly components?: ElementComponents;
  readonly dataAdapter?: DataAdapter;
  readonly containerStyle?: ViewStyle;
}

/** Returns a component that renders an entry as a cell, with the elements of the cell configuration. */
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
    // lists reuse a cell for other entries: the key keeps the state of one entry from reaching the next entry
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

/** Renders an element and its children. Only focusable views receive the extra props. */
function elementMapper(components: ElementComponents, extra: Readonly<Record<string, unknown>> = {}) {
  return function draw({ type, style, props, elements }: InflatedElement): ReactElement | null {
    const Component = components[type];
    if (!Component) {
      masterCellLogger.warning({ message: `Cannot draw an element of the unknown kind ${type}` });
      return null;
    }

    // the children need no keys, because their number and order never change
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
