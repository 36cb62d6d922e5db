/*
 * Keeps the seek state and the time texts for three layouts. `chooseLayout` picks the layout,
 * which places the slider by calling `renderSlider`, while the handlers stay here. A drag runs
 * `start`, then `preview` for each move, then `seek`.
 */
import { useEffect, useRef, useState } from 'react';
import { getDurationInMinutes } from '../../../../cells/engine/cellUtils';
import { useIsRTL } from '../../../../core/utils/localization';
import { playerManager } from '../../../core/playerManager';
import { textStyle } from '../textStyle';
import type { ControlProps, LayoutState } from '../types';
import { DockedSlider } from './DockedSlider';
import { FullscreenSlider } from './FullscreenSlider';
import { InlineSlider } from './InlineSlider';
import { Slider, type SliderProps } from './Slider';
import { useProgressState } from './useProgressState';

/**
 * In milliseconds. A finger that rests on the slider sends no changes, so a timer repeats
 * `keepAlive` during the hold.
 */
const KEEP_ALIVE_EVERY = 4000;
/** The slider's maximum value while the duration is unknown. */
const UNKNOWN_DURATION = 9999;
const THUMB = { still: 16, held: 24 };

/** Shows the playback position and lets the viewer seek. The player seeks once, when the finger lifts. */
export function ProgressBar({
  layoutState,
  ...controls
}: ControlProps & { readonly layoutState: LayoutState }) {
  const { value, visible, keepAlive } = controls;
  const [showsRemaining, setShowsRemaining] = useState(false);
  const [isSeeking, setSeeking] = useState(false);
  const [{ elapsed, remaining, currentTime, duration }, update] = useProgressState(isSeeking);
  const holding = useRef<ReturnType<typeof setInterval>>(undefined);
  const isRTL = useIsRTL();
  // With a duration of 100 in a right-to-left layout, position 30 becomes slider value 70, and 70
  // becomes 30 again. A position of 105 gives 0, not -5.
  const maximumValue = duration || UNKNOWN_DURATION;
  /** Converts a playback position to a slider value, and a slider value to a position. */
  const mirrored = (position: number) => Math.max(0, isRTL ? maximumValue - position : position);

  // Unmounting in the middle of a drag skips `seek`, so the timer must be stopped here.
  useEffect(() => () => clearInterval(holding.current), []);

  // Clears an earlier timer first; otherwise a second start would lose its handle and leave it
  // running.
  const start = () => {
    keepAlive();
    clearInterval(holding.current);
    holding.current = setInterval(keepAlive, KEEP_ALIVE_EVERY);
    setSeeking(true);
  };
  // Moves only the displayed position; the player is not told yet.
  const preview = (sliderValue: number) => {
    if (visible) update(mirrored(sliderValue));
  };
  // If the controls hid during the drag, nothing is sought, but the timer and the seeking state
  // still end.
  const seek = (sliderValue: number) => {
    keepAlive();
    clearInterval(holding.current);
    if (visible) {
      playerManager.seeking(mirrored(sliderValue));
      update(mirrored(sliderValue));
    }
    setSeeking(false);
  };

  // `settings` is spread last, so a layout can override the defaults, as the docked one does with
  // a thumb size of 0.
  const renderSlider = (settings: Partial<SliderProps>) => (
    <Slider
      value={mirrored(duration === 0 ? 0 : currentTime)}
      maximumValue={maximumValue}
      thumbSize={isSeeking ? THUMB.held : THUMB.still}
      thumbOpacity={layoutState.inline && !visible ? 0 : 1}
      animateTransitions={currentTime !== 0 && !isSeeking}
      onSlidingStart={start}
      onValueChange={preview}
      onSlidingComplete={seek}
      {...settings}
    />
  );

  const Layout = chooseLayout(layoutState);
  return (
    <Layout
      {...controls}
      isRTL={isRTL}
      renderSlider={renderSlider}
      time={[elapsed, showsRemaining ? `-${remaining}` : getDurationInMinutes(duration)]}
      timeStyle={textStyle(value, 'scrub')}
      onTimePress={() => {
        keepAlive();
        setShowsRemaining(!showsRemaining);
      }}
    />
  );
}

/**
 * `docked` wins when both flags are set.
 */
function chooseLayout({ docked, inline }: LayoutState) {
  if (docked) return DockedSlider;
  return inline ? InlineSlider : FullscreenSlider;
}
