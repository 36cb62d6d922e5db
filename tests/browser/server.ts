import { build, type Plugin, preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  export interface ProvidedContext {
    /** The address of the app and the demo server. */
    address: string;
  }
}

const FRAME = 'demo/frame/index.html';
const outDir = '.cache/browser-tests';

/** Builds the app once for all browser tests, and serves it with the demo server. */
export default async function setup(project: TestProject): Promise<() => Promise<void>> {
  const plugins = [testPage()];
  // builds the two pages separately: in a common build they would share start scripts
  for (const input of ['index.html', FRAME]) {
    const emptyOutDir = input !== FRAME;
    const options = { outDir, emptyOutDir, rolldownOptions: { input }, minify: false };
    await build({ mode: 'demo', plugins, build: options, logLevel: 'error' });
  }

  const server = await preview({ plugins, build: { outDir }, preview: { port: 0 }, logLevel: 'error' });
  const address = server.resolvedUrls?.local[0];
  if (!address) throw new Error('The app is not being served');
  project.provide('address', address);
  return () => server.close();
}

/** Adds the device frame, the posed device and the test tools, which a production build leaves out. */
const testPage = (): Plugin => ({
  name: 'test-page',
  transformIndexHtml: {
    order: 'pre',
    handler: (_html, { path }) =>
      path === '/index.html'
        ? [
            // the posed device must load before the app, the test tools after the app
            { ...moduleScript('/demo/frame/device.ts'), injectTo: 'head-prepend' },
            { ...moduleScript('/tests/browser/testTools.ts'), injectTo: 'body' },
          ]
        : [],
  },
  configurePreviewServer: (server) => {
    server.middlewares.use((request, _response, next) => {
      if (request.url === '/') request.url = `/${FRAME}`;
      next();
    });
  },
});

const moduleScript = (src: string) => ({ tag: 'script', attrs: { type: 'module', src } });
