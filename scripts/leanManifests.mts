import { type Plugin, parseSync, Visitor } from 'vite';

const MANIFESTS = /\/src\/.*(manifest|[fF]ields|[rR]ows|Provider)\.ts$/;
/** What a manifest tells those who edit or publish it; the running app has no use for it. */
const FOR_EDITORS = new Set([
  ...['label_tooltip', 'tooltip', 'placeholder', 'options', 'folded', 'conditional_fields'],
  ...['description', 'targets', 'characteristics', 'screenshots', 'ui_frameworks', 'ui_builder_support'],
  ...[
    'manifest_version',
    'min_vetto_sdk',
    'dependency_name',
    'dependency_version',
    'dependency_repository_url',
  ],
  ...['deprecated_since_vetto_sdk', 'unsupported_since_vetto_sdk', 'whitelisted_account_ids'],
  ...['thumbnail', 'help', 'testCommand', 'requestMocks', 'documentation'],
]);
/** The same, of a field alone: elsewhere keys are made from labels. */
const FIELD_FOR_EDITORS = new Set(['label', 'rules']);

/** Leaves out of the build what manifests hold for the configuration's editors. */
export const leanManifests = (): Plugin => ({
  name: 'lean-manifests',
  apply: 'build',
  enforce: 'post',
  transform(code, id) {
    if (!MANIFESTS.test(id)) return undefined;
    const left: { start: number; end: number }[] = [];
    new Visitor({
      ObjectExpression({ properties }) {
        const named = properties.flatMap((property) =>
          property.type === 'Property' && property.key.type === 'Identifier'
            ? [{ ...property, name: property.key.name }]
            : [],
        );
        const isField = named.some(({ name }) => name === 'key');
        left.push(
          ...named.filter(({ name }) => FOR_EDITORS.has(name) || (isField && FIELD_FOR_EDITORS.has(name))),
        );
      },
    }).visit(parseSync(id, code).program);
    return { code: without(code, left), map: null };
  },
});

/** The code without these properties, and the comma after each. */
function without(code: string, properties: readonly { start: number; end: number }[]): string {
  let rest = '';
  let position = 0;
  for (const { start, end } of properties.toSorted((a, b) => a.start - b.start)) {
    if (start < position) continue;
    rest += code.slice(position, start);
    position = end + (/^\s*,/.exec(code.slice(end))?.[0].length ?? 0);
  }
  return rest + code.slice(position);
}
