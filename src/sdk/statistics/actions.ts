/** The events that the game reports with "/c/postMegadata". */
import { STATIS_TYPE } from '../CVConst';

interface Action {
  /** The kind of its row. */
  readonly type: string;
  /** How many values come before the versions in its row; any others follow at the end. */
  readonly places: number;
}

export const ACTIONS = {
  /** Its values are the level and an extra. */
  levelStart: { type: STATIS_TYPE.LEVEL_START_EVENT, places: 2 },
  /** Its values are the level, the result, an extra and five zeros. The SDK adds the seconds as the last value. */
  levelComplete: { type: STATIS_TYPE.LEVEL_COMPLETE_EVENT, places: 8 },
  /** Its values are the item, 1 for gained or 0 for spent, the amount and the reason. */
  coinChange: { type: STATIS_TYPE.COIN_CHANGE_EVENT, places: 4 },
  /** Its values are the item, the count and an extra. */
  itemBuy: { type: STATIS_TYPE.ITEM_BUY, places: 3 },
  /** Its values are the reason of the offer, the goods and the result. */
  buyAction: { type: STATIS_TYPE.BUY_ACTION, places: 3 },
  /** Its values are the event's id and two more; a log has further ones. */
  commonEvent: { type: STATIS_TYPE.COMMON_EVENT, places: 3 },
  /** Its values are the ad point and its state. */
  videoPointEvent: { type: STATIS_TYPE.VIDEO_POINT_EVENT, places: 2 },
} as const satisfies Readonly<Record<string, Action>>;
export type ActionName = keyof typeof ACTIONS;

export function isActionName(name: string | undefined): name is ActionName {
  return name !== undefined && Object.hasOwn(ACTIONS, name);
}
