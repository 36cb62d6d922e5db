import { hostPlatform } from '../../host/device/platform';
import type { PlatformName } from '../../host/device/platform.types';

type PlatformKey = PlatformName | 'amazon';
export type PlatformTable<T> = Partial<Record<PlatformKey | 'native' | 'default', T | null>>;

/** The operating system's name, which is the same on phones and televisions. */
export const reportedPlatform = hostPlatform.os;

const family = ['ios', 'android'].includes(reportedPlatform) ? 'native' : 'web';

export const getPlatform = (): PlatformName => hostPlatform.name;
/** The web counts as a television. */
export const isTV = (): boolean => hostPlatform.isTV;
export const isWeb = (): boolean => family === 'web';

/**
 * The value for the running platform, or else for "native" or "web", or else the default. Only null and
 * undefined count as missing.
 */
export function platformSelect<T>(table: PlatformTable<T> & { default: T }): T;
export function platformSelect<T>(table: PlatformTable<T> | null | undefined): T | undefined;
export function platformSelect<T>(table: PlatformTable<T> | null | undefined): T | undefined {
  const values = (table ?? {}) as Readonly<Record<string, T | null | undefined>>;
  return values[hostPlatform.name] ?? values[family] ?? values.default ?? undefined;
}
