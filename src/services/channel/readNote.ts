import { Logger } from '../../core/Logger';

/** Reads the JSON that the game sent with a request, and that comes back in the answer's `userData`. */
export function readNote(userData: unknown): Readonly<Record<string, unknown>> {
  try {
    return JSON.parse(String(userData)) ?? {};
  } catch {
    Logger.warn('the channel returns something that the game did not write:', userData);
    return {};
  }
}
