import type { ComponentType } from 'react';
import type { CellStyles, StylesDocument, UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';

export type CellState = 'default' | 'focused' | 'selected' | 'focused_selected';

export type ElementKind = 'View' | 'Text' | 'Image' | 'Button' | 'FocusableContainerView' | 'FocusableView';

/** A style. Colours can also be paths into the entry, such as "extensions.color". */
export type ElementStyle = Readonly<Record<string, unknown>>;
type ElementProps = Readonly<Record<string, unknown>>;

// biome-ignore lint/suspicious/noExplicitAny: each function takes different arguments
export type DataFunction = (entry: PipesEntry, args?: any) => unknown;
export type DataFunctionName = 'path' | 'image_src_from_media_item' | 'stringify_date_from_path';

/** Computes one prop of an element from the entry. */
export interface CellDataMapping {
  readonly func: DataFunctionName | DataFunction;
  readonly args?: unknown;
  readonly propName: string;
}

/** One node of a cell's element tree. */
export interface CellElement {
  readonly type: ElementKind;
  readonly style?: ElementStyle | null;
  readonly data?: readonly CellDataMapping[];
  readonly additionalProps?: ElementProps;
  /** The element's children. Only the three kinds of views render them. */
  readonly elements?: readonly CellElement[] | null;
}

/** The root elements for each state. A missing state is shown like the default state. */
export type CellStates = Readonly<Partial<Record<CellState, readonly CellElement[]>>> & {
  readonly default: readonly CellElement[];
};

export interface CellConfiguration {
  /** The element trees by the type of the entry. "default" is used for all other types. */
  readonly content_types: { readonly default: { readonly states: CellStates } } & Readonly<
    Record<string, { readonly states: CellStates }>
  >;
}

export interface CellRendererProps {
  readonly item: PipesEntry;
  readonly state?: CellState;
  /** All other props are passed on to the cell's focusable views. */
  readonly [extra: string]: unknown;
}

/** Renders an entry as a cell. Each UI component builds its renderer once. */
export type CellRenderer = ComponentType<CellRendererProps> & {
  hasFocusableInside(entry: PipesEntry): boolean;
};

export interface CellBuilderArguments {
  readonly component: UIComponentRecord;
  readonly styles: StylesDocument;
  readonly cellStyles: CellStyles;
  readonly isRTL: boolean;
}

/** The module of a cell-builder plugin. */
export type CellBuilder = (builder: CellBuilderArguments) => CellRenderer;
