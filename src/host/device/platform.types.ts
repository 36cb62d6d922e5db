/** Every platform: its system's name, and whether it is a television. */
export const PLATFORMS = {
  ios: { os: 'ios', isTV: false },
  tvos: { os: 'ios', isTV: true },
  android: { os: 'android', isTV: false },
  android_tv: { os: 'android', isTV: true },
  samsung_tv: { os: 'samsung_tv', isTV: true },
  lg_tv: { os: 'lg_tv', isTV: true },
  web: { os: 'web', isTV: true },
} as const;
export type PlatformName = keyof typeof PLATFORMS;

export interface HostPlatform {
  readonly name: PlatformName;
  /** The operating system's name, the same on phones and televisions. */
  readonly os: (typeof PLATFORMS)[PlatformName]['os'];
  readonly isTV: boolean;
  readonly hasNativeAnimations: boolean;
  /** Whether lists snap and tell when their momentum ends; in a page they do neither. */
  readonly hasNativeLists: boolean;
  /** Missing on every other system. */
  readonly androidApiLevel: number | undefined;
  /** Whether the app has the device's screen to itself: around a page's window lies somebody else's monitor. */
  readonly hasOwnScreen: boolean;
}
