/*
 * Animates numbers in the browser, frame by frame. `timing` writes into a `Value`, which tells its
 * listeners; an animated component reads the present numbers while it renders, and then follows
 * the values they came from. A changed style is written straight to the element, while any other
 * changed prop renders the component again. Each `Value` holds the one animation that runs on it,
 * so that a new animation or `setValue` ends the earlier one.
 */
import { type ComponentType, useLayoutEffect, useReducer, useRef } from 'react';
import { Easing, StyleSheet, View } from 'react-native';
import { StyleSheet as WebStyleSheet } from 'react-native-web';
import { useLocaleContext } from 'react-native-web/dist/modules/useLocale/index.js';

interface AnimationEnd {
  /** False when the animation was stopped before its end. */
  readonly finished: boolean;
}
interface Animation {
  readonly start: (onEnd?: (end: AnimationEnd) => void) => void;
  readonly stop: () => void;
}
interface Range {
  readonly inputRange: readonly number[];
  readonly outputRange: readonly number[];
}
interface TimingOptions {
  readonly toValue: number;
  readonly duration?: number;
  readonly delay?: number;
  readonly easing?: (share: number) => number;
}

/** A number that can be animated, together with the views whose style contains the number. */
class Value {
  /**
   * Lets readers treat a value and an interpolation alike: both have a `source` to follow.
   */
  readonly source: Value = this;
  readonly listeners = new Set<() => void>();
  running: Animation | undefined;

  constructor(private current: number) {}

  get = () => this.current;

  /**
   * Leaves the running animation alone, unlike `setValue`, because the animation's own frames
   * write through here.
   */
  set(value: number): void {
    this.current = value;
    // Goes through a copy, so that listeners added during the calls are not called in the same
    // round.
    for (const listener of [...this.listeners]) listener();
  }

  setValue(value: number): void {
    this.running?.stop();
    this.set(value);
  }

  interpolate = (range: Range) => new Interpolation(this, range);
}

class Interpolation {
  constructor(
    readonly source: Value,
    private readonly range: Range,
  ) {}

  get = () => interpolated(this.source.get(), this.range);
}

/** Interpolates linearly between the points. The outer lines continue beyond the first and last point. */
export function interpolated(value: number, { inputRange, outputRange }: Range): number {
  // Index 0 is skipped, so that a value below the first point uses the first line. With the points
  // 0, 1 and 2, the value 1.5 finds index 2 and lies between 1 and 2, while 3 finds none and takes
  // the last line.
  const next = inputRange.findIndex((end, index) => index > 0 && value <= end);
  const end = next === -1 ? inputRange.length - 1 : next;
  const [from = 0, to = 0] = inputRange.slice(end - 1);
  const [low = 0, high = 0] = outputRange.slice(end - 1);
  return low + ((value - from) / (to - from)) * (high - low);
}

function timing(value: Value, options: TimingOptions): Animation {
  const { toValue, duration = 500, delay = 0, easing = Easing.inOut(Easing.ease) } = options;
  let frame = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let report: ((end: AnimationEnd) => void) | undefined;

  const end = (finished: boolean) => {
    // An animation that has already ended or been replaced must neither report again nor clear its
    // successor.
    if (value.running !== animation) return;
    // Cleared before the report, so that the callback can start another animation on this value,
    // and a `stop` from within it does nothing.
    value.running = undefined;
    clearTimeout(timer);
    cancelAnimationFrame(frame);
    report?.({ finished });
  };
  const run = () => {
    // Read after the delay, so the motion begins at the value of that moment.
    const from = value.get();
    const began = performance.now();
    const step = () => {
      // A duration of 0 arrives at once, without a division by zero.
      const share = duration > 0 ? Math.min((performance.now() - began) / duration, 1) : 1;
      // The last step writes `toValue` itself, so neither rounding nor the easing can miss the
      // target.
      value.set(share === 1 ? toValue : from + (toValue - from) * easing(share));
      // A listener may have stopped or replaced the animation during `set`. Another frame
      // requested now would keep writing to the value.
      if (value.running !== animation) return;
      if (share === 1) end(true);
      else frame = requestAnimationFrame(step);
    };
    step();
  };
  const animation: Animation = {
    start(onEnd) {
      value.running?.stop();
      value.running = animation;
      report = onEnd;
      if (delay > 0) timer = setTimeout(run, delay);
      else run();
    },
    stop: () => end(false),
  };
  return animation;
}

