/*
 * Finds the app's colours and pictures in the configuration by names that are the same on every
 * platform. Two tables, filled once when the module loads, translate such a name into the current
 * platform's key, and a shared search reads that key from one section. An unknown name is logged
 * and gives undefined, while a known name without a configured value gives undefined silently.
 */
import type { RemoteConfigurations, StyleColour, StylesDocument } from '../types/configuration';
import { utilsLogger } from '../utils/logger';
import { platformSelect } from '../utils/platform';

const logger = utilsLogger.addSubsystem('stylesUtils');

/**
 * Nested as kind, section, key: `styles.universal.main_text`, for example.
 */
type Container = Readonly<
  Record<string, Readonly<Record<string, Readonly<Record<string, unknown>>>> | undefined>
>;

/** Name -> the key under which this platform's configuration keeps the style. */
const STYLES = {
  BACKGROUND_COLOR: platformSelect({
    android: 'tv_app_background_color',
    android_tv: 'tv_app_background_color',
    samsung_tv: 'background',
    lg_tv: 'background',
    default: 'background_color',
  }),
  ACTIVE: platformSelect({ android: 'tv_brand_color', android_tv: 'tv_brand_color', default: 'active' }),
  MAIN_TEXT: platformSelect({
    android: 'header_primary_text',
    android_tv: 'header_primary_text',
    default: 'main_text',
  }),
  FOCUSED_TEXT_COLOR: platformSelect({
    android: 'tv_brand_color',
    android_tv: 'tv_brand_color',
    default: 'focused_text_color',
  }),
  HEADER_TEXT_COLOR: platformSelect({
    android: 'TvHeaderTitle',
    android_tv: 'TvHeaderTitle',
    default: 'header_text_color',
  }),
};

/** Name -> the key under which this platform's configuration keeps the picture. */
const ASSETS = {
  APP_BACKGROUND_IMAGE: platformSelect({
    android: '',
    android_tv: 'tv_app_background',
    samsung_tv: 'app_background_image_1080p',
    lg_tv: 'bgImage',
    default: 'app_background_image',
  }),
  PLACEHOLDER: 'placeholder',
  PLACEHOLDER_3_2: platformSelect({
    android: 'placeholder_3_2',
    android_tv: 'placeholder_3_2',
    default: 'placeholder_3.2',
  }),
  SPLASH_SCREEN: platformSelect({
    ios: 'launch',
    tvos: 'launch',
    android: '',
    lg_tv: 'splashBackground',
    default: 'splash',
  }),
};

/**
 * The document is wrapped because the search expects the kind as the outermost key, which remote
 * configurations already have. The cast checks nothing, so the value comes back as configured.
 */
export const getAppStyle = (name: string, styles: StylesDocument): StyleColour | undefined =>
  findForPlatform('styles', STYLES, name, { styles }) as StyleColour | undefined;

export const getAppAsset = (name: string, remoteConfigurations: RemoteConfigurations): string | undefined =>
  findForPlatform('assets', ASSETS, name, remoteConfigurations as Container) as string | undefined;

/** Reads only the "tv" section if there is one, even if the wanted key is missing there. */
function findForPlatform(
  kind: 'styles' | 'assets',
  table: Readonly<Record<string, string>>,
  name: string,
  container: Container,
): unknown {
  // Looks at own keys only, so a name such as "toString" isn't found through the prototype.
  if (!Object.hasOwn(table, name)) {
    logger.warning(`Requesting unknown asset ${name} - check the available assets:`);
    return undefined;
  }
  // `??` moves on to "universal" only if "tv" is null or undefined, so an empty "tv" object is
  // still the one that is read.
  const section = container[kind]?.tv ?? container[kind]?.universal;
  return section?.[table[name] as string];
}
