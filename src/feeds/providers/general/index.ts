/*
 * Exports a data source provider whose implementation stays behind a dynamic import, given to
 * lateProvider as a loader.
 */
import { exportPlugin } from '../../../core/plugins/registry';
import { lateProvider } from '../../v1/lateProvider';

const NAME = 'general-provider';
const provider = lateProvider(NAME, async () => (await import('./generalProvider')).generalProvider);

export default exportPlugin('generalProvider', provider, 'data_source_provider', NAME);
