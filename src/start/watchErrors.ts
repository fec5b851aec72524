import { Logger } from '../core/Logger';
import { host } from '../platform';

/**
 * Passes every error that the game logs or catches to `tell` instead of the console. This is for tests: no setting and
 * no channel can silence errors afterwards.
 */
export function watchErrors(tell: (...values: unknown[]) => void): void {
  Object.defineProperty(host.console, 'error', { get: () => tell, set: () => {} });
  const report = Logger.catchError.bind(Logger);
  Logger.catchError = (location, error) => {
    tell(`Caught in ${location}:`, error);
    report(location, error);
  };
}
