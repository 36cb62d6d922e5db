import type { AnalyticsBridge } from '../contract';
import { announce } from './events';
import { isRunning } from './pluginsManager';

/** Hands what was posted back to the plugin that pings the player's analytics service. */
const PINGS_EVENT = 'analytics:vetto-analytics-plugin-jw-player:logEvent';

const isCounting = () => isRunning('firebase');

export const analytics: AnalyticsBridge = {
  isCounting,
  postEvent(name, properties) {
    if (isCounting()) announce('analyticsEvent', { name, properties });
    announce(PINGS_EVENT, { event: name, data: withCustomProperties(properties) });
  },
};

/** They are posted as JSON text. */
function withCustomProperties(properties: object & { analyticsCustomProperties?: unknown }): object {
  const { analyticsCustomProperties: text } = properties;
  return typeof text === 'string'
    ? { ...properties, analyticsCustomProperties: JSON.parse(text) }
    : properties;
}
