/*
 * Passes exportPlugin a data source provider whose code sits behind a dynamic import, under one
 * shared name.
 */
import { exportPlugin } from '../../../core/plugins/registry';
import { lateProvider } from '../../v1/lateProvider';

const NAME = 'pebblo-dsp';
const provider = lateProvider(NAME, async () => (await import('./pebbloProvider')).pebbloProvider);

export default exportPlugin('pebbloDsp', provider, 'data_source_provider', NAME);
