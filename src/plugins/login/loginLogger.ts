import { createLogger } from '../../core/utils/createLogger';

export const PLUGIN_ID = 'lumeno-login-flow';

export const { log_info, log_error } = createLogger({ subsystem: PLUGIN_ID });

/** What may be logged of a failure: a failed request holds the tokens that it sent. */
export const reportOf = (error: unknown) => {
  const { message, response } = error as Error & { response?: { status?: number } };
  return { message, status: response?.status };
};
