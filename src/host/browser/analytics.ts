import type { AnalyticsBridge } from '../contract';
import { announce } from './events';
import { isRunning } from './pluginsManager';

/** Sends each posted event back to the app, to the plugin that reports to the player's analytics service. */
const PINGS_EVENT = 'analytics:vetto-analytics-plugin-jw-player:logEvent';

const isCounting = () => isRunning('firebase');

export const analytics: AnalyticsBridge = {
  isCounting,
  postEvent(name, properties) {
    if (isCounting()) announce('analyticsEvent', { name, properties });
    announce(PINGS_EVENT, { event: name, data: withCustomProperties(properties) });
  },
};

/** Parses `analyticsCustomProperties`, which the app posts as a JSON text. */
function withCustomProperties(properties: object & { analyticsCustomProperties?: unknown }): object {
  const { analyticsCustomProperties: text } = properties;
  return typeof text === 'string'
    ? { ...properties, analyticsCustomProperties: JSON.parse(text) }
    : properties;
}
