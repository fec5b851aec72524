import { host } from '../platform';
import { CrashReporter } from './CrashReporter';

type Output = (...values: unknown[]) => void;
const silent: Output = () => {};

/** Writes to the console, as much as the level allows: 0 errors, 1 warnings too, 2 log lines, 3 everything. */
export class Logger {
  static readonly console_log: Output = (...values) => host.console.log(...values);
  static readonly console_warn: Output = (...values) => host.console.warn(...values);
  static readonly console_error: Output = (...values) => host.console.error(...values);

  // The four outputs are silent until the first level is set.
  static log = silent;
  /** Writes a detail, which only shows at level 3. */
  static logForever = silent;
  static warn = silent;
  /** Writes an error. Others may put a function of their own in its place. */
  static error = silent;

  private static curLogLevel = 2;

  static get logLevel() {
    return this.curLogLevel;
  }
  static set logLevel(level: number) {
    this.curLogLevel = level;
    this.logForever = level >= 3 ? this.console_log : silent;
    this.log = level >= 2 ? this.console_log : silent;
    this.warn = level >= 1 ? this.console_warn : silent;
    this.error = level >= 0 ? this.console_error : silent;
  }

  static get isDebugLevel() {
    return this.curLogLevel === 3;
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
