/*
 * Serves the built demo for the native tests and bundles the script of the devices' screens. Both
 * values reach the tests through Vitest's `provide`, and the returned function closes the server
 * when the tests have ended.
 */
import { build, preview, type Rolldown } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  export interface ProvidedContext {
    /** The demo server's origin, and the script that lays out the devices' screens in Chromium. */
    nativeDevice: { readonly origin: string; readonly pageScript: string };
  }
}

export default async function setup(project: TestProject): Promise<() => Promise<void>> {
  const server = await preview({ preview: { port: 0 }, logLevel: 'error' });
  const address = server.resolvedUrls?.local[0];
  if (!address) throw new Error('The demo is not being served');
  project.provide('nativeDevice', { origin: new URL(address).origin, pageScript: await buildPageScript() });
  return () => server.close();
}

async function buildPageScript(): Promise<string> {
  const lib = { entry: 'tests/native/device/page.ts', name: 'devicePage', formats: ['iife' as const] };
  // With `write: false` the bundle stays in memory, and its one format gives one result.
  const built = await build({ configFile: false, build: { lib, write: false }, logLevel: 'error' });
  const [{ output }] = built as [Rolldown.RolldownOutput];
  return output[0].code;
}
