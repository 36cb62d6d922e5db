import { setTimeout as wait } from 'node:timers/promises';
import { type Exchange, readBody, sendJson, sendNothing } from './respond';

/** What goes wrong on purpose; `path` limits it to the addresses that begin with it. */
interface Faults {
  readonly delay?: number;
  readonly status?: number;
  readonly empty?: boolean;
  readonly path?: string;
}

let everywhere: Faults = {};

/** GET tells the faults of every request, POST sets them, DELETE ends them. */
export async function answerFaults(exchange: Exchange): Promise<void> {
  const { method } = exchange.request;
  if (method === 'POST') everywhere = JSON.parse(await readBody(exchange.request)) as Faults;
  if (method === 'DELETE') everywhere = {};
  sendJson(exchange, everywhere);
}

/** Delays an answer, or spoils it: then it is sent and the request is done. */
export async function spoil(exchange: Exchange): Promise<boolean> {
  const { delay = 0, status, empty } = { ...faultsFor(exchange.url.pathname), ...asked(exchange.url) };
  await wait(delay);
  if (status === undefined && !empty) return false;

  sendNothing(exchange, status ?? 200);
  return true;
}

const faultsFor = (path: string): Faults => (path.startsWith(everywhere.path ?? '/') ? everywhere : {});

/** Any address takes ?delay=800 (milliseconds), ?status=404 and ?empty=1. */
function asked({ searchParams }: URL): Faults {
  const number = (key: string) => (searchParams.has(key) ? { [key]: Number(searchParams.get(key)) } : {});
  return { ...number('delay'), ...number('status'), ...(searchParams.has('empty') && { empty: true }) };
}
