import { useLayoutEffect } from 'react';

/** Tells the river that the component has been rendered. */
export function useReportOnMount(onLoadFinished: () => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new callback is no reason to report again
  useLayoutEffect(() => onLoadFinished(), []);
}
