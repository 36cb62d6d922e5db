import type { ComponentChildren } from 'preact';
import React, {
  createContext,
  createElement,
  useContext,
  useEffect as useLastingEffect,
  useLayoutEffect as useLastingLayoutEffect,
  useState,
} from 'preact/compat';
import type { ActivityProps, DependencyList, EffectCallback, ReactNode } from 'react';

// React as the app's pages have it: Preact, which is read and run much sooner, and `Activity`, which that lacks.

// @ts-expect-error: its types don't allow this
export * from 'preact/compat';

type UseEffect = (run: EffectCallback, dependencies?: DependencyList) => void;

/** The effects of what stands in an `Activity`. They rest for as long as it is hidden. */
class Effects {
  private readonly entries = new Set<{ readonly run: EffectCallback; end?: ReturnType<EffectCallback> }>();

  constructor(public running: boolean) {}

  add(run: EffectCallback): () => void {
    const entry = { run, end: this.running ? run() : undefined };
    this.entries.add(entry);
    return () => {
      this.entries.delete(entry);
      entry.end?.();
    };
  }

  /** Starts them, and returns what ends them. */
  readonly start = (): (() => void) => {
    this.change(true);
    return () => this.change(false);
  };

  private change(running: boolean): void {
    if (running === this.running) return;
    this.running = running;
    for (const entry of [...this.entries]) {
      attempt(() => {
        const end = entry.end;
        entry.end = undefined;
        if (running) entry.end = entry.run();
        else end?.();
      });
    }
  }
}

/** The effects around a component, by when they run. */
const Surroundings = createContext<{ readonly passive: Effects; readonly layout: Effects } | undefined>(
  undefined,
);

const restingIn =
  (moment: 'passive' | 'layout', useLasting: UseEffect): UseEffect =>
  (run, dependencies) => {
    const effects = useContext(Surroundings)?.[moment];
    useLasting(() => (effects ? effects.add(run) : run()), dependencies);
  };

export const useEffect = restingIn('passive', useLastingEffect);
export const useLayoutEffect = restingIn('layout', useLastingLayoutEffect);

/** What can wait until the page has nothing else to do. */
const waiting: (() => void)[] = [];
const LONGEST_WAIT = 50;
const whenIdle =
  globalThis.requestIdleCallback ?? ((run: () => void, _options: object) => void setTimeout(run, 1));

/** Drawing can't be interrupted here, so it waits for a pause. */
export function startTransition(change: () => void): void {
  waiting.push(change);
  if (waiting.length === 1) whenIdle(changeAll, { timeout: LONGEST_WAIT });
}

function changeAll(): void {
  for (const change of waiting.splice(0)) attempt(change);
}

/** What stands beside it still has to change. */
function attempt(change: () => void): void {
  try {
    change();
  } catch (error) {
    reportError(error);
  }
}

export function useDeferredValue<T>(value: T): T {
  const [deferred, setDeferred] = useState(value);
  useLastingEffect(() => startTransition(() => setDeferred(() => value)), [value]);
  return deferred;
}

/** Keeps what was drawn while it is hidden, and lets its effects rest. */
export function Activity({ mode = 'visible', children }: ActivityProps): ReactNode {
  const isShown = mode === 'visible';
  const around = useContext(Surroundings);
  const [effects] = useState(() => ({
    passive: new Effects(isShown && around?.passive.running !== false),
    layout: new Effects(isShown && around?.layout.running !== false),
  }));
  useEffect(() => (isShown ? effects.passive.start() : undefined), [isShown, effects]);
  useLayoutEffect(() => (isShown ? effects.layout.start() : undefined), [isShown, effects]);
  return createElement(
    'div',
    { style: { display: isShown ? 'contents' : 'none' } },
    createElement(Surroundings.Provider, { value: effects }, children as ComponentChildren),
  ) as ReactNode;
}

export default { ...React, Activity, startTransition, useDeferredValue, useEffect, useLayoutEffect };
