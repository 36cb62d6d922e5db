import { hostPlatform } from '../../host/device/platform';
import type { PlatformName } from '../../host/device/platform.types';

type PlatformKey = PlatformName | 'amazon';
export type PlatformTable<T> = Partial<Record<PlatformKey | 'native' | 'default', T | null>>;

/** The operating system's name as the host reports it, without regard to television. */
export const reportedPlatform = hostPlatform.os;

const family = ['ios', 'android'].includes(reportedPlatform) ? 'native' : 'web';

export const getPlatform = (): PlatformName => hostPlatform.name;
/** The web counts as a television. */
export const isTV = (): boolean => hostPlatform.isTV;
export const isWeb = (): boolean => family === 'web';

/** The running platform's value: its own, else its family's, else the default. 0, false and "" are values. */
export function platformSelect<T>(table: PlatformTable<T> & { default: T }): T;
export function platformSelect<T>(table: PlatformTable<T> | null | undefined): T | undefined;
export function platformSelect<T>(table: PlatformTable<T> | null | undefined): T | undefined {
  const values = (table ?? {}) as Readonly<Record<string, T | null | undefined>>;
  return values[hostPlatform.name] ?? values[family] ?? values.default ?? undefined;
}
