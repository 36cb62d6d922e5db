import { builtInConfiguration } from '../../src/config/builtInConfiguration';
import { televisionConfiguration } from '../../src/config/television/configuration';
import type { CellStyles, LayoutDocument } from '../../src/core/types/configuration';
import { tabbedLayout } from './tabbedLayout';
import { tabsLayout } from './tabsLayout';

interface PublishedLayout {
  readonly layout: LayoutDocument;
  readonly cellStyles: CellStyles;
}

const { layout, tabletLayout, cellStyles, tabletCellStyles } = builtInConfiguration;

/** The published documents: those the app was built with, until something here takes their place. */
export const documents = builtInConfiguration;

/** Layouts that can be asked for by id. */
export const layouts: readonly PublishedLayout[] = [
  { layout, cellStyles },
  { layout: tabletLayout, cellStyles: tabletCellStyles },
  { layout: tabsLayout, cellStyles },
  { layout: tabbedLayout, cellStyles },
  televisionConfiguration,
];
