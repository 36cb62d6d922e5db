import { useCallback, useEffect, useRef, useState } from 'react';
import type { PosedDevice, Report } from './device';

export type PosedHost = ReturnType<typeof usePosedDevice>;

/** The device inside the frame, as it is now and through restarts of the app. */
export function usePosedDevice() {
  const device = useRef<PosedDevice>(undefined);
  const [reports, setReports] = useState<readonly Report[]>([]);
  const [isOnline, setOnline] = useState(true);
  const [isInForeground, setForeground] = useState(true);
  /** The orientation that the app allows; none: as the hand holds the device. */
  const [lockedOrientation, setLockedOrientation] = useState<string>();
  const isOnlineNow = useRef(isOnline);

  const switchForeground = useCallback((toForeground: boolean) => {
    device.current?.setForeground(toForeground);
    setForeground(toForeground);
  }, []);

  useEffect(() => {
    window.attachDevice = (attached) => {
      device.current = attached;
      setReports([]);
      setForeground(true);
      setLockedOrientation(undefined);
      if (!isOnlineNow.current) attached.setOnline(false);

      attached.onReport((report) => {
        setReports((known) => [...known, report]);
        if (report.kind !== 'event') return;
        if (report.name === 'moveAppToBackground') switchForeground(false);
        if (report.name === 'releaseOrientationsForScreen') setLockedOrientation(undefined);
        if (report.name === 'allowedOrientationsForScreen')
          setLockedOrientation((report.data as { orientation: string }).orientation);
      });
    };
  }, [switchForeground]);

  return {
    reports,
    clearReports: () => setReports([]),
    isOnline,
    switchOnline: (online: boolean) => {
      isOnlineNow.current = online;
      device.current?.setOnline(online);
      setOnline(online);
    },
    isInForeground,
    switchForeground,
    lockedOrientation,
    openLink: (url: string) => device.current?.openLink(url),
    pressBack: () => device.current?.pressBack(),
  };
}
