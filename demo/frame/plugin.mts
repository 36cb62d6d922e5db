import type { Plugin } from 'vite';

/**
 * Shows the app in a device frame if the address has no query. With a query (`/?platform=android`), the
 * address shows the app's page alone. Only for development: the production build contains neither the frame
 * nor the posed device.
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
