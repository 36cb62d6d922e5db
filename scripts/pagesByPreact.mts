import { resolve } from 'node:path';
import type { Plugin } from 'vite';

const REACT = {
  'react/jsx-runtime': 'preact/jsx-runtime',
  'react/jsx-dev-runtime': 'preact/jsx-dev-runtime',
  'react-dom/client': 'preact/compat/client',
  'react-dom': 'preact/compat',
  react: resolve('src/host/browser/react.ts'),
};

/** Has Preact draw the app's pages. Native hosts have React, and so have the unit tests. */
export const pagesByPreact = (): Plugin => ({
  name: 'pages-by-preact',
  // other pages are built from roots of their own
  apply: ({ root, mode }) => !root && mode !== 'test',
  config: () => ({
    resolve: {
      alias: Object.entries(REACT).map(([name, replacement]) => ({
        find: new RegExp(`^${name}$`),
        replacement,
      })),
    },
  }),
});
