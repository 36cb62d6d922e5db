/*
 * Checks the ready-made configurations: which general field comes last, how many style groups and
 * localization fields a platform gets, how conditions are rewritten for the player's own list, and
 * what an unknown key gives.
 */
import { expect, test, vi } from 'vitest';
import { getDefaultConfiguration, player } from './defaultConfigurations';
import type { ManifestField, ManifestItem } from './types';

const keysOf = (items: readonly ManifestItem[]) => items.map(({ key }) => key);
const groupsOf = (items: readonly ManifestItem[]) => items.filter((item) => 'group' in item).length;

// The fourth value, the number of localization fields, is checked but doesn't appear in the test's
// title.
test.each([
  ['ios_for_lumeno', 'pictureInPictureEnabled', 8, 2],
  ['android', 'user_agent', 8, 2],
  ['samsung_tv', 'audio_player_rtl', 17, 0],
  ['amazon_fire_tv_for_lumeno', 'audio_player_rtl', 17, 0],
  ['web', 'audio_player_rtl', 10, 0],
  ['android_tv', 'audio_player_rtl', 8, 0],
])('on %s, the last general field is %s, and the styles have %i groups', (platform, last, groups, texts) => {
  const { general, styles, localizations } = player({ platform });
  expect(keysOf(general.fields).at(-1)).toBe(last);
  expect(groupsOf(styles.fields)).toBe(groups);
  expect(localizations.fields).toHaveLength(texts);
});

test("in the player's own configuration, conditions point to fields of that configuration and styles come first", () => {
  const fields = player({ platform: 'ios_for_lumeno' }).custom_configuration_fields;
  // The field may lie inside a group, so the groups are opened first; an item without `fields`
  // adds nothing.
  const height = fields
    .flatMap((item) => (item.fields as readonly ManifestField[] | undefined) ?? [])
    .find(({ key }) => key === 'minimised_height');
  expect(height?.conditional_fields).toEqual([
    { key: 'custom_configuration_fields/use_video_modal', condition_value: true },
  ]);
  expect(keysOf(fields).at(-1)).toBe('pictureInPictureEnabled');
});

test('an unknown key returns null and logs a warning with the known keys', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Object literals inherit `toString`, so this fails if the lookup stops checking for own keys.
  expect(getDefaultConfiguration('toString')).toBeNull();
  // The template literal joins the array of keys with commas and no spaces.
  expect(warn.mock.calls[0]?.[0]).toMatch(/"toString".*\nAvailable keys: general-content,player$/);
});
