// Bundles the app for phones and televisions: one bundle for Apple's, one for Android's.
import { mkdirSync } from 'node:fs';
import { run } from './run.mjs';

const METRO = ['build', 'src/index.ts', '--dev', 'false', '--minify', 'true', '-c', 'metro.config.cjs'];

mkdirSync('dist/native', { recursive: true });
for (const platform of ['ios', 'android']) {
  run('npx', ['metro', ...METRO, '--platform', platform, '--out', `dist/native/${platform}.js`]);
}
