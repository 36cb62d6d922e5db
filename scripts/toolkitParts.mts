import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Plugin } from 'vite';

const PARTS = 'react-native-web/dist/exports';
const IMPORT = /import\s*\{([^}]*)\}\s*from\s*["']react-native["'];?/g;
/** Android's alone. The drawing library requires it in passing, and no part that is required so can be joined to others. */
const TOUCH_SOUND = /react-native-svg.*NativeSvgSoundModule/;

/**
 * Imports each part of the toolkit from its own file. Through the toolkit's index, whatever a later screen uses would be
 * in the first script.
 */
export const toolkitParts = (): Plugin => ({
  name: 'toolkit-parts',
  apply: 'build',
  enforce: 'post',
  load: (id) => (TOUCH_SOUND.test(id) ? 'export default {};' : undefined),
  transform(code) {
    if (!code.includes('react-native')) return undefined;
    const split = code.replace(IMPORT, (_, names: string) =>
      names.split(',').filter(Boolean).map(importOf).join(''),
    );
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
