import { screenId } from '../../src/config/ids';
import { feedAddress, feedProxyUrl } from '../../src/config/settings';
import type {
  BuiltInConfiguration,
  LayoutDocument,
  RiverRecord,
  UIComponentRecord,
} from '../../src/core/types/configuration';

/** The beginnings of the demo's data sources, and how a layout of version 1 writes them. */
const SOURCES = [
  ...['tabs', 'explore', 'explore-television'].map((name) => [
    feedAddress(`${name}.json`),
    feedAddress('worlds.json'),
  ]),
  [feedAddress(''), `general-provider://fetchData?type=FEED_JSON&url=${feedAddress('')}`],
  [`${feedProxyUrl}/`, 'pebblo-dsp://fetchData?type=jw&url='],
];

/**
 * Returns the demo's documents as a layout of version 1 has them: providers load the feeds, and the rows name
 * the screen that their entries open. The screen "Explore" leads to screens that show a feed of feeds. A
 * browser test gets these documents with `openApp({ layoutVersion: 'v1' })`.
 */
export const asVersionOne = (own: BuiltInConfiguration): BuiltInConfiguration => ({
  ...own,
  layout: convert(own.layout),
  tabletLayout: convert(own.tabletLayout),
});

function convert(layout: LayoutDocument): LayoutDocument {
  const text = JSON.stringify({ ...layout, api_version: 'v1', screens: layout.screens?.map(connectRows) });
  return JSON.parse(
    SOURCES.reduce((changed, [from, to]) => changed.replaceAll(`"source":"${from}`, `"source":"${to}`), text),
  );
}

/** The entries on "Explore" name their screens themselves. */
const connectRows = (screen: RiverRecord): RiverRecord =>
  screen.name === 'Explore' ? screen : { ...screen, ui_components: screen.ui_components?.map(connect) };

function connect(row: UIComponentRecord): UIComponentRecord {
  const isFavourites = row.data?.source === 'pipesv2://local_storage_favourites_action';
  return {
    ...row,
    data: {
      ...row.data,
      ...(isFavourites && { source: null, type: 'FAVOURITES' }),
      target: screenId('Show'),
    },
    ui_components: row.ui_components?.map(connect),
  };
}
