import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { mgrAlert } from '../../../hub/mgrAlert';
import { LAUNCH_REWARD_STATE, SAVED } from './saved';

const LAUNCH_REWARD_TYPE = { ONCE: 0, EVERY_DAY: 1 };

/** A gift for starting the game from the channel's side bar. The channel says when that has happened. */
export class mgrLaunchReward extends _mgrBase {
  /** The gift comes once, not every day. @public For channels that ask how often it comes. */
  static readonly LaunchRewardType = LAUNCH_REWARD_TYPE.ONCE;

  static override onload() {
    this.registerMsg({
      SDK_LAUNCH_REWARD_RESULT: () => {
        const state = LAUNCH_REWARD_STATE.CAN_OBTAIN;
        if (!this.isLaunchReward) FileRecord.changeData(SAVED.mgrLaunchReward, { state });
      },
    });
  }
  private static get state() {
    return FileRecord.getData(SAVED.mgrLaunchReward).state;
  }

  /** Whether the gift was taken. */
  static get isLaunchReward() {
    return this.state === LAUNCH_REWARD_STATE.OBTAINED;
  }
  static get canLaunchReward() {
    return this.state === LAUNCH_REWARD_STATE.CAN_OBTAIN;
  }
  /** Marks the gift as taken. If this returns true, the caller must give it. */
  static recieveReward(): boolean {
    if (!this.canLaunchReward) {
      mgrAlert.alertText('请从侧边栏进入！');
      return false;
    }
    FileRecord.setData(SAVED.mgrLaunchReward, { state: LAUNCH_REWARD_STATE.OBTAINED, rewardTime: Timer.time });
    return true;
  }
}

registry.mgrLaunchReward = mgrLaunchReward;
declare module '../../../core/registry' {
  interface Registry {
    mgrLaunchReward: typeof mgrLaunchReward;
  }
}
