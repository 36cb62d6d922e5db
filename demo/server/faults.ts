import { setTimeout as wait } from 'node:timers/promises';
import { type Exchange, readBody, sendJson, sendNothing } from './respond';

/** Faults that the server produces on purpose, at all addresses or only at those that begin with `path`. */
interface Faults {
  readonly delay?: number;
  readonly status?: number;
  readonly empty?: boolean;
  readonly path?: string;
}

let everywhere: Faults = {};

/** Serves /demo/faults: GET returns the current faults, POST sets them, and DELETE removes them. */
export async function answerFaults(exchange: Exchange): Promise<void> {
  const { method } = exchange.request;
  if (method === 'POST') everywhere = JSON.parse(await readBody(exchange.request)) as Faults;
  if (method === 'DELETE') everywhere = {};
  sendJson(exchange, everywhere);
}

/** Applies the faults to a request. Returns true if the response has been sent already. */
export async function spoil(exchange: Exchange): Promise<boolean> {
  const { delay = 0, status, empty } = { ...faultsFor(exchange.url.pathname), ...asked(exchange.url) };
  await wait(delay);
  if (status === undefined && !empty) return false;

  sendNothing(exchange, status ?? 200);
  return true;
}

const faultsFor = (path: string): Faults => (path.startsWith(everywhere.path ?? '/') ? everywhere : {});

/** Reads the faults in an address: ?delay=800 (in milliseconds), ?status=404 and ?empty=1. */
function asked({ searchParams }: URL): Faults {
  const number = (key: string) => (searchParams.has(key) ? { [key]: Number(searchParams.get(key)) } : {});
  return { ...number('delay'), ...number('status'), ...(searchParams.has('empty') && { empty: true }) };
}
