import { type Plugin, parseSync, Visitor } from 'vite';

const MANIFESTS = /\/src\/.*(manifest|[fF]ields|[rR]ows)\.ts$/;
/** What a manifest tells those who edit or publish it; the running app has no use for it. */
const FOR_EDITORS = new Set([
  ...['label_tooltip', 'tooltip', 'placeholder', 'folded', 'conditional_fields'],
  ...['description', 'targets', 'characteristics', 'screenshots', 'ui_frameworks', 'ui_builder_support'],
  ...[
    'manifest_version',
    'min_vetto_sdk',
    'dependency_name',
    'dependency_version',
    'dependency_repository_url',
  ],
  ...['deprecated_since_vetto_sdk', 'unsupported_since_vetto_sdk', 'whitelisted_account_ids'],
]);
/** The same, of a field alone: elsewhere keys are made from labels. */
const FIELD_FOR_EDITORS = new Set(['label', 'options', 'rules']);

/** Leaves out of the build what manifests hold for the configuration's editors. */
export const leanManifests = (): Plugin => ({
  name: 'lean-manifests',
  apply: 'build',
  enforce: 'post',
  transform(code, id) {
    if (!MANIFESTS.test(id)) return undefined;
    let lean = '';
    let end = 0;
    new Visitor({
      ObjectExpression({ properties }) {
        const named = properties.flatMap((property) =>
          property.type === 'Property' && property.key.type === 'Identifier'
            ? [{ ...property, name: property.key.name }]
            : [],
        );
        const isField = named.some(({ name }) => name === 'key');
        for (const { name, start, end: last } of named) {
          if (start < end || !(FOR_EDITORS.has(name) || (isField && FIELD_FOR_EDITORS.has(name)))) continue;
          lean += code.slice(end, start);
          end = last + (/^\s*,/.exec(code.slice(last))?.[0].length ?? 0);
        }
      },
    }).visit(parseSync(id, code).program);
    return { code: lean + code.slice(end), map: null };
  },
});
