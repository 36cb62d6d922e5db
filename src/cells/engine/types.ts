import type { ComponentType } from 'react';
import type { CellStyles, StylesDocument, UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';

export type CellState = 'default' | 'focused' | 'selected' | 'focused_selected';

export type ElementKind = 'View' | 'Text' | 'Image' | 'Button' | 'FocusableContainerView' | 'FocusableView';

/** A key whose name contains "color" may hold a dotted path into the entry. */
export type ElementStyle = Readonly<Record<string, unknown>>;
type ElementProps = Readonly<Record<string, unknown>>;

// biome-ignore lint/suspicious/noExplicitAny: each function reads arguments of its own
export type DataFunction = (entry: PipesEntry, args?: any) => unknown;
export type DataFunctionName = 'path' | 'image_src_from_media_item' | 'stringify_date_from_path';

/** One prop computed from the entry. */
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
  /** Drawn for the three kinds of views only. */
  readonly elements?: readonly CellElement[] | null;
}

/** The root elements of each state; a missing state is drawn as the default one. */
export type CellStates = Readonly<Partial<Record<CellState, readonly CellElement[]>>> & {
  readonly default: readonly CellElement[];
};

export interface CellConfiguration {
  /** By the entry's type; "default" serves every other entry. */
  readonly content_types: { readonly default: { readonly states: CellStates } } & Readonly<
    Record<string, { readonly states: CellStates }>
  >;
}

export interface CellRendererProps {
  readonly item: PipesEntry;
  readonly state?: CellState;
  /** Any further prop reaches the cell's focusable views. */
  readonly [extra: string]: unknown;
}

/** Draws one entry as a cell; made once for a UI component. */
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
