/*
 * Checks how a configured element tree is turned into elements that hold one entry's values. The
 * cases follow the order of that work: choosing the tree by type and state, reading pictures and
 * dates from the entry, resolving colours, and merging props. Entries are plain literals with just
 * the fields that a case needs.
 */
import { expect, test, vi } from 'vitest';
import { imageSrcFromMediaItem, stringifyDateFromPath } from './dataFunctions';
import { configInflater, defaultDataAdapter, resolveColor } from './inflation';
import { masterCellLogger } from './masterCellLogger';
import type { CellElement } from './types';

const named = (testID: string): CellElement[] => [{ type: 'View', additionalProps: { testID } }];

// The configuration below has no "selected" trees, so that state falls back to the type's default
// tree. The type "constructor" exists on every object's prototype, and must still count as
// unknown.
test.each([
  [{ type: { value: 'video' } }, 'focused', 'focused video'],
  [{ type: { value: 'video' } }, 'selected', 'video'],
  [{ type: { value: 'article' } }, 'focused_selected', 'anything'],
  [{ type: { value: 'constructor' } }, 'default', 'anything'],
  [{}, 'default', 'anything'],
] as const)('the entry %j in the state %s is rendered with the tree "%s"', (entry, state, tree) => {
  const inflate = defaultDataAdapter({
    content_types: {
      default: { states: { default: named('anything'), focused: named('focused anything') } },
      video: { states: { default: named('video'), focused: named('focused video') } },
    },
  });
  expect(inflate({ entry, state })[0]?.props.testID).toBe(tree);
});

// The audio group comes first and has the same key, so these cases fail if groups are not told
// apart by type. A media_item can be a list or a single object.
test.each([
  ['thumbnail-small', 'small.jpg'],
  ['unknown', 'base.jpg'],
  [undefined, 'base.jpg'],
])('the image key %s finds the picture %s', (key, src) => {
  const entry = {
    media_group: [
      { type: 'audio', media_item: [{ key: 'thumbnail-small', src: 'sound.mp3' }] },
      { type: 'thumbnail', media_item: { key: 'thumbnail-small', src: 'small.jpg' } },
      { type: 'image', media_item: [{ key: 'image_base', src: 'base.jpg' }] },
    ],
  };
  expect(imageSrcFromMediaItem(entry, key ? [key] : undefined)).toBe(src);
});

test('a missing picture is replaced by the first picture, and an invalid date gives an empty text', () => {
  const media_group = [{ type: 'image', media_item: [{ key: 'odd', src: 'first.jpg' }] }];
  expect(imageSrcFromMediaItem({ media_group }, ['image_base'])).toBe('first.jpg');
  expect(imageSrcFromMediaItem({}, ['image_base'])).toBeUndefined();
  expect(stringifyDateFromPath({ published: '2024-03-05T12:00:00' }, ['published'])).toBe('Tue Mar 05 2024');
  expect(stringifyDateFromPath({ published: 'soon' }, ['published'])).toBe('');
});

// The rgba value must pass through untouched. With an empty entry the path itself stays in the
// style, so the result equals the input, and the single warning is the only sign of the failed
// lookup.
test('a colour can be a path into the entry, and a path without a value is logged', () => {
  const warning = vi.spyOn(masterCellLogger, 'warning').mockImplementation(() => {});
  const style = { backgroundColor: 'rgba(0, 0, 0, 1)', color: 'extensions.brand_color' };

  expect(resolveColor({ extensions: { brand_color: '#f00' } }, style)).toEqual({ ...style, color: '#f00' });
  expect(warning).not.toHaveBeenCalled();
  expect(resolveColor({}, style)).toEqual(style);
  expect(warning).toHaveBeenCalledOnce();
});

test('a value from the entry replaces a fixed prop, and a mapping without a function is an error', () => {
  const element: CellElement = {
    type: 'Text',
    additionalProps: { label: 'fixed', numberOfLines: 1 },
    data: [{ func: 'path', args: ['title'], propName: 'label' }],
  };
  expect(configInflater({ title: 'Whale Song' })(element).props).toEqual({
    label: 'Whale Song',
    numberOfLines: 1,
  });

  // The cast is needed because the types already demand a func, but a configuration can break that
  // rule at runtime.
  const broken = { type: 'Text', data: [{ propName: 'label' }] } as unknown as CellElement;
  expect(() => configInflater({})(broken)).toThrow('Missing func in the data mapping');
});
