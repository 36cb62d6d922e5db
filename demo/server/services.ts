import { randomUUID } from 'node:crypto';
import { type Exchange, readBody, sendJson, sendNothing } from './respond';
import { answerSync } from './syncStub';

/** Serves an address below /services/. */
export function answerService(exchange: Exchange, path: string): void | Promise<void> {
  if (path.startsWith('sync/')) return answerSync(exchange, path);
  if (path.startsWith('pings/')) {
    pings.push(Object.fromEntries(exchange.url.searchParams));
    return sendNothing(exchange, 204);
  }
  const service = Object.hasOwn(services, path) ? services[path] : undefined;
  return service ? service(exchange) : sendNothing(exchange, 404);
}

/** The pings that the player's analytics have sent since the server started. */
const pings: Readonly<Record<string, string>>[] = [];

type Service = (exchange: Exchange) => void | Promise<void>;

const services: Readonly<Record<string, Service>> = {
  'device-information': (exchange) => sendJson(exchange, { jwt: 'demo-device' }),
  /** Accepts every refresh token. */
  'login-refresh': (exchange) => sendJson(exchange, { access_token: randomUUID(), expires_in: 3600 }),
  'crash-reports': (exchange) => sendNothing(exchange, 204),
  /** Returns the received pings. The app sends them to the addresses below `pings/`. */
  pings: (exchange) => sendJson(exchange, pings),
  sign: (exchange) => {
    const film = exchange.url.searchParams.get('film');
    sendJson(exchange, { data: { attributes: { stream_src: `{origin}/clips/${film}.mp4?signature=demo` } } });
  },
  gone: (exchange) => sendJson(exchange, { statusCode: 404, message: 'This film has gone' }, 404),
  /** Returns the request's own method, headers, query and body. */
  echo: async (exchange) => {
    const { method, headers } = exchange.request;
    const query = Object.fromEntries(exchange.url.searchParams);
    sendJson(exchange, { method, headers, query, body: await readBody(exchange.request) });
  },
};
