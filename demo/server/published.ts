/*
 * Answers requests for the app's published documents by their path. A document stored by PUT comes
 * first and stays in memory until a DELETE or the end of the process; otherwise findDocument picks
 * a built-in one, in the edition that the page's cookie names. After storing or deleting, the same
 * request goes on to send the document that now applies.
 */
import { publishedApp, servicesOrigin } from '../../src/config/settings';
import { televisionConfiguration } from '../../src/config/television/configuration';
import type { BuiltInConfiguration } from '../../src/core/types/configuration';
import { documents, layouts } from '../published/documents';
import { asOtherPublisher } from '../published/otherPublisher';
import { asVersionOne } from '../published/versionOne';
import { type Exchange, readBody, sendJson, sendNothing } from './respond';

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

  const document = replaced.get(path) ?? findDocument(path, editionFor(exchange));
  if (document === undefined) return sendNothing(exchange, 404);
  // Replacing in the JSON text reaches addresses at any depth. sendJson then puts in the origin at
  // which this server was reached.
  sendJson(exchange, JSON.parse(JSON.stringify(document).replaceAll(servicesOrigin, '{origin}')));
}

/** The demo's documents as other publishers have them, by the value of the page's cookie. */
const editions = { other: asOtherPublisher, v1: asVersionOne };
type Edition = (own: BuiltInConfiguration) => BuiltInConfiguration;

const editionFor = ({ request }: Exchange): Edition => {
  const [, publisher] = /posed-publisher=(other|v1)/.exec(request.headers.cookie ?? '') ?? [];
  return publisher ? editions[publisher as keyof typeof editions] : (own) => own;
};

function findDocument(path: string, edition: Edition): unknown {
  const kind = KINDS.find(([ending]) => path.endsWith(ending))?.[1];
  if (kind) {
    const own = path.includes(`/${publishedApp.televisionStore}/`) ? televisionConfiguration : documents;
    // Only these kinds pass through the edition; the single layouts below are the same whatever
    // the cookie says.
    return edition(own)[kind as keyof BuiltInConfiguration];
  }

  // /layouts/a/cell_styles.json gives the id a and its cell styles, /layouts/a.json the layout
  // itself. On any other path the id is undefined, no layout matches, and the answer is a 404.
  const [, id, styles] = path.match(/\/layouts\/([^/]+?)(\/cell_styles)?\.json$/) ?? [];
  const found = layouts.find(({ layout }) => layout.id === id);
  return styles ? found?.cellStyles : found?.layout;
}
