import { type Connect, type Plugin, runnerImport } from 'vite';

const HANDLER = 'demo/server/handler.ts';

interface HandlerModule {
  readonly handleDemo: Connect.NextHandleFunction;
}

/** Lets the demo server handle requests before Vite does, in development and in preview. */
export const demoServer = (): Plugin => ({
  name: 'demo-server',
  configureServer: (server) => {
    // loads the handler again after an edit
    const load = () => server.ssrLoadModule(`/${HANDLER}`) as Promise<HandlerModule>;
    server.middlewares.use(handleWith(load));
  },
  configurePreviewServer: async (server) => {
    // resolves the app's modules to their browser versions: the native versions would load React Native
    const { extensions, alias } = server.config.resolve;
    const { module } = await runnerImport<HandlerModule>(HANDLER, { resolve: { extensions, alias } });
    server.middlewares.use(module.handleDemo);
  },
});

/**
 * In builds with the mode "demo", the app loads its documents and feeds from the server of its page, whatever
 * `settings.ts` says. Tests and benchmarks need the demo's programmes.
 */
export const demoAddress = (): Plugin => ({
  name: 'demo-address',
  apply: (_config, { mode }) => mode === 'demo',
  transform: {
    filter: { id: /src\/config\/settings\.ts$/ },
    handler: (code) => code.replace(/(servicesOrigin =)[^;]+/, '$1 location.origin'),
  },
});

const handleWith =
  (load: () => Promise<HandlerModule>): Connect.NextHandleFunction =>
  (request, response, next) => {
    load()
      .then(({ handleDemo }) => handleDemo(request, response, next))
      .catch(next);
  };
