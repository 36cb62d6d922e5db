/*
 * Routes requests by the first part of their address to feeds, files, services and published
 * documents, and leaves other requests to the next handler. Before a room answers, the posed
 * network may cut the connection and the faults may send a response of their own. Errors on the
 * way go to the next handler too.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { resolve } from 'node:path';
import { toAtom } from './atom';
import { answerFaults, spoil } from './faults';
import { feedAt } from './feeds';
import { answerLive } from './live';
import { networkOf } from './posedNetwork';
import { answerPublished } from './published';
import { type Exchange, sendJson, sendNothing, sendText } from './respond';
import { sendFile } from './sendFile';
import { answerService } from './services';

type Room = (exchange: Exchange, path: string) => void | Promise<void>;

const filesIn =
  (directory: string): Room =>
  (exchange, path) =>
    sendFile(exchange, resolve('demo/content', directory), path);

/** The server's handlers, by the first part of the address. */
const rooms: Readonly<Record<string, Room>> = {
  vetto: answerPlatform,
  feeds: answerFeed,
  /** The addresses of the broadcaster's playlists return the same feeds. */
  jw: (exchange, path) => answerFeed(exchange, path.replace('playlists/', '')),
  services: answerService,
  pictures: filesIn('pictures'),
  // The live playlist has its own handler, and the other clips are files.
  clips: (exchange, path) => (path === 'live.m3u8' ? answerLive(exchange) : filesIn('clips')(exchange, path)),
  pages: filesIn('pages'),
};

/** The default pictures of plugins. All other addresses of the platform are published documents. */
const assets: Readonly<Record<string, Room>> = {
  'default_ui_components/default_assets/': filesIn('default-assets'),
  'plugins_assets/': filesIn('plugins-assets'),
};

/**
 * The matched start is cut off, so the file handler gets a path relative to its own directory.
 */
function answerPlatform(exchange: Exchange, path: string): void | Promise<void> {
  const place = Object.keys(assets).find((start) => path.startsWith(start));
  return place ? assets[place]?.(exchange, path.slice(place.length)) : answerPublished(exchange);
}

/** Serves the demo's addresses, and passes requests for the app's own files to the next handler. */
export function handleDemo(
  request: IncomingMessage,
  response: ServerResponse,
  next: (error?: unknown) => void,
): void {
  const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
  const answer = findAnswer({ request, response, url });
  // findAnswer returns a function and starts nothing itself, so a request that is not the demo's
  // goes on at once.
  if (answer) answer().catch(next);
  else next();
}

function findAnswer(exchange: Exchange): (() => Promise<void>) | undefined {
  const { pathname } = exchange.url;
  // Stands before the rooms so that faults and a missing network do not apply here. Otherwise a
  // fault set for all addresses would also block the request that removes it.
  if (pathname === '/demo/faults') return () => answerFaults(exchange);

  // /feeds/latest.json gives "feeds" and "latest.json". An address without a second part does not
  // match, so the name stays empty and no room is found.
  const [, name = '', path = ''] = pathname.match(/^\/([^/]+)\/(.+)$/) ?? [];
  const room = Object.hasOwn(rooms, name) ? rooms[name] : undefined;
  return (
    room &&
    (async () => {
      // Closes the socket without a response, so the client sees a failed connection and not a
      // status.
      if (networkOf(exchange) === 'none') return void exchange.request.socket.destroy();
      // The room runs only if spoil has sent nothing, because a response can be sent only once. A
      // malformed escape in the path makes decodeURIComponent throw, which here rejects the
      // promise and reaches next.
      if (!(await spoil(exchange))) await room(exchange, decodeURIComponent(path));
    })
  );
}

function answerFeed(exchange: Exchange, path: string): void {
  const isRefused = path === 'members.json' && !exchange.request.headers.authorization;
  // Feeds are looked up under their .json name, so latest.xml finds the same feed as latest.json.
  // The ending of the requested path then chooses between Atom and JSON.
  const feed = feedAt(path.replace(/\.xml$/, '.json'), exchange.url.searchParams);
  if (isRefused) sendNothing(exchange, 401);
  else if (!feed) sendNothing(exchange, 404);
  else if (path.endsWith('.xml')) sendText(exchange, toAtom(feed), 'application/atom+xml');
  else sendJson(exchange, feed);
}
