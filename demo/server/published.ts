import { televisionConfiguration } from '../../src/config/television/configuration';
import { documents, layouts } from '../published/documents';
import { asOtherPublisher } from '../published/otherPublisher';
import { type Exchange, readBody, sendJson, sendNothing } from './respond';

/** The origin of the services in the built-in configuration if it is read outside a page, as here. */
const BUILT_IN_ORIGIN = 'http://localhost:8080';

const KINDS: readonly (readonly [ending: string, kind: string])[] = [
  ['/styles/styles.json', 'styles'],
  ['/remote_configurations.json', 'remoteConfigurations'],
  ['/plugin_configurations.json', 'pluginConfigurations'],
  ['/layouts/layout.json', 'layout'],
  ['/layouts/tablet_layout.json', 'tabletLayout'],
  ['/data_source_providers/endpoints.json', 'pipesEndpoints'],
];

/** Documents that replace the published documents, by path. */
const replaced = new Map<string, unknown>();

/** Serves a published document: GET reads it, PUT replaces it, and DELETE restores the original. */
export async function answerPublished(exchange: Exchange): Promise<void> {
  const path = exchange.url.pathname;
  const { method } = exchange.request;
  if (method === 'PUT') replaced.set(path, JSON.parse(await readBody(exchange.request)));
  if (method === 'DELETE') replaced.delete(path);

  const document = replaced.get(path) ?? findDocument(path, isOtherPublisher(exchange));
  if (document === undefined) return sendNothing(exchange, 404);
  sendJson(exchange, JSON.parse(JSON.stringify(document).replaceAll(BUILT_IN_ORIGIN, '{origin}')));
}

const isOtherPublisher = ({ request }: Exchange): boolean =>
  request.headers.cookie?.includes('posed-publisher=other') ?? false;

function findDocument(path: string, fromOther: boolean): unknown {
  const kind = KINDS.find(([ending]) => path.endsWith(ending))?.[1];
  if (kind) {
    const own = path.includes('/television/') ? televisionConfiguration : documents;
    const edition = fromOther ? asOtherPublisher(own) : own;
    return edition[kind as keyof typeof edition];
  }

  const [, id, styles] = path.match(/\/layouts\/([^/]+?)(\/cell_styles)?\.json$/) ?? [];
  const found = layouts.find(({ layout }) => layout.id === id);
  return styles ? found?.cellStyles : found?.layout;
}
