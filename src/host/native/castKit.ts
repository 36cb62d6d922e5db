import { type EmitterSubscription, NativeModules } from 'react-native';
import type { CastState } from '../castKit.types';
import type { CastKit, Unsubscribe } from '../contract';

/** Undefined where the native app lacks the cast module: the library would fail to load. */
export const castKit = NativeModules.RNGCCastContext ? openKit() : undefined;

function openKit(): CastKit {
  const { CastContext } = require('react-native-google-cast') as typeof import('react-native-google-cast');
  const sessions = CastContext.getSessionManager();

  return {
    watchState: (listener) =>
      watch(
        () => CastContext.getCastState(),
        (state) => state && listener(state as CastState),
        (tell) => [CastContext.onCastStateChanged(tell)],
      ),
    watchSession: (listener) =>
      watch<unknown>(
        () => sessions.getCurrentCastSession(),
        // the library's enumerations have the same values as the types of the contract
        listener as (session: unknown) => void,
        (tell) => [
          sessions.onSessionStarted(tell),
          sessions.onSessionResumed(tell),
          sessions.onSessionSuspended(() => tell(null)),
          sessions.onSessionEnded(() => tell(null)),
        ],
      ),
    onSessionEnding(listener) {
      const subscription = sessions.onSessionEnding(listener);
      return () => subscription.remove();
    },
    getDevices: () => CastContext.getDiscoveryManager().getDevices(),
    startSession: (deviceId) => sessions.startSession(deviceId),
    endSession: () => sessions.endCurrentSession(true),
  };
}

/** Calls the listener with the present value, unless a change arrives first, and with every change. */
function watch<T>(
  ask: () => Promise<T>,
  listener: (value: T) => void,
  subscribe: (tell: (value: T) => void) => EmitterSubscription[],
): Unsubscribe {
  let isOld = false;
  const subscriptions = subscribe((value) => {
    isOld = true;
    listener(value);
  });
  ask().then(
    (value) => !isOld && listener(value),
    () => undefined,
  );
  return () => {
    isOld = true;
    for (const subscription of subscriptions) subscription.remove();
  };
}
