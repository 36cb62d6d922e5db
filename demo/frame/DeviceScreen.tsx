import { useEffect, useRef, useState } from 'react';
import { DEVICES, type DeviceKind } from './poses';
import type { PosedHost } from './usePosedDevice';

interface Props {
  readonly kind: DeviceKind;
  readonly address: string;
  readonly host: PosedHost;
}

/** The width of the device's frame on each side, in pixels. */
const BEZEL = 12;

export function DeviceScreen({ kind, address, host }: Props) {
  const [isTurned, setTurned] = useState(false);
  const [run, setRun] = useState(0);
  const { room, ref } = useRoom();
  const isTelevision = kind === 'television';

  const { width, height } = turned(DEVICES[kind], host.lockedOrientation, isTurned);
  const scale = Math.min(1, room.width / (width + 2 * BEZEL), room.height / (height + 2 * BEZEL));
  const size = { width, height, padding: BEZEL, transform: `scale(${scale})` };

  return (
    <main className="stage">
      <div className="room" ref={ref}>
        <div className={`device ${kind}`} style={size}>
          {/* a new iframe for each device, because the app chooses its layout when it starts, and for each address,
              because the Back button would return to the last address */}
          <iframe
            key={`${kind} ${address} ${run}`}
            src={address}
            title="The app"
            data-testid="device-screen"
            allow="fullscreen; autoplay; clipboard-write"
            // otherwise the arrow keys would still change the list in which the television was chosen
            onLoad={({ currentTarget }) => isTelevision && currentTarget.focus()}
          />
          {!host.isInForeground && (
            <button type="button" data-testid="open-app" onClick={() => host.switchForeground(true)}>
              In the background. Tap to open the app
            </button>
          )}
        </div>
      </div>
      {/* a click on a button leaves the keyboard to the app */}
      <nav onMouseDown={(event) => event.preventDefault()}>
        <button type="button" data-testid="press-back" onClick={host.pressBack}>
          Back
        </button>
        {!isTelevision && (
          <button type="button" data-testid="turn-device" onClick={() => setTurned(!isTurned)}>
            Turn
          </button>
        )}
        <button type="button" data-testid="restart-app" onClick={() => setRun(run + 1)}>
          Restart
        </button>
        {isTelevision && <small>Remote control: arrow keys, Enter, and Esc for Back</small>}
      </nav>
    </main>
  );
}

interface Size {
  readonly width: number;
  readonly height: number;
}

function turned({ width, height }: Size, locked = '', isTurned: boolean): Size {
  const isLocked = /^(portrait|landscape)/.test(locked);
  const isOnItsSide = isLocked ? locked.startsWith('landscape') : isTurned;
  return isOnItsSide && height > width ? { width: height, height: width } : { width, height };
}

function useRoom() {
  const ref = useRef<HTMLDivElement>(null);
  const [room, setRoom] = useState<Size>({ width: 0, height: 0 });

  useEffect(() => {
    const observer = new ResizeObserver(([entry]) => entry && setRoom(entry.contentRect));
    if (ref.current) observer.observe(ref.current);
    return () => observer.disconnect();
  }, []);

  return { room, ref };
}
