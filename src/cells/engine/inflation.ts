/*
 * Turns the element trees of a cell configuration into trees that hold the values of one entry.
 * The adapter takes the configuration once and returns a function that is called for each entry
 * and state; it picks a tree and inflates it from the root down. Nothing is written back to the
 * configuration, so the same trees serve every entry.
 */
import type { PipesEntry } from '../../core/types/feed';
import { getAt } from '../../core/utils/getAt';
import { functionForName } from './dataFunctions';
import { masterCellLogger } from './masterCellLogger';
import type {
  CellConfiguration,
  CellDataMapping,
  CellElement,
  CellState,
  ElementKind,
  ElementStyle,
} from './types';

/** An element whose style and props hold the values of one entry. */
export interface InflatedElement {
  readonly type: ElementKind;
  readonly style: ElementStyle | null | undefined;
  readonly props: Readonly<Record<string, unknown>>;
  readonly elements: readonly InflatedElement[] | null | undefined;
}

type InflateCell = (cell: {
  readonly entry: PipesEntry;
  readonly state?: CellState;
}) => readonly InflatedElement[];

export type DataAdapter = (configuration: CellConfiguration) => InflateCell;

/** Chooses the element tree for the entry's type and the cell's state, and fills in the entry's values. */
export const defaultDataAdapter: DataAdapter =
  ({ content_types }) =>
  ({ entry, state = 'default' }) => {
    const type = entry.type?.value ?? 'default';
    // The own-property check keeps a type such as "constructor" from finding an inherited member
    // of the object, which has no states.
    const { states } = (Object.hasOwn(content_types, type) && content_types[type]) || content_types.default;
    return (states[state] ?? states.default).map(configInflater(entry));
  };

export const configInflater =
  (entry: PipesEntry) =>
  (element: CellElement): InflatedElement => ({
    type: element.type,
    style: resolveColor(entry, element.style),
    props: inflateProps(entry, element),
    elements: element.elements?.map(configInflater(entry)),
  });

/** Replaces each colour that is a path into the entry, such as "extensions.color", with the entry's value. */
export function resolveColor<S extends ElementStyle | null | undefined>(entry: PipesEntry, style: S): S {
  if (!style) return style;

  const paths = Object.entries(style).filter(isColorPath);
  // Without paths the same style object is returned, so its identity is kept.
  if (paths.length === 0) return style;
  return {
    ...style,
    ...Object.fromEntries(paths.map(([key, path]) => [key, colorAt(entry, path as string)])),
  };
}

export const hasElementsSpecificViewType =
  (kind: ElementKind) =>
  (elements: readonly InflatedElement[]): boolean =>
    elements.some(
      (element) => element.type === kind || hasElementsSpecificViewType(kind)(element.elements ?? []),
    );

function inflateProps(entry: PipesEntry, { additionalProps, data = [] }: CellElement) {
  const props: Record<string, unknown> = { ...additionalProps };
  // Mapped values are written after the fixed props and win over them, even when the value is
  // undefined. If two mappings name the same prop, the last one counts.
  for (const mapping of data) props[mapping.propName] = mappedValue(entry, mapping);
  return props;
}

function mappedValue(entry: PipesEntry, { func, args }: CellDataMapping): unknown {
  if (!func) {
    throw new Error('Missing func in the data mapping, please revise or update cell styles configuration');
  }
  return typeof func === 'function' ? func(entry, args) : functionForName(func)(entry, args);
}

/**
 * Decides by key and value together: "backgroundColor" with "extensions.color" is a path, but with
 * "#f00" it is fixed. A colour name such as "red" also counts as a path, and is kept with a
 * warning when the entry has no such value.
 */
const isColorPath = ([key, value]: [string, unknown]): boolean =>
  typeof value === 'string' &&
  value !== '' &&
  value !== 'transparent' &&
  /color/i.test(key) &&
  !/^(#|rgba)/.test(value);

function colorAt(entry: PipesEntry, path: string): unknown {
  const color = getAt(entry, path.split('.'));
  // An empty string in the entry counts as missing, like undefined.
  if (color) return color;

  masterCellLogger.warning({
    message: `Cannot resolve property ${path} from the entry.`,
    data: { configurationValue: path, entry },
  });
  return path;
}
