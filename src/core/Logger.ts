import { host } from '../platform';
import { CrashReporter } from './CrashReporter';

type Output = (...values: unknown[]) => void;
const silent: Output = () => {};

/** How much is written to the console. Each level includes the previous ones. */
export const LOG_LEVEL = { errors: 0, warnings: 1, lines: 2, everything: 3 };

/** Writes to the console, as much as its `LOG_LEVEL` allows. */
export class Logger {
  static readonly console_log: Output = (...values) => host.console.log(...values);
  static readonly console_warn: Output = (...values) => host.console.warn(...values);
  static readonly console_error: Output = (...values) => host.console.error(...values);

  // These four do nothing until the first level is set.
  static log = silent;
  /** Writes a detail, which is shown only at the highest level. */
  static logForever = silent;
  static warn = silent;
  /** Writes an error. Other code may replace this function. */
  static error = silent;

  private static curLogLevel = LOG_LEVEL.lines;

  static get logLevel() {
    return this.curLogLevel;
  }
  static set logLevel(level: number) {
    this.curLogLevel = level;
    this.logForever = level >= LOG_LEVEL.everything ? this.console_log : silent;
    this.log = level >= LOG_LEVEL.lines ? this.console_log : silent;
    this.warn = level >= LOG_LEVEL.warnings ? this.console_warn : silent;
    this.error = level >= LOG_LEVEL.errors ? this.console_error : silent;
  }

  static get isDebugLevel() {
    return this.curLogLevel === LOG_LEVEL.everything;
  }

  /** Reports an error that was caught at `location`. */
  static catchError(location: string, error: unknown) {
    const reporter = CrashReporter.getInstance();
    if (error instanceof Error) reporter.manualReport(location, error.message, error.stack);
    else reporter.manualReport(location, String(error));
  }

  static getErrorStr(error: unknown): string {
    if (error instanceof Error) return `message:${error.message} stack:${error.stack}`;
    return error ? JSON.stringify(error) : String(error);
  }
}
