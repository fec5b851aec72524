/** The numeric codes that the game and the channel use. */

/** Codes come as numbers or as text. */
export const ANSWER_CODE = { failure: 0, success: 1, cancelled: 2 };
export const isSuccess = ({ code }: { readonly code?: number | string }) => Number(code) === ANSWER_CODE.success;

/** Some channels answer without any data. */
export const isEmpty = (answer: object) => Object.keys(answer).length === 0;

/** The game has up to two accounts in the channel that a player can follow. */
export const ACCOUNT = { main: 1, second: 2 };
export const FOLLOW_STATE = { following: 1, notFollowing: 2 };
export const FEED_STATUS = { notSubscribed: 0, subscribed: 1 };
/** The channel reports this state while a shortcut can be added. */
export const SHORTCUT_POSSIBLE = 1;

/** The channel's recorder has nothing to share, is recording, or has a finished recording. */
export const RECORD_STATUS = { PRE_RECORD: 1, RECORDING: 2, RECORD_FINISH: 3 } as const;
