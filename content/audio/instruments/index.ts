/** All instruments by name. */
import * as percussion from './percussion';
import * as plucked from './plucked';
import * as struck from './struck';
import * as sung from './sung';
import * as sustained from './sustained';

/**
 * A later spread replaces an earlier entry of the same name.
 */
export const INSTRUMENTS = { ...struck, ...plucked, ...sustained, ...sung };
/**
 * Kept apart because a stroke takes only force and random.
 */
export const PERCUSSION = percussion;

export type InstrumentName = keyof typeof INSTRUMENTS;
export type PercussionName = keyof typeof PERCUSSION;
