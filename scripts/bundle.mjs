// Bundles the app for phones and televisions, and lets each bundle draw its first views in a stub host.
import { mkdirSync } from 'node:fs';
import { run } from './run.mjs';

const METRO = ['build', 'src/index.ts', '--dev', 'false', '--minify', 'true', '-c', 'metro.config.cjs'];

mkdirSync('dist/native', { recursive: true });
for (const [platform, television] of [
  ['ios', 'tvos'],
  ['android', 'android_tv'],
]) {
  const bundle = `dist/native/${platform}.js`;
  run('npx', ['metro', ...METRO, '--platform', platform, '--out', bundle]);
  run('node', ['scripts/load-native.mjs', bundle, platform]);
  run('node', ['scripts/load-native.mjs', bundle, television]);
}
