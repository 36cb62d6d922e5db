import { type PlatformName, PLATFORMS as SYSTEMS } from '../../src/host/device/platform.types';

/** The platforms that the frame can pose as. */
export const PLATFORMS = {
  ios: 'iOS',
  android: 'Android',
  tvos: 'tvOS',
  android_tv: 'Android TV',
  samsung_tv: 'Samsung TV',
  lg_tv: 'LG TV',
  web: 'Web',
} as const satisfies Record<PlatformName, string>;

export const LANGUAGES = {
  'en-US': 'English',
  'zh-CN': '中文',
  'pt-BR': 'Português',
  'es-ES': 'Español',
  'ar-EG': 'العربية',
} as const;

export const DIRECTIONS = {
  language: 'As the language',
  false: 'Left to right',
  true: 'Right to left',
} as const;

export const NETWORKS = { wifi: 'Wi-Fi', cellular: 'Mobile', none: 'Off' } as const;
export type PosedNetwork = keyof typeof NETWORKS;

export const DEVICES = {
  phone: { name: 'Phone', width: 390, height: 844 },
  tablet: { name: 'Tablet', width: 820, height: 1180 },
  television: { name: 'Television', width: 1920, height: 1080 },
} as const;
export type DeviceKind = keyof typeof DEVICES;

export interface Pose {
  readonly platform: keyof typeof PLATFORMS;
  readonly device: DeviceKind;
  readonly language: keyof typeof LANGUAGES;
  readonly rtl: keyof typeof DIRECTIONS;
  /** The deep link that launches the app. Empty if the app starts without a link. */
  readonly link: string;
}

const DEFAULT: Pose = { platform: 'ios', device: 'phone', language: 'en-US', rtl: 'language', link: '' };

export const devicesOf = (platform: Pose['platform']): readonly DeviceKind[] =>
  SYSTEMS[platform].isTV ? ['television'] : ['phone', 'tablet'];

export function readPose(hash: string): Pose {
  return fitting({ ...DEFAULT, ...Object.fromEntries(new URLSearchParams(hash.slice(1))) });
}

/** Changes the device if the platform does not run on it. */
export function fitting(pose: Pose): Pose {
  const [first = 'phone', ...others] = devicesOf(pose.platform);
  return { ...pose, device: others.includes(pose.device) ? pose.device : first };
}

/** The page's address keeps the pose, so that a reload shows the same device. */
export const writePose = (pose: Pose): string => `#${new URLSearchParams({ ...pose })}`;

export function appAddress({ platform, language, rtl, link }: Pose): string {
  const query = new URLSearchParams({ platform, language });
  if (rtl !== 'language') query.set('rtl', rtl);
  if (link) query.set('link', link);
  return `/?${query}`;
}
