/*
 * Turns log calls into uniform records and passes each one to the host's log, or to the console if
 * the host has none. The level methods all go through one private write, which normalizes the
 * input and adds the logger's category, subsystem and context. The shared loggers below descend
 * from a single root that is built when the module loads.
 */
import type { LogRecord } from '../../host/contract';
import { host } from '../../host/host';

export interface LogMessage {
  readonly message: string;
  readonly data?: unknown;
  readonly error?: unknown;
  readonly exception?: unknown;
  /** Marks a message for the app's developers, which a host may leave out of its own log. */
  readonly jsOnly?: boolean;
}

type Level = LogRecord['level'];

/** The logger of one named subsystem. */
export class Logger {
  /**
   * The numbers rank the levels for the console's threshold; "log" is the lowest, below "debug".
   */
  static readonly logLevels: Readonly<Record<Level, number>> = {
    log: 0,
    debug: 1,
    info: 2,
    warning: 3,
    error: 4,
  };

  readonly logLevels = Logger.logLevels;
  private context: object | undefined;

  constructor(
    public category: string,
    readonly subsystem: string,
  ) {}

  /**
   * The name replaces the parent's instead of extending it: "hooks" under "utils" prints as
   * [Lumeno/hooks]. The child takes the context as it is now.
   */
  addSubsystem(name: string): Logger {
    const child = new Logger(this.category, name);
    child.context = this.context;
    return child;
  }

  /** Adds data to every record that is written from now on. */
  addContext(context: object): this {
    // Builds a new object, so children created earlier keep the old context. Later keys win.
    this.context = { ...this.context, ...context };
    return this;
  }

  log(record: string | LogMessage): void {
    this.write('log', record);
  }

  debug(record: string | LogMessage): void {
    this.write('debug', record);
  }

  info(record: string | LogMessage): void {
    this.write('info', record);
  }

  warning(record: string | LogMessage): void {
    this.write('warning', record);
  }

  warn(record: string | LogMessage): void {
    this.warning(record);
  }

  error(record: string | LogMessage | Error): void {
    this.write('error', record);
  }

  private write(level: Level, given: string | LogMessage | Error): void {
    const { category, subsystem, context } = this;
    const { message, data, exception, jsOnly } = readMessage(given);
    const record: LogRecord = { level, category, subsystem, message, data, exception, context, jsOnly };

    // Looked up on each write, and a host that logs gets every level, unfiltered.
    if (host.log) host.log(record);
    else writeToConsole(record);
  }
}

const root = new Logger('Lumeno', 'app');

export const coreLogger = root.addSubsystem('core');
/** The parent of the plugins' loggers. */
export const pluginsLogger = root.addSubsystem('plugins');
export const utilsLogger = coreLogger.addSubsystem('utils');
export const hooksLogger = utilsLogger.addSubsystem('hooks');
export const componentsLogger = coreLogger.addSubsystem('components');
export const coreAppLogger = coreLogger.addSubsystem('app');
export const bridgeLogger = coreLogger.addSubsystem('bridge');

/**
 * Brings the three accepted forms to one. An Error becomes its own exception, and "error" counts
 * only where "exception" is missing.
 */
function readMessage(given: string | LogMessage | Error): LogMessage {
  if (typeof given === 'string') return { message: given };
  if (given instanceof Error) return { message: given.message, exception: given };
  return { ...given, exception: given.exception ?? given.error };
}

/** Released apps write only warnings and errors to the console, because logging delays the first screen. */
const LEAST_LEVEL = process.env.NODE_ENV === 'production' ? Logger.logLevels.warning : Logger.logLevels.log;

function writeToConsole({ level, category, subsystem, message, data, exception }: LogRecord): void {
  if (Logger.logLevels[level] < LEAST_LEVEL) return;
  const method = level === 'warning' ? 'warn' : level;
  // Undefined details would otherwise be printed as "undefined"; null is still shown.
  const details = [data, exception].filter((detail) => detail !== undefined);
  console[method](`[${category}/${subsystem}] ${message}`, ...details);
}
