/*
 * Creates the plugin's log functions under one subsystem, named after the plugin's identifier.
 */
import { createLogger } from '../../core/utils/createLogger';

export const USER_ACCOUNT = 'lumeno-user-account-ui-component';

export const { log_debug, log_info, log_warning, log_error } = createLogger({
  subsystem: `plugins/${USER_ACCOUNT}`,
});
