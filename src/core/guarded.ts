import type { Done } from '../contracts/shared';
import { Logger } from './Logger';

/** For steps of which none may stop the next: one that fails is reported. */
export function guarded(location: string, step: Done) {
  try {
    step();
  } catch (error) {
    Logger.catchError(location, error);
  }
}
