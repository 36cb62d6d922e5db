// Builds the bundles for both native systems and runs each in the stub host.
import { mkdirSync } from 'node:fs';
import { run } from './install.mjs';

mkdirSync('dist/native', { recursive: true });
for (const platform of ['ios', 'android']) {
  const file = `dist/native/${platform}.js`;
  const options = [
    '--platform',
    platform,
    '--dev',
    'false',
    '--minify',
    'true',
    '--config',
    'metro.config.cjs',
  ];
  run('npx', ['metro', 'build', 'src/index.ts', ...options, '--out', file]);
  run('node', ['scripts/load-native.mjs', file, platform]);
}
