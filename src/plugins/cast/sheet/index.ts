import { whenDrawn } from '../../../core/plugins/whenDrawn';

export const CastModal = whenDrawn(async () => (await import('./CastModal')).CastModal);
