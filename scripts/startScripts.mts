import { resolve } from 'node:path';
import type { Plugin, Rolldown } from 'vite';

const FIRST_LINES = resolve('src/first.web.ts');
const PREACT = /node_modules\/preact\/|host\/browser\/react\.ts/;

/**
 * Cuts what a start needs into scripts that the browser reads side by side. The page's first lines run while the rest
 * is still on its way.
 */
export const startScripts = (): Plugin => ({
  name: 'start-scripts',
  // other pages are built from roots of their own, or beside the app, whose scripts they must not run
  apply: ({ root, build }, { command }) => command === 'build' && !root && !build?.rolldownOptions?.input,
  config: () => ({
    build: {
      rolldownOptions: { output: { codeSplitting: startFirst() } },
      modulePreload: { polyfill: false },
    },
  }),
  /** Vite would list in the start's scripts what each later one needs. That is scripts alone, which the browser finds. */
  configResolved({ plugins }) {
    const lister = plugins.findIndex(({ name }) => name === 'native:import-analysis-build');
    if (lister !== -1) (plugins as Plugin[]).splice(lister, 1);
  },
  buildStart() {
    this.emitFile({ type: 'chunk', id: FIRST_LINES, preserveSignature: 'allow-extension' });
  },
  transformIndexHtml: {
    order: 'post',
    handler(_html, { path, bundle = {} }) {
      const first = Object.values(bundle).find(
        (file) => file.type === 'chunk' && file.moduleIds.includes(FIRST_LINES),
      );
      if (!first || path !== '/index.html') return [];
      const attrs = { type: 'module', crossorigin: true, src: `/${first.fileName}` };
      return [{ tag: 'script', attrs, injectTo: 'head-prepend' }];
    },
  },
});

/** Each script needs only those before it: the first lines, Preact, the libraries, the app. */
function startFirst(): Rolldown.CodeSplittingOptions {
  let first: ReadonlySet<string> | undefined;
  return {
    includeDependenciesRecursively: false,
    groups: [
      {
        tags: ['$initial'],
        debugName: 'start',
        name(id, modules) {
          first ??= withImports(FIRST_LINES, modules);
          if (first.has(id)) return 'first';
          if (PREACT.test(id)) return 'preact';
          return id.includes('node_modules') ? 'libraries' : 'app';
        },
      },
    ],
  };
}

function withImports(
  id: string,
  modules: { getModuleInfo: Rolldown.GetModuleInfo },
  found = new Set<string>(),
): ReadonlySet<string> {
  if (found.has(id)) return found;
  found.add(id);
  for (const imported of modules.getModuleInfo(id)?.importedIds ?? []) withImports(imported, modules, found);
  return found;
}
