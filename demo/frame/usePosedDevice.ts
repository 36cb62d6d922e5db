/*
 * Ties the frame's React state to the device inside the app's window. The app calls
 * `window.attachDevice` when it starts, which resets what belongs to a single run and passes on
 * the chosen network and televisions. From then on reports flow from the device into the state,
 * while the controls reach the device through a ref. Before a device is attached, the choices of
 * network and televisions are merely remembered.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import type { PosedDevice, Report } from './device';
import type { CastReport } from './posedCast';
import type { PosedNetwork } from './poses';

export type PosedHost = ReturnType<typeof usePosedDevice>;

/** Returns the state and the controls of the device in the frame. A restart of the app keeps its network. */
export function usePosedDevice() {
  const device = useRef<PosedDevice>(undefined);
  const [reports, setReports] = useState<readonly Report[]>([]);
  const [network, setNetwork] = useState<PosedNetwork>('wifi');
  const [isInForeground, setForeground] = useState(true);
  /** The only orientation that the app allows. Undefined if the device can be turned freely. */
  const [lockedOrientation, setLockedOrientation] = useState<string>();
  // `attachDevice` is created once and would go on seeing the state of the first render. The ref
  // gives it the latest choice: after a change to `none`, a restarted app is offline too.
  const networkNow = useRef(network);
  const [televisions, setTelevisions] = useState(1);
  const televisionsNow = useRef(televisions);
  const [cast, setCast] = useState<CastReport & { readonly screen: HTMLVideoElement }>();

  // Must keep its identity between renders, because the effect that sets `attachDevice` depends on
  // it.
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
      // A new device starts on `wifi`, so only another choice has to be passed on.
      if (networkNow.current !== 'wifi') attached.setNetwork(networkNow.current);

      // Comes before `watch`, which reports at once: the first report then already counts the
      // televisions.
      attached.cast.setTelevisions(televisionsNow.current);
      attached.cast.watch((report) => setCast({ ...report, screen: attached.cast.screen }));

      attached.onReport((report) => {
        // Builds on the latest list, since several reports can arrive before the next render.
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
    network,
    chooseNetwork: (chosen: PosedNetwork) => {
      // The ref and the state must change together: one serves the next restart, the other the
      // display.
      networkNow.current = chosen;
      device.current?.setNetwork(chosen);
      setNetwork(chosen);
    },
    televisions,
    chooseTelevisions: (count: number) => {
      televisionsNow.current = count;
      device.current?.cast.setTelevisions(count);
      setTelevisions(count);
    },
    /** The state of the connection to a television, with the television's picture. */
    cast,
    loseTelevision: () => device.current?.cast.loseTelevision(),
    isInForeground,
    switchForeground,
    lockedOrientation,
    openLink: (url: string) => device.current?.openLink(url),
    pressBack: () => device.current?.pressBack(),
  };
}
