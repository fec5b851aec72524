/** Codes and numbers of the events and gifts. */
import type { QuestId } from '../../contracts/rows';

/** How many ads each gift for lost saves needs, by task. */
export const maxNumberArr: Readonly<Record<number, number>> = { 1: 5, 2: 3, 3: 3, 4: 3 };

/** The quest that gives chips of character 12 during her event. */
export const NING_HENG_QUEST: QuestId = '7047';

/** The gift for players who come from the channel's side bar. */
export const LAUNCH_REWARD_STATE = { CANNOT_OBTAIN: 1, CAN_OBTAIN: 2, OBTAINED: 3 } as const;
export const LAUNCH_REWARD_TYPE = { ONCE: 0, EVERY_DAY: 1 } as const;
