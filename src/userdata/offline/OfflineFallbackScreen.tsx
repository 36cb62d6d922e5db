import { type ReactNode, useEffect, useRef, useState } from 'react';
import { whenDrawn } from '../../core/late/whenDrawn';
import { useConnectionInfo } from '../../core/network/NetworkStatus';
import type { HookScreenData } from '../../core/screenHooks/types';
import type { OfflineFlags } from './useOfflineNavigation';

const Fallback = whenDrawn(async () => (await import('./Fallback')).Fallback);

/** A screen's record, an entry, or what a hook's screen is opened with. */
type ShownScreen = OfflineFlags & Partial<Pick<HookScreenData, 'hookPlugin'>>;

interface Props {
  readonly screenData: ShownScreen;
  readonly children?: ReactNode;
}

/** Covers a screen that was opened without a connection and needs one. */
export function OfflineFallbackScreen({ screenData, children }: Props) {
  const online = useConnectionInfo(true);
  const [isShown, hide] = useFallback(screenData, online);
  return isShown ? <Fallback onRetry={() => online && hide()} /> : children;
}

/** It never comes back once hidden, and a returning connection leaves it to the retry button. */
function useFallback(screenData: ShownScreen, online: boolean | null) {
  const isUsable = online === true || supportsOffline(screenData);
  const [isShown, setIsShown] = useState(!isUsable);
  const awaitsFirstReport = useRef(online === null);
  const hide = () => setIsShown(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for another screen only
  useEffect(() => {
    if (isUsable) setIsShown(false);
  }, [screenData.id]);

  useEffect(() => {
    if (online === null) return;
    // nothing was missing: the screen was opened before the host could tell
    if (awaitsFirstReport.current && online) setIsShown(false);
    awaitsFirstReport.current = false;
  }, [online]);

  return [isShown, hide] as const;
}

const supportsOffline = ({ supports_offline, home_offline, extensions, hookPlugin }: ShownScreen) =>
  Boolean(
    supports_offline || home_offline || extensions?.supports_offline || hookPlugin?.module.worksOffline,
  );
