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

/** Here a setting may also be a row: key, type, label, initial value. */
const ROWS = /\/src\/cells\/(info|power)\//;
const ROW_TYPE = /^([A-Z_]+|select|text_input|uploader)$/;

interface Span {
  readonly start: number;
  readonly end: number;
}

/** Leaves out of the build what manifests hold for the configuration's editors. */
export const leanManifests = (): Plugin => ({
  name: 'lean-manifests',
  apply: 'build',
  enforce: 'post',
  transform(code, id) {
    if (!MANIFESTS.test(id)) return undefined;
    const left: Span[] = [];
    new Visitor({
      ObjectExpression({ properties }) {
        const named = properties.flatMap((property) =>
          property.type === 'Property' && property.key.type === 'Identifier'
            ? [{ ...property, name: property.key.name }]
            : [],
        );
        const isField = named.some(({ name }) => name === 'key');
        const unread = named.filter(
          ({ name }) => FOR_EDITORS.has(name) || (isField && FIELD_FOR_EDITORS.has(name)),
        );
        left.push(...unread.map((property) => withComma(code, property)));
      },
      ArrayExpression({ elements: [, type, label] }) {
        if (!type || !label || !ROWS.test(id)) return;
        if (!ROW_TYPE.test(code.slice(type.start, type.end).replaceAll('"', ''))) return;
        // the place stays, for what follows
        if (label.type === 'Literal' || label.type === 'TemplateLiteral') left.push(label);
      },
      // when a setting is to be seen in the editor
      CallExpression({ callee, arguments: [, fields], start, end }) {
        if (!fields || callee.type !== 'Identifier' || callee.name !== 'shownWith') return;
        left.push({ start, end: fields.start }, { start: fields.end, end });
      },
    }).visit(parseSync(id, code).program);
    return { code: without(code, left), map: null };
  },
});

const withComma = (code: string, { start, end }: Span): Span => ({
  start,
  end: end + (/^\s*,/.exec(code.slice(end))?.[0].length ?? 0),
});

function without(code: string, spans: readonly Span[]): string {
  let rest = '';
  let position = 0;
  for (const { start, end } of spans.toSorted((a, b) => a.start - b.start)) {
    if (start < position) continue;
    rest += code.slice(position, start);
    position = end;
  }
  return rest + code.slice(position);
}
