import type { Done } from '../contracts/shared';
import { Logger } from './Logger';

/** Runs a step and reports its error, so that a failing step does not stop the next one. */
export function guarded(location: string, step: Done) {
  try {
    step();
  } catch (error) {
    Logger.catchError(location, error);
  }
}

/** Runs calls that have waited together. An error in one does not stop the others. */
export function callAll(location: string, calls: readonly Done[]) {
  for (const call of calls) guarded(location, call);
}
