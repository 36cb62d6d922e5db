/*
 * Renders the cells with settings and entries of the wrong type and expects each to draw something
 * and not throw. The keys come from the manifests themselves, so a new setting is covered without
 * a change here. Each cell is built inside the store and the theme, as its hooks need them.
 */
import { cleanup, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, expect, test } from 'vitest';
import { createVettoStore } from '../app/createVettoStore';
import type { Manifest, ManifestFieldGroup } from '../core/manifest/types';
import { ThemeManager } from '../core/theme/ThemeManager';
import type { PipesEntry } from '../core/types/feed';
import type { CellBuilder } from './engine/types';
import { MasterCell as infoCell } from './info/MasterCell';
import { infoCellManifest } from './info/manifest';
import cell1 from './power/cell1';
import { manifest as manifest1 } from './power/cell1/manifest';
import { MasterCell as cell2 } from './power/cell2/MasterCell';
import { manifest as manifest2 } from './power/cell2/manifest';
import cell3 from './power/cell3';
import { manifest as manifest3 } from './power/cell3/manifest';
import { MasterCell as tvCell1 } from './tv/cell1/MasterCell';
import { manifest as tvManifest1 } from './tv/cell1/manifest';
import { MasterCell as tvCell2 } from './tv/cell2/MasterCell';
import { manifest as tvManifest2 } from './tv/cell2/manifest';
import { MasterCell as tvCell3 } from './tv/cell3/MasterCell';
import { manifest as tvManifest3 } from './tv/cell3/manifest';

const store = createVettoStore();
// Unmounts what a test has rendered, so that its tree doesn't stay in the document for the next
// one.
afterEach(cleanup);

/**
 * Each row holds a name, a manifest and a builder. The television and info manifests are functions
 * and are called here, while those of the power cells are ready objects. The info cell uses an iOS
 * platform so that its button settings are included.
 */
const cells: readonly (readonly [string, Manifest, unknown])[] = [
  ['cell 1', manifest1, cell1.module],
  ['cell 2', manifest2, cell2],
  ['cell 3', manifest3, cell3.module],
  ['television cell 1', tvManifest1({ version: '1' }), tvCell1],
  ['television cell 2', tvManifest2({ version: '1' }), tvCell2],
  ['television cell 3', tvManifest3({ version: '1' }), tvCell3],
  ['info cell', infoCellManifest({ platform: 'ios_for_lumeno', version: '1' }) as Manifest, infoCell],
];
/**
 * One value or more of each kind that a setting might hold by mistake. The truthy ones also turn
 * switches on and so reach the optional elements, while null and the empty text leave them off.
 */
const oddValues = [7, true, null, 'odd', '', { a: 1 }, ['odd'], [null]];

/**
 * Collects the keys of both sections in one flat list. An item with fields is a group and gives
 * the keys of its fields; any other item is a setting itself.
 */
const keysOf = (manifest: Manifest): string[] =>
  [manifest.styles, manifest.assets].flatMap((section) =>
    ((section?.fields ?? []) as readonly (ManifestFieldGroup | { key: string })[]).flatMap((item) =>
      'fields' in item ? item.fields.map(({ key }) => key) : item.key,
    ),
  );

const film: PipesEntry = {
  id: 'film',
  title: 'Whale Song',
  type: { value: 'video' },
  media_group: [
    { type: 'image', media_item: [{ key: 'image_base', src: 'https://films.example/whale.jpg' }] },
  ],
};

/**
 * The builder is called inside a component because it may use hooks: the info cell calls useTheme,
 * for example. The style's id, 'odd', is the key under which the configuration is found.
 */
function drawCell(build: CellBuilder, configuration: object, item = film) {
  const Cell = () => {
    const component = { id: 'a', component_type: 'grid-lm', styles: { cell_plugin_configuration_id: 'odd' } };
    const cellStyles = { odd: { plugin_identifier: 'any', configuration } };
    const Renderer = build({ component, styles: {}, cellStyles, isRTL: false });
    return <Renderer item={item} />;
  };
  return render(
    <Provider store={store}>
      <ThemeManager plugins={[]}>
        <Cell />
      </ThemeManager>
    </Provider>,
  );
}

// Pairs the 7 cells with the 8 values, so 56 tests run and a failure names both the cell and the
// value.
test.each(
  cells.flatMap(([name, manifest, build]) =>
    oddValues.map((value) => [name, value, manifest, build] as const),
  ),
)('%s is rendered even when all its settings are %j', (_name, value, manifest, build) => {
  // Settings from the assets section are passed as styles too. For the info cell this makes no
  // difference, because readCellStyle merges both sections.
  const styles = Object.fromEntries(keysOf(manifest).map((key) => [key, value]));
  const { container } = drawCell(build as CellBuilder, { styles });
  // A cell that renders nothing would leave the container with 0 children.
  expect(container.childElementCount).toBe(1);
});

test.each([
  { title: { a: 1 } },
  { title: ['odd'], type: 'video' },
  { title: 7, extensions: null },
  { media_group: [{ type: 'image', media_item: [{ key: 'image_base', src: { a: 1 } }] }] },
])('every cell renders an entry with the invalid values %j', (odd) => {
  // Each render gets a container of its own, so the count stays 1 although the cells before it are
  // still mounted.
  for (const [, , build] of cells) {
    // The odd fields replace only their namesakes in the film. The configuration is empty, so the
    // cells work with their defaults.
    const { container } = drawCell(build as CellBuilder, {}, { ...film, ...odd } as unknown as PipesEntry);
    expect(container.childElementCount).toBe(1);
  }
});
