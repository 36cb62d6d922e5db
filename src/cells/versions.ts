export const VERSION = '6.0.1-rc.4';

/** The least version of each platform's host that serves the cells. */
export const MINIMUM_SDK: Readonly<Record<string, string>> = {
  ios_for_lumeno: '6.0.0-Dev',
  android_for_lumeno: '9.0.0-Dev',
  android_tv_for_lumeno: '9.0.0-Dev',
  amazon_fire_tv_for_lumeno: '9.0.0-Dev',
  tvos_for_lumeno: '6.0.0-Dev',
  samsung_tv: '3.0.0-Dev',
  lg_tv: '3.0.0-Dev',
};
