import { exportPlugin } from '../../../core/plugins/registry';
import { generalProvider } from './generalProvider';

export default exportPlugin('generalProvider', generalProvider, 'data_source_provider', 'general-provider');
