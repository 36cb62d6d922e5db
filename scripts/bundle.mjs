// Bundles the app for native phones and televisions: one bundle for Apple devices, one for Android devices.
// The bundles are written to `dist/native`, or to the directory that is named behind the command.
import { mkdirSync } from 'node:fs';
import { run } from './run.mjs';

const METRO = 'npx metro build src/index.ts --dev false --minify true -c metro.config.cjs';
const [directory = 'dist/native'] = process.argv.slice(2);

mkdirSync(directory, { recursive: true });
for (const platform of ['ios', 'android']) {
  run(`${METRO} --platform ${platform} --out "${directory}/${platform}.js"`);
}
