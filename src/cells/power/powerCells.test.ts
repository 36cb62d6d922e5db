/*
 * Checks the three power cells through plain data, without rendering them. Most tests turn a few
 * stored styles into full settings by way of the cell's manifest. They then look at single values,
 * or build the view tree and flatten it to inspect its elements. The last tests call the helpers
 * for corners and positions directly.
 */
import { expect, test } from 'vitest';
import type { Manifest, ManifestFieldGroup } from '../../core/manifest/types';
import type { Section } from '../../core/types/configuration';
import type { CellElement, CellState, ElementStyle } from '../engine/types';
import { manifest as manifest1 } from './cell1/manifest';
import { pictureCorners, viewTree as viewTree1 } from './cell1/viewTree';
import { manifest as manifest2 } from './cell2/manifest';
import { mainImageBorderRadiusOverride, viewTree as viewTree2 } from './cell2/viewTree';
import { manifest as manifest3 } from './cell3/manifest';
import { cellCorners, viewTree as viewTree3 } from './cell3/viewTree';
import { getPositionStyles } from './frame/boxStyles';
import { getBadgeUrl } from './frame/imageElements';
import { cellSettings, type ViewTree } from './frame/powerCell';

/**
 * Keyed by number so that a table row can name its cell. Each pair has the order that `elementsOf`
 * takes apart.
 */
const cells = { 1: [manifest1, viewTree1], 2: [manifest2, viewTree2], 3: [manifest3, viewTree3] } as const;

/**
 * Goes through `cellSettings`, so keys that a test leaves out get the manifest's defaults.
 */
const settingsOf = (manifest: Manifest, styles: Section = {}, assets: Section = {}) =>
  cellSettings(manifest, { configuration: { styles, assets } });

/** All elements of a cell's tree, each parent before its children. */
function elementsOf([manifest, viewTree]: readonly [Manifest, ViewTree], styles: Section, state: CellState) {
  // An element that is switched off is null and gives an empty list, so it leaves no gap in the
  // result.
  const open = (element: CellElement | null): CellElement[] =>
    element ? [element, ...(element.elements ?? []).flatMap(open)] : [];
  return viewTree({ settings: settingsOf(manifest, styles), state, isRTL: false, cellWidth: 1920 }).flatMap(
    open,
  );
}

// The numbers count the distinct keys in `assets` and in `styles`. They must change whenever a
// field is added or removed.
test.each([
  [manifest1, 61, 104],
  [manifest2, 70, 181],
  [manifest3, 52, 256],
])('the manifest of a power cell publishes every key once (case %#)', (manifest, assets, styles) => {
  const keys = [manifest.assets, manifest.styles].map((section) =>
    ((section?.fields ?? []) as readonly ManifestFieldGroup[]).flatMap(({ fields }) =>
      fields.map(({ key }) => key),
    ),
  );
  expect(keys.map((list) => new Set(list).size)).toEqual([assets, styles]);
  // The sets above hide repeats. If cell 1 published one key twice in `assets`, its set would
  // still have 61 entries, but this list would have 166 instead of 165.
  expect(keys.flat()).toHaveLength(assets + styles);
});

// Stored values may have the wrong type. An empty number must give the default 8, not 0, and the
// text "false" must become a real false, because a non-empty string counts as true.
test.each([
  ['an empty number as the default value', { text_label_1_margin_top: '' }, 'text_label_1_margin_top', 8],
  ['a text as a number', { image_corner_radius: '12' }, 'image_corner_radius', 12],
  ['a text as a switch', { text_label_1_switch: 'false' }, 'text_label_1_switch', false],
  ['an invalid switch as the default value', { text_label_1_switch: 1 }, 'text_label_1_switch', true],
  ['a key of `assets` that is in `styles`', { action_width: 60 }, 'action_width', 60],
  ['nothing from an unknown key', { colour: 'red' }, 'colour', undefined],
])('a cell reads %s', (_, styles, key, value) => {
  expect(settingsOf(manifest1, styles)[key]).toBe(value);
});

test('a value in `assets` wins over a value in `styles`', () => {
  expect(settingsOf(manifest1, { image_key: 'a' }, { image_key: 'b' }).image_key).toBe('b');
});

// Label 1 has only the former size key: 17 reaches iOS, while Android stays at 15. Label 2 has
// both keys, and the current one wins with 20 over 17.
test('cell 2 reads the former keys of fonts on both systems, and those of sizes on iOS only', () => {
  const former = {
    text_label_1_family_ios_font_selector: 'Nunito-Bold',
    text_label_1_family_android_font_selector: 'Nunito-Bold',
    text_label_1_font_size: 17,
    text_label_2_font_size: 17,
    text_label_2_ios_font_size: 20,
  };
  expect(settingsOf(manifest2, former)).toMatchObject({
    text_label_1_ios_font_family: 'Nunito-Bold',
    text_label_1_android_font_family: 'Nunito-Bold',
    text_label_1_ios_font_size: 17,
    text_label_1_android_font_size: 15,
    text_label_2_ios_font_size: 20,
  });
});

