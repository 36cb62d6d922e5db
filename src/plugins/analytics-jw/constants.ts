import { platformSelect } from '../../core/utils/platform';

/** The plugin's identifier, the namespace of its stored settings, and a part of its event's name. */
export const NAMESPACE = 'vetto-analytics-plugin-jw-player';

export const DATA_EVENTS = { setup: 'e', impression: 'i', play: 's', quantile: 't' } as const;

const JW_PLATFORM = {
  Web: 0,
  Android: 1,
  iOS: 2,
  Roku: 3,
  tvOS: 4,
  'Chromecast Receiver': 5,
  FireOS: 6,
  'Tizen OS': 7,
  'Web OS': 8,
  AndroidTV: 9,
} as const;

export const getPlatformData = (): number | undefined =>
  platformSelect({
    amazon: JW_PLATFORM.FireOS,
    android_tv: JW_PLATFORM.AndroidTV,
    android: JW_PLATFORM.Android,
    ios: JW_PLATFORM.iOS,
    lg_tv: JW_PLATFORM['Web OS'],
    samsung_tv: JW_PLATFORM['Tizen OS'],
    tvos: JW_PLATFORM.tvOS,
    web: JW_PLATFORM.Web,
  });
