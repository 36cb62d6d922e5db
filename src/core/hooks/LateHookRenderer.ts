import { whenDrawn } from '../plugins/whenDrawn';

export const HookRenderer = whenDrawn(async () => (await import('./HookRenderer')).HookRenderer);
