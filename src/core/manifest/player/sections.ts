/*
 * Puts together the general, style and localization settings of the player for a given platform
 * name. The fields are ready-made constants, and `getPlayerSections` only chooses among them and
 * fixes their order. The audio player's settings are included whatever the platform is.
 */
import { field, picture, toggle } from '../fields';
import { fieldsGroup } from '../fieldsGroup';
import type { ManifestItem } from '../types';
import { androidGeneral, iosGeneral, mobileGeneral, mobileLocalizations, mobileStyles } from './mobileFields';
import { captionsStyles, disableCaptions, televisionStyles } from './televisionFields';

interface PlayerSections {
  readonly general: { readonly fields: readonly ManifestItem[] };
  readonly styles: { readonly fields: readonly ManifestItem[] };
  readonly localizations: { readonly fields: readonly ManifestItem[] };
}

/**
 * Compared as whole names; a name that isn't listed here or in `TELEVISION` counts as neither.
 */
const MOBILE = ['ios', 'ios_for_lumeno', 'android', 'android_for_lumeno'];
const TELEVISION = [
  'tvos_for_lumeno',
  'amazon_fire_tv_for_lumeno',
  'android_tv_for_lumeno',
  'lg_tv',
  'samsung_tv',
  'web',
];

const ASPECT_RATIOS = ['1:1', '4:3', '16:9', ''];
const STOCK_BACKGROUND = 'https://assets.example.com/player/audio_background.png';

const audioPlayerRtl = toggle('audio_player_rtl', 'Audio player layout right to left', true, {
  label_tooltip: "Disable if you don't want the content to have a right orientation",
});

/**
 * `field` takes the type first and returns a function for key, label and initial value, so the
 * three colours below share it.
 */
const plainColour = field('colorpicker');
/**
 * The background picture has no initial value; its stock picture is passed as the attribute
 * `default` instead.
 */
const audioPlayer = fieldsGroup(
  'Audio Player',
  'This section allows you to configure the audio player layout',
  [
    plainColour('audio_player_background_color', 'Audio Player Background Color', '#00000066'),
    plainColour('audio_player_title_color', 'Audio Player Title Color', '#efefefcc'),
    plainColour('audio_player_summary_color', 'Audio Player Summary Color', '#efefefcc'),
    picture('audio_player_background_image', 'Audio Player Background Image', undefined, {
      default: STOCK_BACKGROUND,
    }),
    field('dropdown')('audio_player_artwork_aspect_ratio', 'Audio Player Artwork Aspect Ratio', '16:9', {
      label_tooltip: 'Choose the default aspect ratio for the artwork',
      multiple: false,
      options: ASPECT_RATIOS,
    }),
  ],
);

/** The player's settings on a platform. Some exist only on phones, on televisions or on one system. */
export function getPlayerSections(platform = ''): PlayerSections {
  const isMobile = MOBILE.includes(platform);
  // Looks for parts of a name, so "android" is also found in the names of Android televisions.
  // That is why the settings for a single phone system check `isMobile` as well.
  const isNamed = (...words: readonly string[]) => words.some((word) => platform.includes(word));
  // Returns an empty list if the condition fails, so that spreading it adds nothing and leaves no
  // gap.
  const when = (holds: boolean, ...items: readonly ManifestItem[]) => (holds ? items : []);

  // `samsung_tv` gets the switch-off for captions, the captions styles, the television styles and
  // the audio player, in that order, whereas `web` gets only the last two. An empty platform name
  // matches nothing: what remains is the right-to-left switch, the audio player and an empty list
  // of localizations.
  return {
    general: {
      fields: [
        audioPlayerRtl,
        ...when(isMobile, ...mobileGeneral),
        ...when(isMobile && isNamed('ios'), iosGeneral),
        ...when(isMobile && isNamed('android'), androidGeneral),
      ],
    },
    styles: {
      fields: [
        ...when(isMobile, ...mobileStyles),
        ...when(isNamed('samsung'), disableCaptions),
        ...when(isNamed('lg', 'samsung', 'android_tv', 'amazon'), ...captionsStyles),
        ...when(TELEVISION.includes(platform), ...televisionStyles),
        audioPlayer,
      ],
    },
    localizations: { fields: when(isMobile, ...mobileLocalizations) },
  };
}
