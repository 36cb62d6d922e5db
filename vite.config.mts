import { resolve } from 'node:path';
import babel from '@rolldown/plugin-babel';
import react from '@vitejs/plugin-react';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { deviceFrame } from './demo/frame/plugin.mts';
import { demoServer } from './demo/server/plugin.mts';

const plain = ['.tsx', '.ts', '.jsx', '.js', '.mjs', '.json'];
const extensions = [...plain.slice(0, 4).map((e) => `.web${e}`), ...plain];

/** Browsers read these side by side, and run them in this order. Each takes what it imports and no earlier one has. */
const startScripts = [
  { name: 'first', test: /\/(polyfills|preloadConfiguration)\.ts$/ },
  { name: 'react', test: /node_modules\/react-dom\// },
  { name: 'libraries', test: /node_modules/ },
  { name: 'app', test: /\.tsx?$/ },
];

/** For tests that drive a browser. */
const withBrowser = {
  maxWorkers: '40%', // each browser runs several processes
  retry: 2, // a busy machine can miss a moment that a test waits for; the report names the tests that were retried
  hookTimeout: 120_000,
  expect: { poll: { timeout: 15_000 } },
  testTimeout: 60_000,
};

export default defineConfig({
  plugins: [
    react(),
    demoServer(),
    deviceFrame(),
    compileWhileLoading(),
    // each part of the toolkit from its own file: what only later screens use stays out of the first scripts
    {
      ...(await babel({ exclude: [], plugins: ['react-native-web'], compact: false })),
      enforce: 'post',
      apply: 'build',
    },
  ],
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
  // the pre-bundler does not read resolve.extensions: it would take libraries' native files
  optimizeDeps: {
    entries: ['index.html', 'demo/frame/index.html', 'demo/frame/device.ts'],
    rolldownOptions: { resolve: { extensions } },
  },
  build: {
    // Chromium 85 is that of the oldest televisions served, those of 2022
    target: ['chrome85', 'firefox114', 'safari16.4'],
    // the page names each of the start's scripts itself, so the first ones run while the others are on their way
    modulePreload: { polyfill: false },
    rolldownOptions: {
      output: {
        codeSplitting: { groups: startScripts.map((script) => ({ ...script, tags: ['$initial'] })) },
      },
    },
  },
  test: {
    testTimeout: 30_000,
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
          ...withBrowser,
        },
      },
      {
        extends: true,
        test: {
          name: 'native',
          include: ['tests/native/**/*.test.ts'],
          globalSetup: ['tests/native/setup.ts'],
          ...withBrowser,
        },
      },
    ],
  },
});

/**
 * Asks Chromium, by the comment that it offers for this, to compile the start's scripts in the background as they arrive,
 * instead of each function when it is first called. It counts only as the first line, which a `banner` is not.
 * With it, a first start takes 1.13 times as long as that of the same page written by hand, without it 1.41 times
 * (`npm run bench`, medians of 7, CPU slowed down 4 times). Later starts gain as much.
 */
function compileWhileLoading(): Plugin {
  return {
    name: 'compile-while-loading',
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type === 'chunk' && startScripts.some(({ name }) => name === file.name)) {
            file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
          }
        }
      },
    },
  };
}
