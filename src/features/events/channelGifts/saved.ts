/** What is saved about the gifts for players who come through the channel. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import { LAUNCH_REWARD_STATE } from '../constants';

export const SAVED = saveKeys({
  /** The gift for starting the game from the channel's side bar, and when it was taken. */
  mgrLaunchReward: shape.fields({
    state: shape.oneOf(Object.values(LAUNCH_REWARD_STATE), LAUNCH_REWARD_STATE.CANNOT_OBTAIN),
    rewardTime: shape.past(0),
  }),
  /** The tasks for inviting friends that were rewarded. */
  mgrShareReward: shape.fields({ receivedReward: shape.marks() }),
});
