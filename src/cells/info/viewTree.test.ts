/*
 * Checks the header's element tree and the manifest behind it without rendering anything. Settings
 * go through readCellStyle as in the real cell, so the manifest's defaults and the conversion of
 * text to numbers are tested along with the layout.
 */
import { expect, test } from 'vitest';
import type { PipesEntry } from '../../core/types/feed';
import type { CellElement } from '../engine/types';
import { readCellStyle } from './cellValues';
import { infoCellManifest } from './manifest';
import { viewTree } from './viewTree';

const theme = { component_padding_left: 24, component_padding_right: 24 };
const treeOf = (styles: object = {}, assets: object = {}) =>
  viewTree(readCellStyle({ configuration: { styles: { ...styles }, assets: { ...assets } } }), theme);
/**
 * Runs the first data function of an element on an entry, which is how a label gets its text.
 * Gives undefined if there is no such function.
 */
const textOf = ({ data }: CellElement, entry: PipesEntry) => {
  const func = data?.[0]?.func;
  return typeof func === 'function' ? func(entry) : undefined;
};

test("a header without a cell style uses the manifest's default values", () => {
  const tree = treeOf();
  expect(tree.style).toMatchObject({ paddingTop: 16, paddingBottom: 16, paddingLeft: 24, paddingRight: 24 });

  const [content, button] = tree.elements ?? [];
  const [title, ...others] = content?.elements ?? [];
  expect(others).toEqual([]);
  expect(title?.style).toMatchObject({ fontFamily: 'SFProDisplay-Heavy', fontSize: 22, letterSpacing: -0.4 });
  expect(textOf(title!, { title: 'Songs' })).toBe('Songs');
  expect(textOf(button!.elements![0]!, {})).toBe('More');
});

// The text "0" becomes the number 0, which isn't empty. The empty text is left as it is, so the
// theme's 24 replaces it.
test('a padding of "0" is used as it is, and an empty padding takes the value of the theme', () => {
  expect(treeOf({ group_info_padding_left: '0', group_info_padding_right: '' }).style).toMatchObject({
    paddingLeft: 0,
    paddingRight: 24,
  });
});

test.each([
  ['16x9', 16 / 9],
  ['3x4', 0.75],
])('a badge with the ratio %s has the aspect ratio %s', (asset_aspect_ratio, aspectRatio) => {
  const [content] = treeOf({}, { badge_asset_switch: true, asset_aspect_ratio }).elements ?? [];
  expect(content?.elements?.[0]).toMatchObject({ type: 'Image', style: { aspectRatio } });
});

// On iOS the groups have 11 badge, 11 cell, 19 title, 14 button, 17 button text and 4 icon
// settings, 76 in all. tvOS has 11 + 11 + 27 = 49.
test.each([
  ['ios_for_lumeno', 76],
  ['tvos_for_lumeno', 49],
])('the manifest for %s has %i settings with different keys', (platform, count) => {
  const { assets, styles } = infoCellManifest({ platform, version: '1' });
  const keys = [...assets.fields, ...styles.fields].flatMap(({ fields }) => fields.map(({ key }) => key));
  // Two settings with the same key would count once in the set and make the number too small.
  expect(new Set(keys).size).toBe(count);
});
