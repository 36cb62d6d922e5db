import { once } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Unsubscribe } from './contract';
import { host } from './host';
import { onNetworkReturn } from './networkReturn';

/*
 * Requests of feeds, pictures and pages can fail although the device counts as online. Such an address is
 * requested again a few times, at growing intervals, and then only when the network, the app or the viewer
 * returns. A wrong address is therefore not requested in an endless loop.
 */

/** In milliseconds: how long an address waits for its first retry, its second one, and so on. */
const WAITS = [3000, 6000, 12_000, 24_000];

/**
 * Requests an address again. `isSilent` is true if the viewer has no reason to expect a new request, and
 * should therefore see it only if it succeeds.
 */
type Retry = (isSilent: boolean) => void;

interface Failure {
  /** How often the address was requested again since a server, the network or the viewer last returned. */
  tries: number;
  timer?: ReturnType<typeof setTimeout>;
  /** The retries of all views that show this address. */
  readonly retries: Set<Retry>;
}

const failures = new Map<string, Failure>();

/**
 * Calls `retry` when the failed address should be requested again, also when a hidden view is shown again.
 * Each failure must be a new object. Without a failure, nothing happens.
 */
export function useRetry(address: string | undefined, failure: object | undefined, retry: Retry): void {
  const latestRetry = useEffectEvent(retry);
  const known = useRef<object>(undefined);

  useEffect(() => {
    if (!address || !failure) return;
    // React runs this effect again when a hidden view is shown again
    const isShownAgain = failure === known.current;
    if (isShownAgain || !known.current) allowRetries(address);
    const stop = awaitRetry(address, (isSilent) => latestRetry(isSilent));
    if (isShownAgain) latestRetry(false);
    known.current = failure;
    return stop;
  }, [address, failure]);
}

/**
 * Call this function when an address has loaded. If it had failed before, the server responds again, and all
 * other failed addresses are requested at once.
 */
export function reportLoaded(address: string): void {
  if (failures.get(address)?.tries) retryAll(true);
}

function awaitRetry(address: string, retry: Retry): Unsubscribe {
  followReturns();
  const failure: Failure = failures.get(address) ?? { tries: 0, retries: new Set() };
  failures.set(address, failure);
  failure.retries.add(retry);

  const wait = WAITS[failure.tries];
  if (wait) {
    failure.timer ??= setTimeout(() => {
      failure.tries += 1;
      callRetries(failure, true);
    }, wait);
  }
  return () => {
    failure.retries.delete(retry);
    if (failure.retries.size === 0) stopTimer(failure);
  };
}

/**
 * Allows an address further retries, because the viewer has come back to it. One try stays counted: by it,
 * `reportLoaded` notices that the server responds again.
 */
function allowRetries(address: string): void {
  const failure = failures.get(address);
  if (failure) failure.tries = Math.min(failure.tries, 1);
}

const followReturns = once(() => {
  onNetworkReturn(() => retryAll(false));
  host.appState.addListener((state) => {
    if (state === 'active') retryAll(false);
  });
});

function retryAll(isSilent: boolean): void {
  for (const failure of failures.values()) failure.tries = 0;
  for (const failure of [...failures.values()]) callRetries(failure, isSilent);
}

function callRetries(failure: Failure, isSilent: boolean): void {
  stopTimer(failure);
  for (const retry of [...failure.retries]) retry(isSilent);
}

function stopTimer(failure: Failure): void {
  clearTimeout(failure.timer);
  failure.timer = undefined;
}
