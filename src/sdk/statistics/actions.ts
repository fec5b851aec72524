/** The events that the game reports. */

interface Action {
  /** Kind of the row. */
  readonly type: string;
  /** So many values stand before the versions; further ones follow at the end. */
  readonly places: number;
}

export const ACTIONS = {
  /** level, extra */
  levelStart: { type: '8', places: 2 },
  /** level, result, extra, five that are 0, seconds */
  levelComplete: { type: '9', places: 9 },
  /** item, 1 gained or 0 spent, amount, reason */
  coinChange: { type: '5', places: 4 },
  /** item, count, extra */
  itemBuy: { type: '10', places: 3 },
  buyAction: { type: '11', places: 3 },
  /** event, two values; a log has more */
  commonEvent: { type: '7', places: 3 },
  /** ad point, 1 offered or 2 watched */
  videoPointEvent: { type: '12', places: 2 },
} as const satisfies Readonly<Record<string, Action>>;
export type ActionName = keyof typeof ACTIONS;

export const isActionName = (name: string | undefined): name is ActionName => !!name && Object.hasOwn(ACTIONS, name);

/** Kinds of the rows that the SDK reports by itself. */
export const OWN_ROWS = { GAME_START: '1', PAY: '2', ADV: '3', COP_REQUEST: '4', ONLINE_TIME: '6' } as const;

export type AdvResult =
  | 'totalAdvRequest'
  | 'branchAdvRequest'
  | 'loadAdvRequest'
  | 'loadAdvSuccess'
  | 'loadAdvFailed'
  | 'playStart'
  | 'playCompletion'
  | 'success'
  | 'clicked'
  | 'failed'
  | 'hide';
export type PayResult = 'requestPay' | 'success' | 'failed';