/** Ends when all animations have ended. When one animation is stopped, the others stop too. */
function parallel(animations: readonly Animation[]): Animation {
  const stop = () => {
    for (const animation of animations) animation.stop();
  };
  return {
    start(onEnd) {
      let left = animations.length;
      let allFinished = true;
      for (const animation of animations) {
        animation.start(({ finished }) => {
          // Only the first stopped animation stops the others. Their reports come back here while
          // `stop` runs, and find `allFinished` already false.
          if (!finished && allFinished) {
            allFinished = false;
            stop();
          }
          left -= 1;
          if (left === 0) onEnd?.({ finished: allFinished });
        });
      }
    },
    stop,
  };
}

type Moving = Value | Interpolation;
type Props = Readonly<Record<string, unknown>>;

function createAnimatedComponent(Component: ComponentType<Props>): ComponentType<Props> {
  return function AnimatedComponent({ style, ...props }) {
    const element = useRef<HTMLElement>(null);
    const { direction: writingDirection } = useLocaleContext();
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    // New readers for each rendering, so values that the props or style no longer contain are not
    // followed any further.
    const drawn = readerOf();
    const styled = readerOf();
    const still = { ...mapValues(props, drawn.read), style: readStyle(style, styled.read) };

    // Has no dependency list on purpose: after each rendering, the listeners of the previous
    // readers are removed and those of the new ones added.
    useLayoutEffect(() => {
      // each frame changes only the element's style: rendering the component again would be visibly slow
      const move = () => {
        // Turns the present style into CSS. The writing direction decides on which side `start`
        // and `end` lie.
        const [, inlineStyle] = WebStyleSheet.resolve(readStyle(style, styled.read), { writingDirection });
        if (element.current) Object.assign(element.current.style, inlineStyle);
      };
      const releases = [drawn.follow(redraw), styled.follow(move)];
      return () => {
        for (const release of releases) release();
      };
    });
    return <Component {...still} ref={element} />;
  };
}

/** Reads the present numbers from props or styles, and remembers which of them are animated. */
function readerOf() {
  // Keeps the number seen at the rendering, so that `follow` can notice a change made before it
  // subscribed.
  const sources = new Map<Value, number>();
  return {
    read(part: unknown): unknown {
      if (!isMoving(part)) return part;
      // Notes the source rather than the interpolation: several interpolations of one value then
      // need only one listener.
      sources.set(part.source, part.source.get());
      return part.get();
    },
    follow(listener: () => void) {
      for (const { listeners } of sources.keys()) listeners.add(listener);
      // a value may have changed since it was read for the rendering
      if ([...sources].some(([source, known]) => source.get() !== known)) listener();
      return () => {
        for (const { listeners } of sources.keys()) listeners.delete(listener);
      };
    },
  };
}

function readStyle(style: unknown, read: (part: unknown) => unknown): object {
  // `transform` is handled apart, because its numbers lie one level deeper, in a list of objects
  // such as `{ translateX }`.
  const { transform, ...flat } = (StyleSheet.flatten(style as object) ?? {}) as Record<string, unknown>;
  const moved = Array.isArray(transform) ? transform.map((part: Props) => mapValues(part, read)) : transform;
  return { ...mapValues(flat, read), ...(moved === undefined ? {} : { transform: moved }) };
}

const mapValues = (object: Props, change: (value: unknown) => unknown): Record<string, unknown> =>
  Object.fromEntries(Object.entries(object).map(([key, value]) => [key, change(value)]));

const isMoving = (part: unknown): part is Moving => part instanceof Value || part instanceof Interpolation;

/** The parts of `Animated` that the app uses. The version of react-native-web has ten times as much code. */
export const Animated = {
  Value,
  View: createAnimatedComponent(View as unknown as ComponentType<Props>),
  createAnimatedComponent,
  parallel,
  timing,
};
