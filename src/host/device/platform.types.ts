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
  /** Whether the viewer has a mouse, and no finger to scroll sideways with. */
  readonly hasMouse: boolean;
  readonly hasNativeAnimations: boolean;
  /** Whether lists can snap to their cells and report the end of a scroll, which they cannot in browsers. */
  readonly hasNativeLists: boolean;
  /**
   * Whether a style makes rows snap to their cells: in browsers except Safari, where such a row would scroll to
   * another cell whenever cells are added or removed.
   */
  readonly snapsByStyle: boolean;
  /** Undefined on other systems than Android. */
  readonly androidApiLevel: number | undefined;
  /** Whether the app fills the device's screen. In a browser, the app has only its window. */
  readonly hasOwnScreen: boolean;
}
