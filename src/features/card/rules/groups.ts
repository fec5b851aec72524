/** Cards that belong together. A full group gives its reward once. */
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { db } from '../../../data/tables/db';
import { isInEdition } from '../../../data/tables/editions';
import { mgrAlert } from '../../../hub/mgrAlert';
import { getCardNum } from './collection';
import { cardRecord, changeCardRecord } from './record';
import { getReward } from './rewards';

export function isCardGroupRewardGot(groupId: number) {
  return cardRecord().gotRewardCardGroupIds.includes(groupId);
}
export function checkCardGroupCollectedAll(groupId: number) {
  const cards = Object.values(db.get_card_group_db(groupId)?.cardGroupContent ?? {});
  if (cards.length === 0) Logger.warn('卡组内容不存在', groupId);
  return cards.length > 0 && cards.every(({ cardId }) => getCardNum(cardId) > 0);
}
/** Gives the reward of a full group, once. If it cannot be taken, says why and returns false. */
export function obtainCardGroupReward(groupId: number): boolean {
  const isGot = isCardGroupRewardGot(groupId);
  if (isGot || !checkCardGroupCollectedAll(groupId)) {
    mgrAlert.alertDialog(isGot ? '已经领取了奖励哦！' : '还没集齐，快去抽卡吧！');
    return false;
  }
  changeCardRecord((record) => record.gotRewardCardGroupIds.push(groupId));
  _G.sendMsg('CARD_GROUP_REWARD_GOT');
  const group = db.get_card_group_db(groupId);
  if (group) getReward(group);
  return true;
}
/** Whether the group is full and its reward has not been taken. */
export function isCardGroupRewardWaiting(groupId: number) {
  return !isCardGroupRewardGot(groupId) && checkCardGroupCollectedAll(groupId);
}
export function hasCardGroupRewardCanGet() {
  return Object.values(db.get_card_group_db_map())
    .filter(isInEdition)
    .some(({ id }) => isCardGroupRewardWaiting(id));
}
