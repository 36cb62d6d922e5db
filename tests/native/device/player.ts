import type { PlayerViewProps } from '../../../src/host/views/PlayerView.types';
import type { NativeView, Views } from './views';

const TYPE = 'LumenoDefaultPlayerView';
const DURATION = 120;
const STEP = 0.25;

/** Simulates the native player. Every film lasts two minutes, and the app gets the player's events. */
export function createPlayer(views: Views) {
  let tag: number | undefined;
  let seek: PlayerViewProps['seek'] | undefined;
  let time = 0;
  let wasPaused = false;

  const findView = () => views.find(({ type }) => type === TYPE)[0];
  const propsOf = (view: NativeView) => view.props as unknown as PlayerViewProps;

  function load(view: NativeView): void {
    ({ tag } = view);
    ({ seek } = propsOf(view));
    time = 0;
    wasPaused = false;
    const noTracks = { textTracks: '[]', audioTracks: '[]' };
    views.send(view, 'topVideoLoad', { duration: DURATION, currentPosition: 0, ...noTracks });
    views.send(view, 'topPlaybackResume', {});
  }

  function play(view: NativeView): void {
    const props = propsOf(view);
    if (props.seek !== seek) {
      ({ seek } = props);
      // after a seek to the end, the film needs one more step to report its end
      time = Math.min(seek.time ?? time, DURATION - STEP);
    }
    if (props.paused !== wasPaused) {
      wasPaused = props.paused;
      views.send(view, wasPaused ? 'topEventVideoPause' : 'topPlaybackResume', {});
    }
    if (props.paused || time === DURATION) return;
    time = Math.min(time + STEP, DURATION);
    views.send(view, 'topVideoProgress', { currentTime: time, playableDuration: DURATION });
    if (time === DURATION) views.send(view, 'topVideoEnd', {});
  }

  const timer = setInterval(() => {
    const view = findView();
    if (!view) tag = undefined;
    else if (view.tag === tag) play(view);
    else if (propsOf(view).entry.content?.src) load(view);
  }, STEP * 1000);

  return {
    /** Returns the state of the film on the screen, or undefined if there is no film. */
    film() {
      const view = findView();
      return view && { time: view.tag === tag ? time : 0, isPaused: propsOf(view).paused };
    },
    stop: () => clearInterval(timer),
  };
}
