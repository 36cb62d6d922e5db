/*
 * Passes the host's connection events into the shared `connection` store and gives its value to
 * components through a context. The provider also compares each state with the last one it
 * recorded, to tell the plugins' hooks what changed.
 */
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import type { ConnectionInfo } from '../../host/contract';
import { host } from '../../host/host';
import { appStore } from '../store/appStore';
import { connection, isOnline } from './connection';
import { callAllWith, getNetworkHooks } from './networkHooks';

const NetworkStatusContext = createContext<ConnectionInfo | null>(null);

/** Provides the state of the connection, and calls the plugins' network hooks when it changes. */
function NetworkStatusProvider({ children }: { children: ReactNode }) {
  // The hooks are collected once, when the provider mounts; plugins that reach the store later are
  // not picked up.
  const [hooks] = useState(() => getNetworkHooks(appStore.get('plugins')));
  const info = useSyncExternalStore(connection.subscribe, connection.get);
  const online = isOnline(info);
  const type = info?.details ? info.type : undefined;
  const reported = useRef<{ online: boolean | null; type?: string }>({ online: null });

  useEffect(() => host.network.addListener(connection.set), []);

  useEffect(() => {
    const previous = reported.current;
    // Recorded before the check for details, so a change that arrives without details is not
    // reported afterwards either. Losing the details also resets the type to undefined, so the
    // type is reported again once they return.
    reported.current = { online, type };
    if (!info?.details) return;
    // The recorded value starts as null, so the first known state calls a hook too, not only later
    // changes.
    if (online !== previous.online)
      callAllWith(online ? hooks.onConnectionRestored : hooks.onConnectionLost, info);
    if (type !== previous.type) callAllWith(hooks.onConnectionTypeChanged, type);
  }, [hooks, info, online, type]);

  return <NetworkStatusContext value={info}>{children}</NetworkStatusContext>;
}

export function withNetworkStatusProvider<P extends object>(Component: ComponentType<P>): ComponentType<P> {
  return (props) => (
    <NetworkStatusProvider>
      <Component {...props} />
    </NetworkStatusProvider>
  );
}

/** Returns the connection, or with `onlineOnly` whether the device is online (null while this is unknown). */
export function useConnectionInfo(onlineOnly: true): boolean | null;
export function useConnectionInfo(onlineOnly?: false): ConnectionInfo | null;
export function useConnectionInfo(onlineOnly?: boolean): ConnectionInfo | boolean | null {
  const info = useContext(NetworkStatusContext);
  return onlineOnly ? isOnline(info) : info;
}
