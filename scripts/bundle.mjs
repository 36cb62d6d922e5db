// Bundles the app for native phones and televisions: one bundle for Apple devices, one for Android devices.
import { mkdirSync } from 'node:fs';
import { run } from './run.mjs';

const METRO = 'npx metro build src/index.ts --dev false --minify true -c metro.config.cjs';

mkdirSync('dist/native', { recursive: true });
for (const platform of ['ios', 'android']) {
  run(`${METRO} --platform ${platform} --out dist/native/${platform}.js`);
}
