import type { Plugin } from 'vite';

const MODULE = 'src/app/start/askForConfiguration.ts';

/** Lets the page ask for the published configuration while the rest of its code is still on the way. */
export const askFirst = (): Plugin => ({
  name: 'ask-first',
  // other pages are built from roots of their own
  apply: ({ root }, { command }) => command === 'build' && !root,
  buildStart() {
    this.emitFile({ type: 'chunk', id: MODULE });
  },
  transformIndexHtml: {
    order: 'post',
    handler(_html, { path, bundle = {} }) {
      const asking = Object.values(bundle).find(
        (file) => file.type === 'chunk' && file.facadeModuleId?.endsWith(MODULE),
      );
      if (!asking || path !== '/index.html') return [];
      const attrs = { type: 'module', crossorigin: true, src: `/${asking.fileName}` };
      return [{ tag: 'script', attrs, injectTo: 'head-prepend' }];
    },
  },
});
