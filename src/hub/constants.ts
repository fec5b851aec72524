/** Numbers that the hub and its features use. */
import { HOUR } from '../core/tools/seconds';

/** For how many seconds at most the doll earns coins until they are paid. */
export const MAX_OFFLINE_TIME = 9000;
/** Seconds until subscribing is rewarded again: from the day's midnight to 18:00 of the next day. */
export const SUBSCRIPTION_PAUSE = 42 * HOUR;

/** How many chips give one of the staves that are won in the classroom. */
export const CHIPS_OF_STAFF = 4;

/** The states of the character under contract: asleep or awake. */
export const ROLE_STATE = { asleep: 0, fallingAsleep: 1, awake: 2, wakingUp: 3 } as const;
