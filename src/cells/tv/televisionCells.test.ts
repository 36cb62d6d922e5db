import { expect, test } from 'vitest';
import type { Section } from '../../core/types/configuration';
import type { ManifestFieldGroup } from '../../core/types/manifest';
import { cellSettings } from '../power/frame/powerCell';
import { manifest as manifest1 } from './cell1/manifest';
import { manifest as manifest2 } from './cell2/manifest';
import { manifest as manifest3 } from './cell3/manifest';
import { pictureBesideTexts, pictureInCell } from './frame/pictureSize';
import { getKeyPerPlatform } from './frame/platformValue';

const cells = { 1: manifest1, 2: manifest2, 3: manifest3 };
const publish = (cell: keyof typeof cells, platform = 'samsung_tv') =>
  cells[cell]({ platform, version: '6.0.1-rc.4' });

test.each([
  [1, 63, 305],
  [2, 74, 348],
  [3, 53, 519],
] as const)('cell %i publishes every key once', (cell, assets, styles) => {
  const manifest = publish(cell);
  const keys = [manifest.assets, manifest.styles].map((section) =>
    ((section?.fields ?? []) as readonly ManifestFieldGroup[]).flatMap(({ fields }) =>
      fields.map(({ key }) => key),
    ),
  );
  expect(keys.map((list) => new Set(list).size)).toEqual([assets, styles]);
  expect(keys.flat()).toHaveLength(assets + styles);
});

test.each([
  ['samsung_tv', '3.0.0-Dev'],
  ['tvos_for_lumeno', '6.0.0-Dev'],
  ['toaster', undefined],
])('on %s it needs the host %s', (platform, version) => {
  expect(publish(1, platform).min_vetto_sdk).toBe(version);
});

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
])('cell %i with styles %j and assets %j has %s %j', (cell, styles, assets, key, value) => {
  expect(cellSettings(publish(cell), { configuration: { styles, assets } })[key]).toBe(value);
});

test.each([
  ['runtime_label_font_size', 'tvos', 'runtime_label_tvos_font_size'],
  ['runtime_label_letter_spacing', 'android', 'runtime_label_android_letter_spacing'],
  ['runtime_label_lg_line_height', 'lg', 'runtime_label_lg_line_height'],
  ['runtime_label_font_color', 'samsung', 'runtime_label_font_color'],
])('%s on %s is %s', (key, platform, expected) => {
  expect(getKeyPerPlatform(key, platform)).toBe(expected);
});

test('a picture above its texts fits the cell; one beside them takes what it needs', () => {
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
  expect(pictureBesideTexts({ image_width: 300, image_border_size: 2, ...margins })).toMatchObject({
    height: 168.75,
    outerWidth: 324,
    outerHeight: 192.75,
  });
});
