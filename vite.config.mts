import { resolve } from 'node:path';
import { transformAsync } from '@babel/core';
import react from '@vitejs/plugin-react';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { deviceFrame } from './demo/frame/plugin.mts';
import { demoAddress, demoServer } from './demo/server/plugin.mts';

const plain = ['.tsx', '.ts', '.jsx', '.js', '.mjs', '.json'];
const extensions = [...plain.slice(0, 4).map((e) => `.web${e}`), ...plain];

/**
 * The scripts that start the app. Browsers download them in parallel and run them in this order. Each script
 * also holds the modules that it imports, unless an earlier script has them.
 */
const startScripts = [
  { name: 'first', test: /\/(polyfills|preloadConfiguration)\.ts$/ },
  { name: 'react', test: /node_modules\/react-dom\// },
  { name: 'libraries', test: /node_modules/ },
  { name: 'app', test: /\.tsx?$/ },
];

/** Settings of the tests that drive a browser. */
const withBrowser = {
  maxWorkers: '40%', // each browser runs several processes
  retry: 2, // on a busy machine a test can fail by chance; the report names the retried tests
  hookTimeout: 120_000,
  expect: { poll: { timeout: 15_000 } },
  testTimeout: 60_000,
};

export default defineConfig({
  plugins: [
    react(),
    demoServer(),
    demoAddress(),
    deviceFrame(),
    compileWhileLoading(),
    importPartsOfReactNative(),
  ],
  resolve: {
    extensions,
    mainFields: ['browser', 'module', 'jsnext:main', 'jsnext'], // Vite's default, which Vitest would drop
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: 'react-native-safe-area-context', replacement: resolve('src/host/browser/safeArea.tsx') },
    ],
  },
  define: {
    global: 'globalThis', // react-native-web's animations use `global`, a name that only Node knows
    'process.env.VETTO_UI_TESTS_ENV': JSON.stringify(process.env.VETTO_UI_TESTS_ENV ?? ''),
  },
  // Vite's pre-bundler ignores `resolve.extensions` and would choose the libraries' files for native devices
  optimizeDeps: {
    entries: ['index.html', 'demo/frame/index.html', 'demo/frame/device.ts'],
    rolldownOptions: { resolve: { extensions } },
  },
  build: {
    // Chromium 85 is the browser of the oldest supported televisions, from 2022
    target: ['chrome85', 'firefox114', 'safari16.4'],
    // Without the polyfill, Vite writes a tag for each start script into the page. The first scripts then run
    // while the others still download.
    modulePreload: { polyfill: false },
    chunkSizeWarningLimit: 600, // in kB: hls.js is that large, and is loaded only for some films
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
          // from version 25 on, Node has an empty `localStorage` of its own, which would hide that of happy-dom
          execArgv: process.allowedNodeEnvironmentFlags.has('--webstorage') ? ['--no-webstorage'] : [],
          setupFiles: ['tests/unitSetup.ts'],
          // compiles libraries that import react-native, so that the alias above applies to them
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
          name: 'webkit-firefox',
          include: ['tests/webkit-firefox/**/*.test.ts'],
          globalSetup: ['tests/browser/server.ts'],
          ...withBrowser,
          expect: { poll: { timeout: 60_000 } },
          testTimeout: 300_000,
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
 * Adds a comment to the start scripts that makes Chromium compile them in the background while they download,
 * instead of compiling each function at its first call. The comment must be the first line; the `banner`
 * option puts it lower. `npm run bench` shows the gain (medians of 5, CPU slowed down 4 times): a first start
 * takes 1.2 s with the comment and 1.4 s without, and later starts gain as much.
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

/** Imports each part of react-native-web from its own file: the first scripts leave out what they don't need. */
function importPartsOfReactNative(): Plugin {
  return {
    name: 'import-parts-of-react-native',
    enforce: 'post',
    apply: 'build',
    transform: {
      filter: { code: 'react-native' },
      async handler(code) {
        const options = { configFile: false, plugins: ['react-native-web'], compact: false };
        return { code: (await transformAsync(code, options))?.code ?? code };
      },
    },
  };
}
