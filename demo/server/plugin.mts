import { type Connect, type Plugin, runnerImport } from 'vite';

const HANDLER = 'demo/server/handler.ts';

interface HandlerModule {
  readonly handleDemo: Connect.NextHandleFunction;
}

/** Puts the demo server in front of Vite's own, in development and in preview. */
export const demoServer = (): Plugin => ({
  name: 'demo-server',
  configureServer: (server) => {
    // loaded anew after an edit
    const load = () => server.ssrLoadModule(`/${HANDLER}`) as Promise<HandlerModule>;
    server.middlewares.use(handleWith(load));
  },
  configurePreviewServer: async (server) => {
    // the app's modules are found as in the page: those of the device would load the device's toolkit
    const { extensions, alias } = server.config.resolve;
    const { module } = await runnerImport<HandlerModule>(HANDLER, { resolve: { extensions, alias } });
    server.middlewares.use(module.handleDemo);
  },
});

const handleWith =
  (load: () => Promise<HandlerModule>): Connect.NextHandleFunction =>
  (request, response, next) => {
    load()
      .then(({ handleDemo }) => handleDemo(request, response, next))
      .catch(next);
  };
