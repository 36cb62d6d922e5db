import type { Plugin } from 'vite';

const MODULE = 'src/first.web.ts';

/** Gives the page's first lines a script of their own, which runs while the rest is still on its way. */
export const firstLines = (): Plugin => ({
  name: 'first-lines',
  // other pages are built from roots of their own
  apply: ({ root }, { command }) => command === 'build' && !root,
  buildStart() {
    this.emitFile({ type: 'chunk', id: MODULE });
  },
  transformIndexHtml: {
    order: 'post',
    handler(_html, { path, bundle = {} }) {
      const first = Object.values(bundle).find(
        (file) => file.type === 'chunk' && file.facadeModuleId?.endsWith(MODULE),
      );
      if (!first || path !== '/index.html') return [];
      const attrs = { type: 'module', crossorigin: true, src: `/${first.fileName}` };
      return [{ tag: 'script', attrs, injectTo: 'head-prepend' }];
    },
  },
});
