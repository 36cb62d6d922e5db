// Answers the paths of stored images from the browser's cache storage.
const ROOT = '/offline-assets';

self.addEventListener('install', (event) => {
  self.skipWaiting();
  // browsers that know routes load everything else without waking the worker
  event.addRoutes?.({ condition: { not: { urlPattern: `${ROOT}/*` } }, source: 'network' });
});
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()));
self.addEventListener('fetch', (event) => {
  const { origin, pathname } = new URL(event.request.url);
  if (origin !== self.location.origin || !pathname.startsWith(`${ROOT}/`)) return;
  event.respondWith(caches.match(pathname).then((found) => found ?? new Response(null, { status: 404 })));
});
