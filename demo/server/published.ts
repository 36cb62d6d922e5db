import { televisionConfiguration } from '../../src/config/television/configuration';
import { documents, layouts } from '../published/documents';
import { type Exchange, readBody, sendJson, sendNothing } from './respond';

/** The built-in configuration names its services by this address when it is read outside a page. */
const BUILT_IN_ORIGIN = 'http://localhost:8080';

const KINDS: readonly (readonly [ending: string, kind: string])[] = [
  ['/styles/styles.json', 'styles'],
  ['/remote_configurations.json', 'remoteConfigurations'],
  ['/plugin_configurations.json', 'pluginConfigurations'],
  ['/layouts/layout.json', 'layout'],
  ['/layouts/tablet_layout.json', 'tabletLayout'],
  ['/data_source_providers/endpoints.json', 'pipesEndpoints'],
];

/** Documents put in place of the published ones, by path. */
const replaced = new Map<string, unknown>();

/** A published document can be read, replaced (PUT) and given back (DELETE) at its own address. */
export async function answerPublished(exchange: Exchange): Promise<void> {
  const path = exchange.url.pathname;
  const { method } = exchange.request;
  if (method === 'PUT') replaced.set(path, JSON.parse(await readBody(exchange.request)));
  if (method === 'DELETE') replaced.delete(path);

  const document = replaced.get(path) ?? findDocument(path);
  if (document === undefined) return sendNothing(exchange, 404);
  sendJson(exchange, JSON.parse(JSON.stringify(document).replaceAll(BUILT_IN_ORIGIN, '{origin}')));
}

function findDocument(path: string): unknown {
  const kind = KINDS.find(([ending]) => path.endsWith(ending))?.[1];
  if (kind) {
    const edition = path.includes('/television/') ? televisionConfiguration : documents;
    return edition[kind as keyof typeof edition];
  }

  const [, id, styles] = path.match(/\/layouts\/([^/]+?)(\/cell_styles)?\.json$/) ?? [];
  const found = layouts.find(({ layout }) => layout.id === id);
  return styles ? found?.cellStyles : found?.layout;
}
