import { useEffect, useState } from 'react';
import { CAST_STATE } from '../../host/castKit.types';
import { Picture } from '../../host/views/Picture';
import { castGlyph } from './castGlyph';
import { useCastState } from './useCastKit';

interface CastIconProps {
  readonly width?: number;
  readonly height?: number;
  /** Animates the waves of the icon while a device is being connected. */
  readonly animated?: boolean;
  readonly color?: string;
}

const FRAME_MS = 300;
const FRAMES = 3;

export function CastIcon({ width = 24, height = 24, animated = false, color = 'white' }: CastIconProps) {
  const state = useCastState();
  const frame = useFrame(animated && state === CAST_STATE.CONNECTING);
  return <Picture uri={castGlyph(state, color, frame)} style={{ width, height }} />;
}

/** The number of the frame to show. The first tick sets frame 0 again, so frame 0 lasts two ticks. */
function useFrame(isRunning: boolean): number {
  const [frame, setFrame] = useState(0);

  useEffect(() => {
    if (!isRunning) return undefined;
    let next = 0;
    const timer = setInterval(() => {
      setFrame(next);
      next = (next + 1) % FRAMES;
    }, FRAME_MS);
    return () => {
      clearInterval(timer);
      setFrame(0);
    };
  }, [isRunning]);

  return frame;
}
