import { getPlatform } from '../utils/platform';

const APPLE = '6.0.0-Dev';
const ANDROID = '9.0.0-Dev';
const TELEVISION_WEB = '3.0.0-Dev';

/** The name of each platform in manifests, and the lowest version of its host that most plugins need. */
export const PUBLISHED = {
  ios: { platform: 'ios_for_lumeno', min_vetto_sdk: APPLE },
  tvos: { platform: 'tvos_for_lumeno', min_vetto_sdk: APPLE },
  android: { platform: 'android_for_lumeno', min_vetto_sdk: ANDROID },
  android_tv: { platform: 'android_tv_for_lumeno', min_vetto_sdk: ANDROID },
  amazon: { platform: 'amazon_fire_tv_for_lumeno', min_vetto_sdk: ANDROID },
  samsung_tv: { platform: 'samsung_tv', min_vetto_sdk: TELEVISION_WEB },
  lg_tv: { platform: 'lg_tv', min_vetto_sdk: TELEVISION_WEB },
  /** A browser is treated like a television. */
  web: { platform: 'samsung_tv', min_vetto_sdk: TELEVISION_WEB },
} as const;

type Platform = keyof typeof PUBLISHED;
export type ManifestPlatform = (typeof PUBLISHED)[Platform]['platform'];

/** The entry of the running platform, or undefined if the plugin is not published for it. */
export const publishedFor = <Name extends Platform>(
  ...platforms: readonly Name[]
): (typeof PUBLISHED)[Name] | undefined => {
  const running = platforms.find((platform) => platform === getPlatform());
  return running && PUBLISHED[running];
};

export const runningManifestPlatform = (): ManifestPlatform | undefined =>
  publishedFor(...(Object.keys(PUBLISHED) as Platform[]))?.platform;

/** The lowest host version, by the platform's name in manifests. */
export const MINIMUM_SDK: Readonly<Record<string, string>> = Object.fromEntries(
  Object.values(PUBLISHED).map(({ platform, min_vetto_sdk }) => [platform, min_vetto_sdk]),
);

const PHONES: readonly (string | undefined)[] = [PUBLISHED.ios.platform, PUBLISHED.android.platform];

/** Whether a manifest is for phones and tablets. */
export const isForMobile = (platform: string | undefined): boolean => PHONES.includes(platform);
export const targetsOf = (platform: string | undefined) => [isForMobile(platform) ? 'mobile' : 'tv'];
