import { pluginsLogger } from '../logger';

/** A plugin's logger, for records of a message and its data. */
export function createLogger({ subsystem }: { subsystem: string }) {
  const logger = pluginsLogger.addSubsystem(subsystem);
  const write =
    (level: 'debug' | 'error' | 'info' | 'log' | 'warning') =>
    (message: string, data?: unknown): void =>
      logger[level]({ message, data });

  return {
    log_debug: write('debug'),
    log_error: write('error'),
    log_info: write('info'),
    log_verbose: write('log'),
    log_warning: write('warning'),
  };
}
