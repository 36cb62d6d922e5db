import type { PipesEntry } from '../../core/types/feed';
import { logger } from './logger';

/** Whether the entry has one of the listed extensions, with any value. */
export function skipHook(list: unknown, payload: PipesEntry | null | undefined): boolean {
  if (!list || !payload) return false;
  if (typeof list !== 'string') {
    logger.error({
      message: 'failed to evaluate extensions for hooks',
      data: { skip_hook_if_extension: list },
    });
    return false;
  }
  const names = list.replace(/\s/g, '').split(',');
  return names.some((name) => Object.hasOwn(payload.extensions ?? {}, name));
}
