/*
 * Remembers which tasks for inviting friends were paid, as marks by task id in the save record. It
 * neither checks the number of friends nor gives the reward: the caller does both. After a new
 * mark is saved, a message tells open panels to read the marks again.
 */
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { db } from '../../../data/tables/db';
import { SAVED } from './saved';

/** Tasks for inviting friends. Each pays once. */
export class mgrShareReward extends _mgrBase {
  /** A task without an id counts as rewarded. */
  static isRewardReceived(taskId: number) {
    return taskId === 0 || FileRecord.getData(SAVED.mgrShareReward).receivedReward[taskId] === true;
  }
  static markRewardReceived(taskId: number) {
    // A second call for the same task saves nothing and sends no message.
    if (this.isRewardReceived(taskId)) return;
    const { receivedReward } = FileRecord.getData(SAVED.mgrShareReward);
    FileRecord.setData(SAVED.mgrShareReward, { receivedReward: { ...receivedReward, [taskId]: true } });
    // Must follow the save, because listeners read the marks again.
    _G.sendMsg('SHARE_REWARD_RECEIVED');
  }
  static isAllRewardReceived() {
    return Object.values(db.get_share_reward_db_map()).every(({ id }) => this.isRewardReceived(id));
  }
}

registry.mgrShareReward = mgrShareReward;
declare module '../../../core/registry' {
  interface Registry {
    mgrShareReward: typeof mgrShareReward;
  }
}
