/*
 * Checks the overlay's logic without drawing anything: the manifest's defaults, the ring's
 * percentages, the choice of picture and the prefetch's early exit.
 */
import { expect, it, vi } from 'vitest';
import { parsePluginConfiguration } from '../../core/theme/configurationValues';
import type { PipesEntry } from '../../core/types/feed';
import { getManifest } from './manifest';
import { getImage } from './nextItem';
import { prefetchFeed } from './prefetchFeed';
import { getPercent } from './useOverlayDuration';
import { getConfigKeys } from './VettoText';

/**
 * An empty configuration leaves only the manifest's defaults in the result.
 */
const settingsOf = (platform: string) =>
  parsePluginConfiguration({ configuration: {} }, getManifest(platform));

it('phones and browsers have settings for every text, and televisions have a different set of fields', () => {
  const settings = settingsOf('web') as Record<string, unknown>;
  expect(getConfigKeys('play_next_title_text', settings)).toMatchObject({
    enable: true,
    font_color: 'rgba(255, 255, 255, 1)',
    font_size: 16,
    line_height: 20,
    letter_spacing_ios: -0.4,
    text_transform: 'default',
  });
  expect(settings).toMatchObject({ overlay_duration: 15, image_thumbnail_key: 'image_base' });
  // The font size stays a string and the number of lines a number, as their field types declare.
  expect(settingsOf('lg_tv')).toMatchObject({ play_next_text_1: '26', play_next_text_2_number_of_lines: 1 });
  expect(getManifest('lg_tv')).not.toHaveProperty('localizations');
});

// Each position in a list is the number of seconds passed. After 1 of 15 seconds, 1 / 15 rounds to
// 7. The last entry is 0, not 100, because the ring is empty again when no time is left, and a
// total of 0 must not lead to a division by zero.
it.each([
  [15, [0, 7, 13, 20, 27, 33, 40, 47, 53, 60, 67, 73, 80, 87, 93, 0]],
  [8, [0, 13, 25, 38, 50, 63, 75, 88, 0]],
  [0, [0]],
])('the ring shows which percentage of %i seconds has passed', (total, percents) => {
  expect(percents.map((_, second) => getPercent(total - second, total))).toEqual(percents);
});

it.each([
  ['wide', 'wide.jpg'],
  ['unknown', 'base.jpg'],
])('finds the picture "%s" or the default one, in a list of groups or in a single group', (key, src) => {
  // The default picture is second on purpose: for an unknown key, falling back to the first
  // picture would give wide.jpg and fail.
  const group = {
    type: 'image',
    media_item: [
      { key: 'wide', src: 'wide.jpg' },
      { key: 'image_base', src: 'base.jpg' },
    ],
  };
  expect(getImage(key)({ id: 1, media_group: [group] } as PipesEntry)).toBe(src);
  expect(getImage(key)({ id: 1, media_group: group } as unknown as PipesEntry)).toBe(src);
  // An entry without media gives undefined instead of throwing.
  expect(getImage(key)({ id: 1 })).toBeUndefined();
});

it('nothing is loaded in advance for an entry without a next feed', () => {
  const load = vi.fn();
  prefetchFeed({}, load, undefined);
  expect(load).not.toHaveBeenCalled();
});
