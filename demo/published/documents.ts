import { builtInConfiguration } from '../../src/config/builtInConfiguration';
import { televisionConfiguration } from '../../src/config/television/configuration';
import type { CellStyles, LayoutDocument } from '../../src/core/types/configuration';
import { mixedTabsLayout } from './mixedTabsLayout';
import { plainTabsLayout } from './plainTabsLayout';

interface PublishedLayout {
  readonly layout: LayoutDocument;
  readonly cellStyles: CellStyles;
}

const { layout, tabletLayout, cellStyles, tabletCellStyles } = builtInConfiguration;

/** The demo publishes the same documents that are built into the app. */
export const documents = builtInConfiguration;

/** The layouts that the app can request by their ids. */
export const layouts: readonly PublishedLayout[] = [
  { layout, cellStyles },
  { layout: tabletLayout, cellStyles: tabletCellStyles },
  { layout: mixedTabsLayout, cellStyles },
  { layout: plainTabsLayout, cellStyles },
  televisionConfiguration,
];
