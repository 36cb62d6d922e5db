/*
 * Connects the analytics plugin to its event sources and registers it, while its main code stays
 * behind a dynamic import. Host events and the player's time updates are subscribed as soon as
 * this module loads; `initialize` and `sendEvent` are exported for callers. All four lead to the
 * same instance.
 */
import { whenAsked } from '../../core/late/whenAsked';
import { exportPlugin } from '../../core/plugins/registry';
import { host } from '../../host/host';
import { playerManager } from '../../player/core/playerManager';
import { NAMESPACE } from './constants';
import type { NativeEvent } from './JwAnalyticsPlugin';
import { log_verbose, log_warning } from './pingsLogger';

const EMITTER = 'VettoAnalyticsPluginJWPlayerEventEmitter';
const PLAYER_PREFIX = 'Player: ';
const EVENT = `analytics:${NAMESPACE}:logEvent`;

const loadPlugin = async () => (await import('./JwAnalyticsPlugin')).jwAnalyticsPlugin;
const initialize = whenAsked(async () => (await loadPlugin()).initialize);
const sendEvent = whenAsked(async () => (await loadPlugin()).sendEvent);
const handleEvent = whenAsked(async () => (await loadPlugin()).handleEvent);

// Only an explicit false skips the listener; a host without `isSent` gives undefined and is still
// subscribed.
if (host.events.isSent?.(EVENT) === false) {
  log_warning(`${EMITTER} is null - Native module is missing`, { nativeModules: Object.keys(host) });
  log_warning('Event emitter is not available, skipping listener');
} else {
  log_verbose(`addListener to ${EVENT} event`);
  host.events.addListener(EVENT, (event?: NativeEvent) => {
    // Lets through only events whose name starts with the player prefix; events without a name are
    // dropped.
    if (event?.event?.startsWith(PLAYER_PREFIX)) void handleEvent(event);
  });
}
playerManager.on(
  'timeupdate',
  whenAsked(async () => (await loadPlugin()).onTimeUpdate),
);

export default exportPlugin(
  'vettoAnalyticsPluginJwPlayer',
  { initialize, sendEvent },
  'analytics',
  NAMESPACE,
);
