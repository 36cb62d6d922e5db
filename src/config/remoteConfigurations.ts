import type { RemoteConfigurations } from '../core/types/configuration';
import { firstConfiguration } from './firstConfiguration';
import { clipAddress, pictureAddress } from './settings';
import { styles } from './styles';

const PLACEHOLDER = `/assets/fallback/asset_placeholder-${'0'.repeat(64)}.png`;

const LOADERS = Array.from({ length: 12 }, (_, index) => `loader_${index + 1}`);
const SOUNDS = Array.from({ length: 5 }, (_, index) => `push_sound_${index + 1}`);
const SCREENS = ['hdpi', 'xhdpi', 'xxhdpi', 'xxxhdpi'];
const ALL_SIZES = [...SCREENS, 'sw600dp', 'sw620dp-xhdpi'];

/** The file of each asset, and the variants that use the file. Other variants use the placeholder. */
const ASSETS: readonly (readonly [keys: readonly string[], file: string, variants: readonly string[]])[] = [
  [['ic_launcher', ...LOADERS], pictureAddress('logo.png'), ALL_SIZES],
  [['ic_launcher_foreground', 'ic_launcher_background', 'splash_logo'], PLACEHOLDER, []],
  [['notification_icon'], pictureAddress('icons/star.png'), SCREENS],
  [SOUNDS, clipAddress('song.m4a'), ['universal']],
  [['intro'], clipAddress('stroll.mp4'), ['universal', 'sw600dp']],
  [['splash_background'], pictureAddress('logo.png'), [...SCREENS, 'sw600dp']],
];

const variant = (name: string) =>
  Object.fromEntries(
    ASSETS.flatMap(([keys, file, variants]) =>
      keys.map((key) => [key, variants.includes(name) ? file : PLACEHOLDER]),
    ),
  );

/**
 * Settings outside the layout. Most are for the host. The app reads only the languages, and a picture for its
 * error screen.
 */
export const remoteConfigurations: RemoteConfigurations = {
  general_settings: {
    imageTag: 'image_base',
    theme: 'light',
    settingsMenuEnabled: false,
    play_next_enabled: null,
  },
  assets: Object.fromEntries(['universal', ...ALL_SIZES].map((name) => [name, variant(name)])),
  styles,
  ...firstConfiguration.remoteConfigurations,
};
