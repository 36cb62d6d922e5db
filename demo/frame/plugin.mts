import type { Plugin } from 'vite';

/**
 * Shows the app in a device frame at the bare address; an address with a query (`/?platform=android`) is the app's own
 * page. Development only: the production build holds neither the frame nor the posed device.
 */
export const deviceFrame = (): Plugin => ({
  name: 'device-frame',
  apply: 'serve',
  configureServer: (server) => {
    server.middlewares.use((request, _response, next) => {
      if (request.url === '/') request.url = '/demo/frame/index.html';
      next();
    });
  },
  transformIndexHtml: (_html, { path, server }) => {
    if (!server || path !== '/index.html') return [];
    const attrs = { type: 'module', src: '/demo/frame/device.ts' };
    return [{ tag: 'script', attrs, injectTo: 'head-prepend' }];
  },
});
