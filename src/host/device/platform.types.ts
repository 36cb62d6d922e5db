export interface HostPlatform {
  /** The operating system's name as the host reports it: "ios", "android", "samsung_tv", "lg_tv", "web". */
  readonly os: string;
  /** Whether an iOS or Android device is a television. */
  readonly isTV: boolean;
  readonly hasNativeAnimations: boolean;
  /** Whether lists snap and tell when their momentum ends; in a page they do neither. */
  readonly hasNativeLists: boolean;
  /** Missing on every other system. */
  readonly androidApiLevel: number | undefined;
  /** Whether the app has the device's screen to itself: around a page's window lies somebody else's monitor. */
  readonly hasOwnScreen: boolean;
}
