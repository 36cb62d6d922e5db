/*
 * Lets a hook's screen be fetched separately from the code using it.
 */
import { whenDrawn } from '../late/whenDrawn';

export const HookRenderer = whenDrawn(async () => (await import('./HookRenderer')).HookRenderer);
