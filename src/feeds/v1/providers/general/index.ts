/*
 * Exports the general provider as a data source plugin whose implementation is imported by its
 * handler, not with this module.
 */
import { whenAsked } from '../../../../core/late/whenAsked';
import { exportPlugin } from '../../../../core/plugins/registry';

/**
 * The router's alias for plain web addresses refers to this exact name.
 */
const NAME = 'general-provider';
const handler = whenAsked(async () => (await import('./generalProvider')).generalProvider.handler);

export default exportPlugin('generalProvider', { name: NAME, handler }, 'data_source_provider', NAME);