const everything = { lock_badge_switch: true, action_switch: true, runtime_switch: true };

// In cell 1, the three extra switches add one image, one button and one text to the two images and
// three texts of the first row.
test.each([
  [1, {}, 'focused', { Image: 2, Text: 3 }],
  [1, everything, 'default', { Image: 3, Button: 1, Text: 4 }],
  [2, {}, 'default', { Image: 3, Text: 2 }],
  [2, { ...everything, image_switch: false }, 'default', { Image: 1, Text: 3 }],
  [2, { ...everything, image_switch: false, action_position: 'cell_right' }, 'default', { Button: 1 }],
  [3, everything, 'default', { Image: 3, Button: 1, Text: 6 }],
] as const)('cell %i with %j renders the elements that are switched on', (cell, styles, state, expected) => {
  const kinds = elementsOf(cells[cell], styles, state).map(({ type }) => type);
  const counts = Object.fromEntries(kinds.map((kind) => [kind, kinds.filter((k) => k === kind).length]));
  // Compares only the kinds named in the row, so a tree may contain others, such as containers.
  expect(counts).toMatchObject(expected);
});

test('cell 2 has a different background colour in each state', () => {
  const states = ['default', 'focused', 'selected', 'focused_selected'] as const;
  // Each colour is the name of its own state, so a mix-up shows at once. The default state's key
  // has no suffix; "focused" gives `cell_background_color_focused`.
  const styles = Object.fromEntries(
    states.map((state) => [`cell_background_color${state === 'default' ? '' : `_${state}`}`, state]),
  );
  // The first element is the first root, since parents come before their children.
  const backgrounds = states.map((state) => elementsOf(cells[2], styles, state)[0]?.style?.backgroundColor);
  expect(backgrounds).toEqual(states);
});

// "constructor" is a name that every plain object inherits, so a careless lookup would find a
// function instead of falling back to the static badge. "article" falls back because its own badge
// is empty.
test.each([
  ['episode', 'custom 2'],
  ['video', 'video'],
  ['article', 'static'],
  ['constructor', 'static'],
  [undefined, 'custom 3'],
])('an entry of type %s gets the badge "%s"', (type, badge) => {
  const settings = settingsOf(manifest1, {
    content_type_custom_badge_2: 'episode',
    custom_badge_1: 'custom 1',
    custom_badge_2: 'custom 2',
    custom_badge_3: 'custom 3', // custom types 1 and 3 are both empty: the last badge wins
    video_badge: 'video',
    static_badge: 'static',
  });
  expect(getBadgeUrl(settings)(type)).toBe(badge);
});

/**
 * The order is top left, top right, bottom left, bottom right, which is not the clockwise order of
 * CSS.
 */
const corners = (...radii: number[]): ElementStyle => ({
  borderTopLeftRadius: radii[0],
  borderTopRightRadius: radii[1],
  borderBottomLeftRadius: radii[2],
  borderBottomRightRadius: radii[3],
});

test('a picture is rounded where it touches a round corner of its cell', () => {
  const cell = { corner_radius: 12, padding_top: 8, padding_right: 0, padding_bottom: 0, padding_left: 0 };
  const image = { corner_radius: 4, margin_top: 0, margin_right: 0, margin_bottom: 0, margin_left: 0 };
  // The padding of 8 keeps the picture off the top edge, so the top corners get 4. At the bottom
  // it touches the cell and takes the cell's 12.
  expect(pictureCorners(cell, image)).toEqual(corners(4, 4, 12, 12));
  // A picture radius of 20 exceeds the cell's 12 and applies to all four corners.
  expect(pictureCorners(cell, { ...image, corner_radius: 20 })).toEqual({ borderRadius: 20 });

  expect(mainImageBorderRadiusOverride(12, 0, { top: 4 })).toEqual({
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 12,
  });

  expect(cellCorners(8, 6)).toEqual(corners(8, 8, 0, 0));
  expect(cellCorners(0)).toEqual({});
});

test('a centred element is moved by half its size, to the other side in right-to-left languages', () => {
  const size = { width: 44, height: 30 };
  const transform = (isRTL: boolean) => getPositionStyles('center', { ...size, isRTL })?.transform;
  // Half of 44 is 22 and half of 30 is 15. Only the horizontal shift changes its sign from right
  // to left.
  expect(transform(false)).toEqual([{ translateX: -22 }, { translateY: -15 }]);
  expect(transform(true)).toEqual([{ translateX: 22 }, { translateY: -15 }]);
  // This position lies outside the picture, so there is no style for it.
  expect(getPositionStyles('cell_right')).toBeUndefined();
});
