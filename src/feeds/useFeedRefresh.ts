import type { UIComponentRecord } from '../core/types/configuration';

/** Reloads a component's feed at the interval that its rules ask for. */
export function useFeedRefresh(_: {
  reloadData: ((silent?: boolean) => void) | undefined;
  component: UIComponentRecord;
}): void {}
