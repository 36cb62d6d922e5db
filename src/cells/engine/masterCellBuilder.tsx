import { type ComponentType, Fragment, memo, type ReactElement, useMemo, useRef } from 'react';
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
import type { CellConfiguration, CellRenderer, CellRendererProps, CellState, ElementKind } from './types';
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
  const Container = kinds.View as ComponentType<Record<string, unknown>>;
  const inflate = dataAdapter(cellConfiguration);

  function Cell({ item, state = 'default', ...extra }: CellRendererProps) {
    const wrapperRef = useRef(null);
    const selectedEntry = useScreenState(useScreenId())?.get('selectedEntry');
    const isSelected = selectedEntry !== undefined && selectedEntry.id === item.id;
    const elements = useMemo(
      () => inflate({ entry: item, state: getEntryState(state, isSelected) }),
      [state, item, isSelected],
    );
    const draw = mapElementWithKey(elementMapper(kinds, { ...extra, wrapperRef }));

    return (
      <Container ref={wrapperRef} style={containerStyle}>
        {/* lists hand a cell on to other entries: nothing of one entry's state may reach the next */}
        <Fragment key={item.id}>{elements.map(draw)}</Fragment>
      </Container>
    );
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

type KeyedElement = InflatedElement & { readonly key: number };

/** Draws an element and its children; the extra props are for the focusable views alone. */
export function elementMapper(components: ElementComponents, extra: Readonly<Record<string, unknown>> = {}) {
  return function draw({ key, type, style, props, elements }: KeyedElement): ReactElement | null {
    const Component = components[type];
    if (!Component) {
      masterCellLogger.warning({ message: `Cannot draw an element of the unknown kind ${type}` });
      return null;
    }

    const children =
      PARENT_KINDS.has(type) && elements?.length ? elements.map(mapElementWithKey(draw)) : undefined;
    return (
      <Component key={key} style={style} {...props} {...(type === 'FocusableView' ? extra : undefined)}>
        {children}
      </Component>
    );
  };
}

export const mapElementWithKey =
  <T,>(mapper: (element: KeyedElement) => T) =>
  (element: InflatedElement, index: number): T =>
    mapper({ ...element, key: index });

export function getEntryState(asked: CellState | undefined, isSelected: boolean): CellState {
  if (asked === 'selected') return 'selected';
  if (asked === 'focused') return isSelected ? 'focused_selected' : 'focused';
  return isSelected ? 'selected' : 'default';
}
