import { build, type Plugin, preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  export interface ProvidedContext {
    /** Where the browser tests find the app and the demo server. */
    address: string;
  }
}

const FRAME = 'demo/frame/index.html';
const outDir = 'dist/browser-tests';

/** Builds the app once, since every test opens it anew, and serves it with the demo server. */
export default async function setup(project: TestProject): Promise<() => Promise<void>> {
  const plugins = [testPage()];
  // one by one: built together, they would share the scripts that start the app
  for (const input of ['index.html', FRAME]) {
    const emptyOutDir = input !== FRAME;
    const options = { outDir, emptyOutDir, rolldownOptions: { input }, minify: false };
    await build({ plugins, build: options, logLevel: 'error' });
  }

  const server = await preview({ plugins, build: { outDir }, preview: { port: 0 }, logLevel: 'error' });
  const address = server.resolvedUrls?.local[0];
  if (!address) throw new Error('The app is not being served');
  project.provide('address', address);
  return () => server.close();
}

/** The page as in development, in its device frame and in the hands of a posed device, with the tests' own tools. */
const testPage = (): Plugin => ({
  name: 'test-page',
  transformIndexHtml: {
    order: 'pre',
    handler: (_html, { path }) =>
      path === '/index.html'
        ? [
            // the device stands before the app, the tools come after it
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
