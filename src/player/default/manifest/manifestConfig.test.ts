import { expect, it } from 'vitest';
import type { ManifestField, ManifestItem } from '../../../core/manifest/types';
import { manifestConfig } from './manifestConfig';

const manifestOf = (platform: string) => manifestConfig({ platform, version: '6.0.0' });
const fieldsOf = (items: readonly ManifestItem[]) =>
  items.flatMap((item) =>
    'group' in item ? (item.fields as readonly ManifestField[]) : [item as ManifestField],
  );
const keysOf = (items: readonly ManifestItem[]) => fieldsOf(items).map(({ key }) => key);

it.each([
  ['ios_for_lumeno', 'pictureInPictureEnabled'],
  ['android_for_lumeno', 'user_agent'],
])('the general settings of %s include "%s"', (platform, own) => {
  expect(keysOf(manifestOf(platform).general.fields)).toEqual([
    'audio_player_rtl',
    'seek_duration',
    'nowPlayingEnabled',
    'player_action_buttons',
    own,
  ]);
});

it.each([
  ['tvos_for_lumeno', false, false],
  ['android_tv_for_lumeno', false, true],
  ['lg_tv', false, true],
  ['samsung_tv', true, true],
])('%s has the captions switch: %j, the caption menu styles: %j', (platform, hasSwitch, hasCaptions) => {
  const { styles, localizations } = manifestOf(platform);
  const keys = keysOf(styles.fields);
  expect([keys.includes('disable_captions'), keys.includes('menu_item_border_radius')]).toEqual([
    hasSwitch,
    hasCaptions,
  ]);
  expect(keys).toContain('audio_player_title_color');
  expect(localizations.fields).toEqual([]);
});

it('conditions in the custom configuration fields refer to fields of the same section', () => {
  const { styles, custom_configuration_fields } = manifestOf('ios_for_lumeno');
  const conditionOf = (items: readonly ManifestItem[]) =>
    fieldsOf(items).find(({ key }) => key === 'minimised_height')?.conditional_fields?.[0]?.key;
  expect(conditionOf(styles.fields)).toBe('styles/use_video_modal');
  expect(conditionOf(custom_configuration_fields)).toBe('custom_configuration_fields/use_video_modal');
});
