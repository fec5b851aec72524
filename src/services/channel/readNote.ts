import { Logger } from '../../core/Logger';

/** What the game wrote into a request comes back as `userData` of the answer. */
export function readNote(userData: unknown): Readonly<Record<string, unknown>> {
  try {
    return JSON.parse(String(userData)) ?? {};
  } catch {
    Logger.warn('the channel brings back what the game did not write:', userData);
    return {};
  }
}
