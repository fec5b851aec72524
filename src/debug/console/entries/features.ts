import type { ConsoleEntry } from '../ConsoleEntry';

/** The doors to single features, in the order of their buttons. */
export const featureEntries: readonly ConsoleEntry[] = [];
