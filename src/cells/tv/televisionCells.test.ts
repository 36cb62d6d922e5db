/*
 * Checks the three television cells through their published manifests and view trees, without
 * rendering them. Settings pass through `cellSettings` first, so former keys and initial values
 * take effect as they do in a cell. The trees are then flattened into lists of elements, in which
 * the tests look up styles and the order of the texts. The picture sizes and the text width are
 * calculated directly from plain settings.
 */
import { expect, test } from 'vitest';
import type { ManifestFieldGroup } from '../../core/manifest/types';
import type { Section } from '../../core/types/configuration';
import type { CellElement, CellState } from '../engine/types';
import { cellSettings } from '../power/frame/powerCell';
import { manifest as manifest1 } from './cell1/manifest';
import { viewTree as viewTree1 } from './cell1/viewTree';
import { manifest as manifest2 } from './cell2/manifest';
import { textWidth, viewTree as viewTree2 } from './cell2/viewTree';
import { manifest as manifest3 } from './cell3/manifest';
import { viewTree as viewTree3 } from './cell3/viewTree';
import { pictureBesideTexts, pictureInCell } from './frame/pictureSize';

const cells = { 1: manifest1, 2: manifest2, 3: manifest3 };
const publish = (cell: keyof typeof cells, platform = 'samsung_tv') =>
  cells[cell]({ platform, version: '6.0.1-rc.4' });

// The columns are the cell, its number of asset keys and its number of style keys. Adding or
// removing a field changes these counts.
test.each([
  [1, 63, 305],
  [2, 74, 348],
  [3, 53, 519],
] as const)('the manifest of television cell %i publishes every key once', (cell, assets, styles) => {
  const manifest = publish(cell);
  const keys = [manifest.assets, manifest.styles].map((section) =>
    ((section?.fields ?? []) as readonly ManifestFieldGroup[]).flatMap(({ fields }) =>
      fields.map(({ key }) => key),
    ),
  );
  // The sets count different keys, while the next line counts all fields. A key repeated within a
  // section leaves its set unchanged but makes the total too high; for cell 1 the total must be 63
  // + 305 = 368.
  expect(keys.map((list) => new Set(list).size)).toEqual([assets, styles]);
  expect(keys.flat()).toHaveLength(assets + styles);
});

// An unknown platform has no entry in `MINIMUM_SDK`, so its version is undefined.
test.each([
  ['samsung_tv', '3.0.0-Dev'],
  ['tvos_for_lumeno', '6.0.0-Dev'],
  ['toaster', undefined],
])('on %s the cell requires the host version %s', (platform, version) => {
  expect(publish(1, platform).min_vetto_sdk).toBe(version);
});

// The rows cover former keys, a present key that wins over its former key, and an empty size that
// reads as 4. Former keys differ between the cells: `text_label_2_enable` works in cell 1, but
// cell 2 ignores `text_label_1_enable` and its switch stays true.
test.each<[keyof typeof cells, Section, Section, string, unknown]>([
  [1, { text_label_2_enable: false }, {}, 'text_label_2_switch', false],
  [1, { text_label_2_enable: false, text_label_2_switch: true }, {}, 'text_label_2_switch', true],
  [1, {}, { video_badge: 'film.png' }, 'content_badge_video_badge', 'film.png'],
  [1, {}, { image_border_size: '' }, 'image_border_size', 4],
  [1, { action_switch: true }, {}, 'action_switch', undefined],
  [2, { text_label_4_toggle: true }, {}, 'text_label_4_switch', true],
  [2, { text_label_1_focused_font_color: 'red' }, {}, 'text_label_1_font_color_focused', 'red'],
  [2, { text_label_1_enable: false }, {}, 'text_label_1_switch', true],
  [3, { center_text_label_2_toggle: true }, {}, 'center_text_label_2_switch', true],
])('cell %i with the styles %j and the assets %j reads %s as %j', (cell, styles, assets, key, value) => {
  expect(cellSettings(publish(cell), { configuration: { styles, assets } })[key]).toBe(value);
});

test('a picture above the texts fills the cell, and a picture beside the texts has its own width', () => {
  // The border takes 2 on each side: 400 - 4 = 396. The height is 396 * 9 / 16 = 222.75, and the
  // border adds 4 again.
  expect(pictureInCell(400, { image_border_size: 2 })).toMatchObject({
    width: 396,
    height: 222.75,
    outerHeight: 226.75,
  });
  const margins = {
    image_margin_top: 10,
    image_margin_right: 10,
    image_margin_bottom: 10,
    image_margin_left: 10,
  };
  // Here the frame is added to the picture: 300 + 4 + 20 = 324 across, and 168.75 + 4 + 20 =
  // 192.75 down.
  expect(pictureBesideTexts({ image_width: 300, image_border_size: 2, ...margins })).toMatchObject({
    height: 168.75,
    outerWidth: 324,
    outerHeight: 192.75,
  });
});

const viewTrees = { 1: viewTree1, 2: viewTree2, 3: viewTree3 };

