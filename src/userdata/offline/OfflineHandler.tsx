import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConnectionInfo } from '../../core/network/NetworkStatus';
import { componentsLogger } from '../../core/utils/logger';
import { NotificationView } from './NotificationView';

const logger = componentsLogger.addSubsystem('OfflineHandler');

const OFFLINE_DURATION = 5000;
const ONLINE_DURATION = 2000;

type Online = boolean | null;

interface Known {
  /** Undefined at the start, null while the connection is unknown. */
  readonly online: Online | undefined;
  /** The device was offline when its connection was known last. */
  readonly wasOffline: boolean;
}

/** Tells above the app when the connection goes and when it is back. */
export function OfflineHandler({ children }: { children?: ReactNode }) {
  const online = useConnectionInfo(true);
  const [hidden, setHidden] = useState(true);
  const previous = useRef<Known>({ online: undefined, wasOffline: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const showFor = useCallback((duration: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setHidden(true), duration);
    setHidden(false);
  }, []);

  const dismiss = useCallback(() => {
    clearTimeout(timer.current);
    setHidden(true);
  }, []);

  useEffect(() => {
    const change = connectionChange(previous.current, online);
    previous.current = { online, wasOffline: online === null ? previous.current.wasOffline : !online };
    if (!change) return;
    logger.log(change === 'back' ? 'Device is back online' : 'Device went offline');
    showFor(change === 'back' ? ONLINE_DURATION : OFFLINE_DURATION);
  }, [online, showFor]);

  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <View style={styles.fill}>
      <NotificationView hidden={hidden} online={online} dismiss={dismiss}>
        {children}
      </NotificationView>
    </View>
  );
}

/** Only a connection that was missed comes back. */
export function connectionChange(
  { online, wasOffline }: Known,
  current: Online,
): 'back' | 'lost' | undefined {
  if (current) return wasOffline ? 'back' : undefined;
  return online === null || (online && current === false) ? 'lost' : undefined;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
