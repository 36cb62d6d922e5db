import type { ManifestItem } from '../../../core/types/manifest';
import { androidGeneral, iosGeneral, mobileGeneral, mobileLocalizations, mobileStyles } from './mobileFields';
import { group, toField } from './rows';
import { captionsStyles, disableCaptions, televisionStyles } from './televisionFields';

/** The names under which manifests know the platforms. */
export type ManifestPlatform =
  | 'ios_for_lumeno'
  | 'android_for_lumeno'
  | 'tvos_for_lumeno'
  | 'android_tv_for_lumeno'
  | 'amazon_fire_tv_for_lumeno'
  | 'samsung_tv'
  | 'lg_tv';

export interface PlayerSections {
  readonly general: { readonly fields: readonly ManifestItem[] };
  readonly styles: { readonly fields: readonly ManifestItem[] };
  readonly localizations: { readonly fields: readonly ManifestItem[] };
}

const ASPECT_RATIOS = ['1:1', '4:3', '16:9', ''];
const STOCK_BACKGROUND = 'https://assets.example.com/player/audio_background.png';

const audioPlayerRtl = toField(['audio_player_rtl', 'switch', true]);

const audioPlayer = group('Audio player', [
  ['audio_player_background_color', 'colorpicker', '#00000066'],
  ['audio_player_title_color', 'colorpicker', '#efefefcc'],
  ['audio_player_summary_color', 'colorpicker', '#efefefcc'],
  ['audio_player_background_image', 'uploader', undefined, { default: STOCK_BACKGROUND }],
  ['audio_player_artwork_aspect_ratio', 'dropdown', '16:9', { multiple: false, options: ASPECT_RATIOS }],
]);

const mobileSections = (ownGeneral: ManifestItem): PlayerSections => ({
  general: { fields: [audioPlayerRtl, ...mobileGeneral, ownGeneral] },
  styles: { fields: [...mobileStyles, audioPlayer] },
  localizations: { fields: mobileLocalizations },
});

const televisionSections = (...ownStyles: readonly ManifestItem[]): PlayerSections => ({
  general: { fields: [audioPlayerRtl] },
  styles: { fields: [...ownStyles, ...televisionStyles, audioPlayer] },
  localizations: { fields: [] },
});

/** The player's settings on every platform. */
const PLAYER_SECTIONS: Readonly<Record<ManifestPlatform, PlayerSections>> = {
  ios_for_lumeno: mobileSections(iosGeneral),
  android_for_lumeno: mobileSections(androidGeneral),
  tvos_for_lumeno: televisionSections(),
  android_tv_for_lumeno: televisionSections(...captionsStyles),
  amazon_fire_tv_for_lumeno: televisionSections(...captionsStyles),
  lg_tv: televisionSections(...captionsStyles),
  samsung_tv: televisionSections(disableCaptions, ...captionsStyles),
};

/** A platform that no manifest knows gets what all have in common. */
export const getPlayerSections = (platform: string | undefined): PlayerSections =>
  PLAYER_SECTIONS[platform as ManifestPlatform] ?? {
    general: { fields: [audioPlayerRtl] },
    styles: { fields: [audioPlayer] },
    localizations: { fields: [] },
  };
