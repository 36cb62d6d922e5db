import type { ReactElement } from 'react';
import { isHookRoute } from '../../core/navigation/routes';
import type { StackAction } from '../../core/navigation/types';

/** A screen costs memory: whoever goes back further finds it drawn anew. */
const KEPT_SCREENS = 3;

/**
 * The screens that stay for the way back, as they were left, once `next` takes the place of `left`. No way leads
 * back to a hook, which its key begins with.
 */
export function keepScreens(
  kept: readonly ReactElement[],
  left: ReactElement,
  next: ReactElement,
  action: StackAction | undefined,
  /** Whether a screen that was replaced is found again as it was left, as Apple TVs do. */
  keepsReplaced = false,
): readonly ReactElement[] {
  if (action === 'REPLACE') {
    if (!keepsReplaced || isHookRoute(String(left.key))) return [];
    return [...kept, left].filter(({ key }) => key !== next.key).slice(-KEPT_SCREENS);
  }
  const below = action === 'PUSH' && !isHookRoute(String(left.key)) ? [...kept, left] : kept;
  const shown = below.findIndex(({ key }) => key === next.key);
  if (shown >= 0) return below.slice(0, shown);
  return action === 'PUSH' ? below.slice(-KEPT_SCREENS) : [];
}
