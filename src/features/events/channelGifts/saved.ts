/** What is saved about the gifts for players who come through the channel. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

/** The gift for players who come from the channel's side bar. */
export const LAUNCH_REWARD_STATE = { CANNOT_OBTAIN: 1, CAN_OBTAIN: 2, OBTAINED: 3 };

export const SAVED = saveKeys({
  /** The gift for starting the game from the channel's side bar, and when it was taken. */
  mgrLaunchReward: shape.fields({
    state: shape.oneOf(Object.values(LAUNCH_REWARD_STATE), LAUNCH_REWARD_STATE.CANNOT_OBTAIN),
    rewardTime: shape.past(0),
  }),
  /** The tasks for inviting friends that were rewarded. */
  mgrShareReward: shape.fields({ receivedReward: shape.marks() }),
});
