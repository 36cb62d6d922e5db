import { isEqual } from 'es-toolkit';
import {
  type ComponentRef,
  type ComponentType,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import type { PlayerViewHandle, PlayerViewProps } from './PlayerView.types';
import PlayerViewNativeComponent, { Commands } from './PlayerViewNativeComponent';

type View = ComponentRef<typeof PlayerViewNativeComponent>;
type Seek = PlayerViewProps['seek'];

/** The native view has a type for the data of each event. The app treats all event data as unknown. */
const NativePlayerView = PlayerViewNativeComponent as unknown as ComponentType<
  Omit<PlayerViewProps, 'ref'> & { ref: Ref<View> }
>;

/** The player view of the native app. */
export function PlayerView({ ref, ...props }: PlayerViewProps) {
  const seek = useSeek(props.seek);
  const view = useRef<View>(null);
  useImperativeHandle(
    ref,
    (): PlayerViewHandle => ({ playerClose: () => view.current && Commands.playerClose(view.current) }),
    [],
  );
  return <NativePlayerView ref={view} {...props} {...useReports(props)} seek={seek} />;
}

/** In seconds: too short to be noticed. */
const EXTRA_TOLERANCE = 0.001;

/**
 * React Native passes an object to the native view only when its values have changed, so a second seek to the
 * same time would be lost. That seek gets a slightly larger tolerance.
 */
function useSeek(seek: Seek): Seek {
  const [last, setLast] = useState({ seek, told: seek });
  if (seek === last.seek) return last.told;

  const isRepeated = seek.time !== undefined && isEqual(seek, last.told);
  const told = isRepeated ? { ...seek, tolerance: (seek.tolerance ?? 0) + EXTRA_TOLERANCE } : seek;
  setLast({ seek, told });
  return told;
}

/** In milliseconds: by then, the device has reported that it carried out the last request of the app. */
const REPORTED_WITHIN = 500;

/**
 * A device reports pauses and resumes a little late. After quick taps the app may already have requested the
 * opposite: if it followed the old report, the film would pause and resume in an endless loop. A report that
 * contradicts `paused` is therefore passed on only when no other report follows soon.
 */
function useReports({ paused, eventVideoPause, onPlaybackResume }: PlayerViewProps) {
  const contradiction = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(contradiction.current), []);

  const hear =
    (isPaused: boolean, tell: typeof eventVideoPause): typeof tell =>
    (event) => {
      clearTimeout(contradiction.current);
      if (isPaused === paused) tell(event);
      else contradiction.current = setTimeout(tell, REPORTED_WITHIN, event);
    };
  return { eventVideoPause: hear(true, eventVideoPause), onPlaybackResume: hear(false, onPlaybackResume) };
}
