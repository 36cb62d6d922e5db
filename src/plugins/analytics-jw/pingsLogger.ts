import { createLogger } from '../../core/utils/frameworks/createLogger';
import { NAMESPACE } from './constants';

export const { log_error, log_verbose, log_warning } = createLogger({
  category: 'plugin',
  subsystem: NAMESPACE,
});
