import { useLayoutEffect } from 'react';

/** Tells the river that the component stands. */
export function useReportOnMount(onLoadFinished: () => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one report, whatever becomes of its receiver
  useLayoutEffect(() => onLoadFinished(), []);
}