/** All elements of a cell's tree, each parent before its children. */
function elementsOf(cell: keyof typeof cells, styles: Section, state: CellState = 'default') {
  const settings = cellSettings(publish(cell), { configuration: { styles } });
  // Missing elements are dropped. Because parents come first, `find` meets an outer frame before
  // anything inside it.
  const open = (element: CellElement | null): CellElement[] =>
    element ? [element, ...(element.elements ?? []).flatMap(open)] : [];
  return viewTrees[cell]({ settings, state, isRTL: false, cellWidth: 400 }).flatMap(open);
}

// Cell 1 has no frame colour of its own for `selected` and falls back to the default one. The
// bright title belongs to `focused` alone; `focused_selected` keeps the plain colour.
test.each<[keyof typeof cells, CellState, string, string]>([
  [1, 'focused', 'focused', 'bright'],
  [1, 'selected', 'default', 'plain'],
  [2, 'default', 'default', 'plain'],
  [2, 'focused', 'focused', 'bright'],
  [2, 'selected', 'selected', 'plain'],
  [2, 'focused_selected', 'focused_selected', 'plain'],
  [3, 'focused', 'focused', 'bright'],
])('cell %i in the state %s has the frame colour %s and the title colour %s', (cell, state, frame, title) => {
  // Cell 3 names its labels by their place, and its title is in the bottom group.
  const label = cell === 3 ? 'bottom_text_label_1' : 'text_label_1';
  const elements = elementsOf(
    cell,
    {
      cell_border_color: 'default',
      cell_focused_border_color: 'focused',
      cell_selected_border_color: 'selected',
      cell_focused_selected_border_color: 'focused_selected',
      [`${label}_font_color`]: 'plain',
      [`${label}_font_color_focused`]: 'bright',
    },
    state,
  );
  expect(elements.find(({ style }) => style?.borderColor)?.style?.borderColor).toBe(frame);
  expect(elements.find(({ type }) => type === 'Text')?.style?.color).toBe(title);
});

/**
 * Both switches are needed: the last two rows of the next table turn off one at a time, and the
 * buttons disappear.
 */
const buttonsOn = { tv_buttons_container_buttons_enabled: true, tv_buttons_button_2_button_enabled: true };

// Without a position the buttons come first. A position names the label they follow, and this also
// works for `text_label_3`, which shows no text here: the buttons then come last.
test.each<[keyof typeof cells, Section, string]>([
  [1, {}, 'buttons title summary'],
  [1, { tv_buttons_container_position: 'text_label_1' }, 'title buttons summary'],
  [1, { tv_buttons_container_position: 'text_label_3' }, 'title summary buttons'],
  [2, { tv_buttons_container_position: 'text_label_2' }, 'title summary buttons'],
  [3, {}, 'buttons title summary'],
  [3, { top_text_label_1_switch: true }, 'buttons title title summary'],
  [
    3,
    { top_text_label_1_switch: true, tv_buttons_container_position: 'bottom_text_label_1' },
    'title title buttons summary',
  ],
  [3, { bottom_text_label_1_switch: false, bottom_text_label_2_switch: false }, 'buttons'],
  [1, { tv_buttons_button_2_button_enabled: false }, 'title summary'],
  [1, { tv_buttons_container_buttons_enabled: false }, 'title summary'],
])('cell %i with the settings %j shows from top to bottom: %s', (cell, styles, expected) => {
  // The container stands for the whole row of buttons. A text is identified by the argument of its
  // first data entry, and an empty one becomes an empty array, which `flatMap` leaves out.
  const shown = elementsOf(cell, { ...buttonsOn, ...styles }).flatMap(({ type, data }) => {
    if (type === 'FocusableContainerView') return 'buttons';
    return type === 'Text' ? String(data?.[0]?.args ?? '') || [] : [];
  });
  expect(shown.join(' ')).toBe(expected);
});

test('the second button looks like the first button, unless independent styles are on', () => {
  const styles = { ...buttonsOn, tv_buttons_button_2_background_corner_radius: 7 };
  const second = (more: Section = {}) =>
    elementsOf(1, { ...styles, ...more }).find(({ type }) => type === 'FocusableView');

  // The configured 7 has no effect yet, because the radius of 40 comes from the first button. The
  // next line checks the second button's action separately from its look.
  expect(second()?.style?.borderRadius).toBe(40);
  expect(second()?.additionalProps?.pluginIdentifier).toBe('local_storage_favourites_action');
  expect(second({ tv_buttons_container_independent_styles: true })?.style?.borderRadius).toBe(7);
});

test('texts beside a picture get the width that the frame, the picture and the badge leave', () => {
  const row = { cell_padding_left: 10, cell_padding_right: 10, cell_border_size: 2 };
  const badge = { cell_badge_switch: true, cell_badge_margin_left: 30, cell_badge_margin_right: 10 };
  const settings = { ...row, ...badge, cell_badge_width: 40, image_width: 300, image_border_size: 2 };
  // The frame takes 10 + 10 + 2 * 2 = 24, the badge 40 + 30 + 10 = 80 and the picture 300 + 2 * 2
  // = 304, which leaves 1920 - 408 = 1512.
  expect(textWidth(1920, { ...settings, image_switch: true })).toBe(1512);
  // Without `image_switch` the picture takes no room, although its width is set: 1920 - 24 - 80 =
  // 1816.
  expect(textWidth(1920, settings)).toBe(1816);
  expect(textWidth(1920, row)).toBe(1896);
});
