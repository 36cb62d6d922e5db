/*
 * Gets the sheet through a dynamic import, handed to `whenDrawn`.
 */
import { whenDrawn } from '../../../core/late/whenDrawn';

export const CastModal = whenDrawn(async () => (await import('./CastModal')).CastModal);
