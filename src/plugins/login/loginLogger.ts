import { createLogger } from '../../core/utils/createLogger';

export const PLUGIN_ID = 'lumeno-login-flow';

export const { log_info, log_error } = createLogger({ subsystem: PLUGIN_ID });

/** The parts of an error that may be logged. A request's error also holds the tokens that were sent. */
export const reportOf = (error: unknown) => {
  const { message, response } = error as Error & { response?: { status?: number } };
  return { message, status: response?.status };
};
