/*
 * Gives the wrapped component two analytics functions through `AnalyticsContext`: one posts a
 * single event, the other starts a timed event and returns the `stop` that ends it. Both add the
 * same app details to every event.
 */
import { type ComponentType, useMemo } from 'react';
import {
  type AnalyticsPayload,
  endAnalyticsTimedEvent,
  postAnalyticEvent,
  startAnalyticsTimedEvent,
} from '../../../core/analytics/sender';
import { usePickFromState } from '../../../core/store/bindings';
import type { AppData } from '../../../core/store/types';
import { AnalyticsContext, type WebViewAnalytics } from './contexts';

export function withAnalytics<Props extends object>(Component: ComponentType<Props>): ComponentType<Props> {
  return (props) => {
    const { appData } = usePickFromState('appData');
    // The context value changes only with `appData`, so other renders don't make its consumers
    // render again.
    const analytics = useMemo(() => createAnalytics(appData), [appData]);
    return (
      <AnalyticsContext value={analytics}>
        <Component {...props} />
      </AnalyticsContext>
    );
  };
}

function createAnalytics(appData: AppData): WebViewAnalytics {
  const launch = {
    version_name: appData.version_name,
    build_version: appData.build_version,
    uuid: appData.uuid,
    layout_id: appData.rivers_configuration_id,
  };
  // Later spreads win: a caller's property replaces an app detail of the same name, and the time
  // replaces both.
  const withTime = (properties: AnalyticsPayload | undefined, key: string) => ({
    ...launch,
    ...properties,
    [key]: new Date().toISOString(),
  });
  return {
    postEvent: (name, properties) => postAnalyticEvent(name, { ...launch, ...properties }),
    startTimedEvent: (name, properties) => {
      startAnalyticsTimedEvent(name, withTime(properties, 'Browsing Start Time'));
      // The stop time is read when `stop` is called, and the event name must match the one that
      // was started.
      return { stop: () => endAnalyticsTimedEvent(name, withTime(properties, 'Browsing Stop Time')) };
    },
  };
}
