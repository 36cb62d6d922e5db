/*
 * Joins two signals into one flag that shows or hides the bar: the hook's value reveals a loss,
 * and onNetworkReturn reports a return. Both go through tell, which also starts the timer that
 * hides the bar again.
 */
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { useConnectionInfo } from '../../core/network/NetworkStatus';
import { componentsLogger } from '../../core/utils/logger';
import { onNetworkReturn } from '../../host/networkReturn';
import { NotificationView } from './NotificationView';

const logger = componentsLogger.addSubsystem('OfflineHandler');

const OFFLINE_DURATION = 5000;
const ONLINE_DURATION = 2000;

/** Shows a bar over the app when the connection is lost and when it returns. */
export function OfflineHandler({ children }: { children?: ReactNode }) {
  const online = useConnectionInfo(true);
  const [hidden, setHidden] = useState(true);
  const previous = useRef<boolean | null>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const tell = useCallback((message: string, duration: number) => {
    logger.log(message);
    // Without this, a return 4 seconds after a loss would show its bar for only 1 second, until
    // the loss's 5 second timer fired.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setHidden(true), duration);
    setHidden(false);
  }, []);

  const dismiss = useCallback(() => {
    clearTimeout(timer.current);
    setHidden(true);
  }, []);

  useEffect(() => onNetworkReturn(() => tell('Device is back online', ONLINE_DURATION)), [tell]);
  useEffect(() => {
    // The comparison must come before the next line, which overwrites the previous value.
    if (isLost(previous.current, online)) tell('Device went offline', OFFLINE_DURATION);
    previous.current = online;
  }, [online, tell]);

  // Stops a pending timer from setting state after the component is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <NotificationView hidden={hidden} online={online} dismiss={dismiss}>
      {children}
    </NotificationView>
  );
}

/** `previous` is undefined at the start, and null while the connection is unknown. */
export const isLost = (previous: boolean | null | undefined, online: boolean | null): boolean =>
  online === false && (previous === null || previous === true);
