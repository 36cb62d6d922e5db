/*
 * Reads request bodies and sends answers for the demo's handlers. JSON goes through sendText as
 * well, so {origin} is filled in at one place. The answers forbid caching, so that a replaced
 * document is seen at the next request.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

const ORIGIN = '{origin}';

export interface Exchange {
  readonly request: IncomingMessage;
  readonly response: ServerResponse;
  readonly url: URL;
}

export function sendJson({ response, url }: Exchange, value: unknown, status = 200): void {
  sendText({ response, url }, JSON.stringify(value), 'application/json', status);
}

/** Replaces `{origin}` in the text with the address at which this server was reached. */
export function sendText(
  { response, url }: Pick<Exchange, 'response' | 'url'>,
  text: string,
  type: string,
  status = 200,
): void {
  response.writeHead(status, { 'content-type': `${type}; charset=utf-8`, 'cache-control': 'no-store' });
  response.end(text.replaceAll(ORIGIN, url.origin));
}

export function sendNothing({ response }: Exchange, status: number): void {
  response.writeHead(status, { 'cache-control': 'no-store' });
  response.end();
}

export async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  // The chunks are joined before decoding, since a character of several bytes can be split between
  // two of them.
  return Buffer.concat(chunks).toString('utf8');
}
