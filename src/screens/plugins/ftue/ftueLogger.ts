/*
 * Holds the plugin's identifier and the log functions that carry it.
 */
import { createLogger } from '../../../core/utils/createLogger';

export const PLUGIN_ID = 'first-time-user-experience-screen';

export const { log_debug, log_info, log_error, log_warning, log_verbose } = createLogger({
  subsystem: PLUGIN_ID,
});
