/*
 * Passes events to the analytics bridge of the host and measures durations. Posting, starting and
 * ending all go through `whenSendable`, which decides whether anything happens at all. Start times
 * are shared by event name, so a start and its end must use the same name.
 */
import { host } from '../../host/host';
import { utilsLogger } from '../utils/logger';
import { SCREEN_VIEW_EVENTS } from './events';

export type AnalyticsPayload = Readonly<Record<string, unknown>>;

export const analyticsUtilsLogger = utilsLogger.addSubsystem('analytics');

const MISSING_BRIDGE = { message: 'Analytics Bridge is missing - no event will be sent' };
const MILLISECONDS = 1000;

const startTimeByEvent = new Map<string, number>();

/**
 * `typeof null` is `object`, so an event without properties passes.
 */
const isValidAnalyticsData = (name: unknown, properties: unknown = null): boolean =>
  typeof name === 'string' && typeof properties === 'object';

export const postAnalyticEvent = (
  name: string | undefined,
  properties: AnalyticsPayload | null = null,
): void =>
  whenSendable(name, properties, (valid) => host.AnalyticsBridge?.postEvent(valid, properties ?? {}));

/**
 * The properties are only checked here, not kept for the end.
 */
export const startAnalyticsTimedEvent = (name: string, properties: AnalyticsPayload | null = null): void =>
  whenSendable(name, properties, () => startTimeByEvent.set(name, Date.now()));

/**
 * Posts the measured time. The posted event is always "time_on_screen", even if the time was that of a film
 * being played.
 */
export const endAnalyticsTimedEvent = (name: string, properties: AnalyticsPayload | null = null): void =>
  whenSendable(name, properties, () => {
    const start = startTimeByEvent.get(name);
    // An end without a start reports `N/A`; 1500 milliseconds are reported as 1.5.
    const duration = start === undefined ? 'N/A' : (Date.now() - start) / MILLISECONDS;
    startTimeByEvent.delete(name);
    // A `duration` among the properties would replace the measured one.
    postAnalyticEvent(SCREEN_VIEW_EVENTS.TIME_ON_SCREEN, { duration, ...properties });
  });

/** Tells the host's analytics which services to send to. @public */
export function providePlugins(...services: readonly unknown[]): void {
  if (host.AnalyticsBridge) host.AnalyticsBridge.setPlugins?.(...services);
  else analyticsUtilsLogger.warning(MISSING_BRIDGE);
}

/**
 * Invalid data is dropped silently and a missing bridge is logged. Errors thrown by `send` are
 * logged too, so reporting can't interrupt the calling view.
 */
function whenSendable(name: unknown, properties: unknown, send: (name: string) => void): void {
  if (!isValidAnalyticsData(name, properties)) return;
  if (!host.AnalyticsBridge) {
    analyticsUtilsLogger.warning(MISSING_BRIDGE);
    return;
  }
  try {
    send(name as string);
  } catch (error) {
    analyticsUtilsLogger.error({ message: `Could not report "${name}"`, error });
  }
}
