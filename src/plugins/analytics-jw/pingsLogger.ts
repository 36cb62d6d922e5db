/*
 * Creates the loggers shared by the analytics code, filed under the plugin's namespace.
 */
import { createLogger } from '../../core/utils/createLogger';
import { NAMESPACE } from './constants';

export const { log_error, log_verbose, log_warning } = createLogger({
  category: 'plugin',
  subsystem: NAMESPACE,
});
