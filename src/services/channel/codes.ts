/** The numbers in which the game and the channel speak to each other. */

/** Codes come as numbers or as texts. */
export const ANSWER_CODE = { refused: -1, failure: 0, success: 1 } as const;
export const isSuccess = ({ code }: { readonly code?: number | string }) => Number(code) === ANSWER_CODE.success;

/** The game has up to two accounts in the channel that a player can follow. */
export const ACCOUNT = { main: 1, second: 2 } as const;
export const FOLLOW_STATE = { following: 1, notFollowing: 2 } as const;
export const FEED_STATUS = { notSubscribed: 0, subscribed: 1 } as const;
