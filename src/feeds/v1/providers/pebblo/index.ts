/*
 * Registers this provider as a data source plugin, with its implementation behind a dynamic import
 * that is handed to `whenAsked`.
 */
import { whenAsked } from '../../../../core/late/whenAsked';
import { exportPlugin } from '../../../../core/plugins/registry';

const NAME = 'pebblo-dsp';
const handler = whenAsked(async () => (await import('./pebbloProvider')).pebbloProvider.handler);

export default exportPlugin('pebbloDsp', { name: NAME, handler }, 'data_source_provider', NAME);
