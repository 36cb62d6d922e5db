import { resolve } from 'node:path';
import { defineConfig } from 'vitest/config';
import { deviceFrame } from './demo/frame/plugin.mts';
import { demoServer } from './demo/server/plugin.mts';
import { leanManifests } from './scripts/leanManifests.mts';
import { pagesByPreact } from './scripts/pagesByPreact.mts';
import { startScripts } from './scripts/startScripts.mts';
import { toolkitParts } from './scripts/toolkitParts.mts';

const plain = ['.tsx', '.ts', '.jsx', '.js', '.mjs', '.json'];
const extensions = [...plain.slice(0, 4).map((e) => `.web${e}`), ...plain];

export default defineConfig({
  plugins: [pagesByPreact(), demoServer(), deviceFrame(), toolkitParts(), leanManifests(), startScripts()],
  resolve: {
    extensions,
    mainFields: ['browser', 'module', 'jsnext:main', 'jsnext'], // Vite's own default, which Vitest drops
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: 'react-native-safe-area-context', replacement: resolve('src/host/browser/safeArea.tsx') },
    ],
  },
  define: {
    global: 'globalThis', // by its name in Node, the toolkit's animations look for it
    'process.env.VETTO_UI_TESTS_ENV': JSON.stringify(process.env.VETTO_UI_TESTS_ENV ?? ''),
  },
  // The pre-bundler does not read resolve.extensions (it would take libraries' native files),
  // and libraries name native-only exports (TurboModuleRegistry) that react-native-web lacks.
  optimizeDeps: {
    entries: ['index.html', 'demo/frame/index.html'],
    rolldownOptions: { resolve: { extensions }, shimMissingExports: true },
  },
  build: {
    rolldownOptions: {
      shimMissingExports: true,
      // compressed, a value that is written out again is smaller than its name's way through the scripts
      optimization: { inlineConst: { mode: 'all' } },
    },
  },
  test: {
    testTimeout: 30_000,
    // a busy machine can miss a moment that a test waits for; the report tells which
    retry: 2,
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['{src,demo}/**/*.test.{ts,tsx}'],
          environment: 'happy-dom',
          setupFiles: ['tests/unitSetup.ts'],
          // libraries that import react-native must pass through the alias above
          server: { deps: { inline: [/react-native/] } },
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          globalSetup: ['tests/browser/server.ts'],
          // each drives a browser of several processes
          maxWorkers: '40%',
          hookTimeout: 120_000,
          expect: { poll: { timeout: 15_000 } },
          testTimeout: 60_000,
        },
      },
    ],
  },
});
