import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Plugin } from 'vite';

const PARTS = 'react-native-web/dist/exports';
const IMPORT = /import\s*\{([^}]*)\}\s*from\s*["']react-native["'];?/g;
/** What the libraries bring along and this app can do without, with what stands in for it. */
const REPLACED: readonly (readonly [path: RegExp, code: string])[] = [
  // counts the blank areas of lists, for those who develop them
  [
    /native\/FillRateHelper\/index/,
    'export default class { activate() {} deactivateAndFlush() {} computeBlankness() {} enabled() { return false } }',
  ],
  // tells where lines break: `onTextLayout`
  [/modules\/useTextLayout\/index/, 'export default () => {}'],
  // reads colours of every notation; so do browsers
  [
    /compiler\/normalizeColor/,
    `export default (colour, opacity = 1) =>
      opacity === 1 ? colour || undefined : 'color-mix(in srgb, ' + colour + ' ' + opacity * 100 + '%, transparent)'`,
  ],
  // Android's alone; required in passing, for which the toolkit could not be joined into one module
  [/react-native-svg.*NativeSvgSoundModule/, 'export default {}'],
];
/** For Firefoxes before 88; others refuse it, and an error costs a start some milliseconds. */
const REFUSED_RULE = /"button::-moz-focus-inner[^"]*",/;

/**
 * Imports each part of the toolkit from its own file. Through the toolkit's index, whatever a later screen uses would be
 * in the first script.
 */
export const toolkitParts = (): Plugin => ({
  name: 'toolkit-parts',
  apply: 'build',
  enforce: 'post',
  load: (id) => REPLACED.find(([path]) => path.test(id))?.[1],
  transform(code) {
    if (!code.includes('react-native')) return undefined;
    const split = code
      .replace(REFUSED_RULE, '')
      .replace(IMPORT, (_, names: string) => names.split(',').filter(Boolean).map(importOf).join(''));
    return split === code ? undefined : { code: split, map: null };
  },
});

function importOf(part: string): string {
  const [name, local = name] = part.trim().split(/\s+as\s+/);
  if (!name) return '';
  return existsSync(resolve('node_modules', PARTS, name))
    ? `import ${local} from '${PARTS}/${name}';`
    : `import { ${name} as ${local} } from 'react-native';`;
}
