/** Numbers and texts of the hub. */

/** At most so many seconds away are paid for. */
export const MAX_OFFLINE_TIME = 9000;

/** This text stands in for a forbidden word. */
export const REP_STR = '**';
/** Signs that cannot hide a forbidden word: they are taken out before a text is looked at. */
export const REP_NO_SYMBOL = '!@#$%^&*()~<>,./?;:\'"[]{}\\-=_+`|\n\r\t\b ';

/** Whether the character under contract sleeps. */
export const ROLE_STATE = { asleep: 0, fallingAsleep: 1, awake: 2, wakingUp: 3 } as const;
