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
  // nothing here changes under a mouse
  [/modules\/useHover\/index/, 'export default () => {}'],
  // reads colours of every notation; so do browsers
  [
    /compiler\/normalizeColor/,
    `export default (colour, opacity = 1) =>
      opacity === 1 ? colour || undefined : 'color-mix(in srgb, ' + colour + ' ' + opacity * 100 + '%, transparent)'`,
  ],
  // Android's alone; required in passing, for which the toolkit could not be joined into one module
  [/react-native-svg.*NativeSvgSoundModule/, 'export default {}'],
];
/** What a start would do in vain. */
const REWRITTEN: readonly (readonly [code: RegExp | string, instead: string])[] = [
  // for Firefoxes before 88; others refuse it, and an error takes some milliseconds
  [/"button::-moz-focus-inner[^"]*",/, ''],
  // styles are made ready when something is first drawn in them: of most screens' nothing is
  ['compiledStyles = compileAndInsertReset(', 'compiledStyles = () => compileAndInsertReset('],
  ['compiledStyles = compileAndInsertAtomic(', 'compiledStyles = () => compileAndInsertAtomic('],
  ['staticStyleMap.get(style)', 'compiledStyleOf(style)'],
  [
    'function createStyleq(',
    `function compiledStyleOf(style) {
      const known = staticStyleMap.get(style);
      if (typeof known !== 'function') return known;
      const compiled = known();
      staticStyleMap.set(style, compiled);
      return compiled;
    }
    function createStyleq(`,
  ],
];

/**
 * Imports each part of the toolkit from its own file. Through the toolkit's index, whatever a later screen uses would be
 * in the first script.
 */
export const toolkitParts = (): Plugin => ({
  name: 'toolkit-parts',
  // other pages are built from roots of their own
  apply: ({ root }, { command }) => command === 'build' && !root,
  enforce: 'post',
  load: (id) => REPLACED.find(([path]) => path.test(id))?.[1],
  transform(code, id) {
    if (!`${id}${code}`.includes('react-native')) return undefined;
    const split = code.replace(IMPORT, (_, names: string) =>
      names.split(',').filter(Boolean).map(importOf).join(''),
    );
    const ours = REWRITTEN.reduce((text, [found, instead]) => text.replace(found, instead), split);
    return ours === code ? undefined : { code: ours, map: null };
  },
});

function importOf(part: string): string {
  const [name, local = name] = part.trim().split(/\s+as\s+/);
  if (!name) return '';
  return existsSync(resolve('node_modules', PARTS, name))
    ? `import ${local} from '${PARTS}/${name}';`
    : `import { ${name} as ${local} } from 'react-native';`;
}
