import type { ReactElement } from 'react';
import { isHookRoute } from '../../core/navigation/routes';
import type { StackAction } from '../../core/navigation/types';

/** Limits the memory that kept screens need. Earlier screens are rendered again when the user returns. */
const KEPT_SCREENS = 3;

/**
 * Returns the screens to keep for going back when `next` replaces `left`. Hook screens are not kept, because
 * the user never goes back to them. The key of a screen begins with its route.
 */
export function keepScreens(
  kept: readonly ReactElement[],
  left: ReactElement,
  next: ReactElement,
  action: StackAction | undefined,
  /** Whether replaced screens are kept as well, as on Apple TVs. */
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
