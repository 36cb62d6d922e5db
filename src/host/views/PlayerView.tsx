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

/** The view's events come with data of their own; the app reads them as unknown. */
const NativePlayerView = PlayerViewNativeComponent as unknown as ComponentType<
  Omit<PlayerViewProps, 'ref'> & { ref: Ref<View> }
>;

/** The host's own player view. */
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

/** In seconds: too little to notice. */
const WIDER = 0.001;

/**
 * The toolkit hands the view only a record whose values have changed, so a second seek to the same place would be lost.
 * That seek gets a slightly wider tolerance.
 */
function useSeek(seek: Seek): Seek {
  const [last, setLast] = useState({ seek, told: seek });
  if (seek === last.seek) return last.told;

  const isRepeated = seek.time !== undefined && isEqual(seek, last.told);
  const told = isRepeated ? { ...seek, tolerance: (seek.tolerance ?? 0) + WIDER } : seek;
  setLast({ seek, told });
  return told;
}

/** In milliseconds: by then the device has reported what the app asked for last. */
const REPORTED_WITHIN = 500;

/**
 * A device reports a little late that its film has stopped or plays on. After quick taps the app has asked for the
 * opposite by then: to follow the old report would undo the last tap, the device would report that as well, and the
 * film would stop and go on for ever. So a report against the app's last wish counts only if none follows that fits it.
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
