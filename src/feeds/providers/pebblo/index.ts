import { exportPlugin } from '../../../core/plugins/registry';
import { pebbloProvider } from './pebbloProvider';

export default exportPlugin('pebbloDsp', pebbloProvider, 'data_source_provider', 'pebblo-dsp');
