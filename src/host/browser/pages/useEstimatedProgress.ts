import { useEffect, useRef } from 'react';

/** In milliseconds. */
const STEP = 150;

/** Estimates how much of a page has loaded, because a frame does not report its progress. */
export function useEstimatedProgress() {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => clearInterval(timer.current);
  useEffect(() => () => clearInterval(timer.current), []);

  return {
    /** Reports growing numbers up to about 0.99, until `stop` is called. Some pages never finish loading. */
    start(report: (progress: number) => void) {
      let progress = 0;
      stop();
      timer.current = setInterval(() => {
        progress += (1 - progress) / 8;
        report(progress);
        if (progress > 0.99) stop();
      }, STEP);
    },
    stop,
  };
}
