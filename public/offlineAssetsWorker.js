// Answers the paths of stored images from the browser's cache storage, those of stored films from the page's own files.
const IMAGES = '/offline-assets/';
const FILMS = '/offline-films/';

self.addEventListener('install', (event) => {
  self.skipWaiting();
  // browsers that know routes load everything else without waking the worker
  event.addRoutes?.({ condition: { not: { urlPattern: '/offline-*/*' } }, source: 'network' });
});
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()));
self.addEventListener('fetch', (event) => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (origin !== self.location.origin) return;
  if (pathname.startsWith(IMAGES)) event.respondWith(imageAt(pathname));
  if (pathname.startsWith(FILMS)) event.respondWith(filmAt(pathname, request.headers.get('Range')));
});

const nothing = (status, headers) => new Response(null, { status, headers });

const imageAt = async (path) => (await caches.match(path)) ?? nothing(404);

async function filmAt(path, range) {
  const file = await openFile(path).catch(() => undefined);
  if (!file) return nothing(404);

  const type = path.endsWith('.m3u8') ? 'application/vnd.apple.mpegurl' : 'video/mp4';
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes' };
  const { size } = file;
  const [, from, to] = range?.match(/^bytes=(\d*)-(\d*)$/) ?? [];
  if (!from && !to) return new Response(file, { headers: { ...headers, 'Content-Length': size } });

  const start = from ? Number(from) : Math.max(0, size - to);
  const end = from && to ? Math.min(to, size - 1) : size - 1;
  if (start > end) return nothing(416, { 'Content-Range': `bytes */${size}` });
  return new Response(file.slice(start, end + 1), {
    status: 206,
    headers: { ...headers, 'Content-Length': end + 1 - start, 'Content-Range': `bytes ${start}-${end}/${size}` },
  });
}

/** The path's last part names the file, those before it its folders. */
async function openFile(path) {
  const folders = path.split('/').slice(1);
  const name = folders.pop();
  let folder = await navigator.storage.getDirectory();
  for (const part of folders) folder = await folder.getDirectoryHandle(part);
  return (await folder.getFileHandle(name)).getFile();
}
