import type { BuiltInConfiguration } from '../types/configuration';
import { parseJsonIfNeeded } from '../utils/json';
import { count, id, listOf, mapOf, record, type Shape, text, toggle, words } from './shapes';

/** The configuration documents that can be published: all kinds except the list of their addresses. */
export type Documents = Omit<BuiltInConfiguration, 'runtimeConfigurationUrls'>;

const section = record();
const localizations = mapOf(mapOf(words));
const sections = {
  styles: section,
  general: section,
  rules: section,
  advertising: section,
  assets: section,
  localizations,
};

const dataSource = record({
  // an address, or an id that some publishers write as a number
  source: words,
  type: text,
  method: text,
  target: id,
  bodyParams: section,
  mapping: mapOf(record({ source: text, property: text }, ['source', 'property'])),
});

const component: Shape = record(
  {
    ...sections,
    rules: record({ item_limit: count }),
    id,
    component_type: text,
    data: dataSource,
    ui_components: listOf((child) => component(child)),
  },
  ['component_type'],
);

/** The `assets` of menus and nav bars contain only the addresses of pictures. */
const pictures = mapOf(text);

const navigation = record(
  {
    ...sections,
    assets: pictures,
    navigation_type: text,
    category: text,
    nav_items: listOf(
      record({ ...sections, assets: pictures, id, title: words, type: text, data: dataSource }),
    ),
  },
  ['category'],
);

const hooks = listOf(record({ identifier: text, screen_id: id }, ['identifier']));

const screen = record(
  {
    ...sections,
    styles: record({ use_video_modal: toggle }),
    general: record({ allow_screen_plugin_presentation: toggle, hide_app_nav_bar: toggle }),
    id,
    name: words,
    type: text,
    data: dataSource,
    ui_components: listOf(component),
    navigations: listOf(navigation),
    hooks: record({ preload_plugins: hooks, postload_plugins: hooks }),
  },
  ['id'],
);

const layout = record(
  {
    id,
    screens: listOf(screen),
    navigations: listOf(navigation),
    content_types: mapOf(record({ screen_id: id }, ['screen_id'])),
  },
  ['screens'],
);

const cellStyles = mapOf(
  record({
    configuration: record({
      styles: section,
      assets: section,
      data: section,
      general: section,
      rules: section,
    }),
  }),
);

const SHAPES: { readonly [Kind in keyof Documents]: Shape } = {
  layout,
  tabletLayout: layout,
  cellStyles,
  tabletCellStyles: cellStyles,
  styles: mapOf(mapOf(record({ color: text }))),
  pluginConfigurations: listOf(record({ plugin: record({ identifier: text }, ['identifier']) }, ['plugin'])),
  remoteConfigurations: record({
    general_settings: section,
    assets: section,
    styles: section,
    localizations,
  }),
  pipesEndpoints: record({
    endpoints: mapOf(
      record({
        method: text,
        context_keys: listOf(text),
        context_obj: listOf(record({ key: text, type: text }, ['key'])),
      }),
    ),
  }),
};

const configuration = record({ localizations, synced_feed: dataSource });

/** Reads a plugin's settings, published as JSON text or as an object. Other values are returned unchecked. */
export function readConfiguration(published: unknown): unknown {
  const value = parseJsonIfNeeded(published);
  return configuration(value) ?? value;
}

/**
 * Checks a published document before it enters the app. Values of a wrong type are left out, so that other
 * code need not check them again. Throws if the document itself has a wrong type.
 */
export function readDocument<Kind extends keyof Documents>(kind: Kind, value: unknown): Documents[Kind] {
  const document = SHAPES[kind](value);
  if (!document) throw new Error(`this is no document of the kind ${kind}`);
  return document as Documents[Kind];
}
