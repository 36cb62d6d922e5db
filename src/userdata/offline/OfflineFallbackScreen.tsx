import { type ReactNode, useEffect, useRef, useState } from 'react';
import { whenDrawn } from '../../core/late/whenDrawn';
import { useConnectionInfo } from '../../core/network/NetworkStatus';
import type { HookScreenData } from '../../core/screenHooks/types';
import type { OfflineFlags } from './useOfflineNavigation';

const Fallback = whenDrawn(async () => (await import('./Fallback')).Fallback);

/** The record of a screen, an entry, or the data that a hook's screen is opened with. */
type ShownScreen = OfflineFlags & Partial<Pick<HookScreenData, 'hookPlugin'>>;

interface Props {
  readonly screenData: ShownScreen;
  readonly children?: ReactNode;
}

/** Shows an offline message if a screen that needs a connection was opened without one. */
export function OfflineFallbackScreen({ screenData, children }: Props) {
  const online = useConnectionInfo(true);
  const [isShown, hide] = useFallback(screenData, online);
  return isShown ? <Fallback onRetry={() => online && hide()} /> : children;
}

/**
 * Whether to show the offline message. It stays until the viewer presses retry, even if the connection
 * returns. Once hidden, it never reappears.
 */
function useFallback(screenData: ShownScreen, online: boolean | null) {
  const isUsable = online === true || supportsOffline(screenData);
  const [isShown, setIsShown] = useState(!isUsable);
  const awaitsFirstReport = useRef(online === null);
  const hide = () => setIsShown(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again only for another screen
  useEffect(() => {
    if (isUsable) setIsShown(false);
  }, [screenData.id]);

  useEffect(() => {
    if (online === null) return;
    // the device was online all the time, but the screen was opened before the host had reported the
    // connection
    if (awaitsFirstReport.current && online) setIsShown(false);
    awaitsFirstReport.current = false;
  }, [online]);

  return [isShown, hide] as const;
}

const supportsOffline = ({ supports_offline, home_offline, extensions, hookPlugin }: ShownScreen) =>
  Boolean(
    supports_offline || home_offline || extensions?.supports_offline || hookPlugin?.module.worksOffline,
  );
