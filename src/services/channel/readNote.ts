import { Logger } from '../../core/Logger';

/** Reads the JSON that the game sent with a request, and that comes back as `userData` of the answer. */
export function readNote(userData: unknown): Readonly<Record<string, unknown>> {
  try {
    return JSON.parse(String(userData)) ?? {};
  } catch {
    Logger.warn('the channel brings back what the game did not write:', userData);
    return {};
  }
}
