import { Logger, pluginsLogger } from './logger';

/** Creates a logger for a plugin. Its functions take a message and optional data. */
export function createLogger({ subsystem, category }: { subsystem: string; category?: string }) {
  const logger = category ? new Logger(category, subsystem) : pluginsLogger.addSubsystem(subsystem);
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
