/**
 * Describes the simulated device as one read-only object. describeModel picks a screen by system
 * and tablet flag, copies its measurements, and adds flags that it derives from the system's name
 * and the locale.
 */
export type System = 'ios' | 'android' | 'tvos' | 'android_tv';

export interface Model extends Screen {
  readonly system: System;
  readonly isApple: boolean;
  readonly isTelevision: boolean;
  readonly isTablet: boolean;
  /** Written with an underscore: "pt_BR". */
  readonly locale: string;
  /**
   * The language code must end at an underscore or at the end of the locale: "ar" and "he_IL"
   * count, "arn" does not.
   */
  readonly isRTL: boolean;
}

interface Screen {
  readonly width: number;
  readonly height: number;
  /** The screen's pixels per point of the layout. */
  readonly scale: number;
  /** How much of the screen the system covers at each edge, in points. */
  readonly insets: Readonly<Record<'top' | 'right' | 'bottom' | 'left', number>>;
}

const SCREENS: Readonly<Record<System, Screen>> = {
  ios: { width: 390, height: 844, scale: 3, insets: { top: 59, right: 0, bottom: 34, left: 0 } },
  android: { width: 412, height: 915, scale: 2.625, insets: { top: 24, right: 0, bottom: 24, left: 0 } },
  tvos: { width: 1920, height: 1080, scale: 1, insets: { top: 60, right: 80, bottom: 60, left: 80 } },
  android_tv: { width: 960, height: 540, scale: 2, insets: { top: 0, right: 0, bottom: 0, left: 0 } },
};

/**
 * Televisions have no entry, so describeModel falls back to SCREENS for them: 'tvos' with
 * `isTablet` set still gets 1920 by 1080.
 */
const TABLETS: Partial<typeof SCREENS> = {
  ios: { width: 820, height: 1180, scale: 2, insets: { top: 24, right: 0, bottom: 20, left: 0 } },
  android: { width: 800, height: 1280, scale: 2, insets: { top: 24, right: 0, bottom: 24, left: 0 } },
};

export function describeModel(system: System, locale: string, isTablet: boolean): Model {
  return {
    ...((isTablet && TABLETS[system]) || SCREENS[system]),
    system,
    isApple: system === 'ios' || system === 'tvos',
    isTelevision: system === 'tvos' || system === 'android_tv',
    isTablet,
    locale,
    isRTL: /^(ar|he|iw)(_|$)/.test(locale), // Android calls Hebrew "iw"
  };
}
