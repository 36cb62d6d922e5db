import { hostPlatform } from '../../host/device/platform';

export type PlatformKey =
  'ios' | 'tvos' | 'android' | 'android_tv' | 'amazon' | 'samsung_tv' | 'lg_tv' | 'web';
export type PlatformTable<T> = Partial<Record<PlatformKey | 'native' | 'default', T | null>>;

const WEB_FAMILY = new Set(['web', 'samsung_tv', 'lg_tv']);

/** The operating system's name as the host reports it, without regard to television. */
export const reportedPlatform = hostPlatform.os;

const key = platformKey();
const family = platformFamily();

export const getPlatform = (): string => key;
/** The web counts as a television. */
export const isTV = (): boolean => WEB_FAMILY.has(reportedPlatform) || hostPlatform.isTV;
export const isWeb = (): boolean => family === 'web';

/** The running platform's value: its own, else its family's, else the default. 0, false and "" are values. */
export function platformSelect<T>(table: PlatformTable<T> & { default: T }): T;
export function platformSelect<T>(table: PlatformTable<T> | null | undefined): T | undefined;
export function platformSelect<T>(table: PlatformTable<T> | null | undefined): T | undefined {
  const values = (table ?? {}) as Readonly<Record<string, T | null | undefined>>;
  return values[key] ?? values[family] ?? values.default ?? undefined;
}

function platformKey(): string {
  if (!hostPlatform.isTV) return reportedPlatform;
  if (reportedPlatform === 'ios') return 'tvos';
  if (reportedPlatform === 'android') return 'android_tv';
  return reportedPlatform;
}

function platformFamily(): 'native' | 'web' | '' {
  if (WEB_FAMILY.has(reportedPlatform)) return 'web';
  return reportedPlatform === 'ios' || reportedPlatform === 'android' ? 'native' : '';
}
