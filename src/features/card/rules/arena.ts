/** The wins in the arena, and what they earn. */
import { _G } from '../../../core/_G';
import { FileRecord } from '../../../core/save/FileRecord';
import { db } from '../../../data/tables/db';
import { type ArenaOpponent, SAVED } from '../saved';
import { cardRecord, changeCardRecord } from './record';
import { getReward } from './rewards';

/** Today's opponents. There are none until the arena opens. */
export function getPvpEnemyDatas(): readonly ArenaOpponent[] {
  return cardRecord().pvpEnemyDatas;
}
/** Counts a win against the opponent at this place. */
export function markPvpEnemyDefeated(index: number) {
  changeCardRecord(({ pvpEnemyDatas }) => {
    const opponent = pvpEnemyDatas[index];
    if (opponent) opponent.bDefeated = true;
  });
  addPvpWinCount();
}

export function addPvpWinCount() {
  FileRecord.setData(SAVED.card_pvp_win_count_all, getPvpWinCountAll() + 1);
  changeCardRecord((record) => {
    record.pvpWinCount += 1;
  });
  _G.sendMsg('CARD_PVP_WIN_COUNT_CHANGED');
}
/** The total number of wins. */
export function getPvpWinCountAll() {
  return FileRecord.getData(SAVED.card_pvp_win_count_all);
}
/** The wins that count for the next reward. */
export function getPvpWinCount() {
  return cardRecord().pvpWinCount;
}
/** @public For developers, to start the week again. */
export function resetPvpWinCount() {
  changeCardRecord((record) => {
    record.pvpWinCount = 0;
  });
}

/** The next reward for wins. The last one repeats. */
export function getCurPvpReward() {
  const rewards = Object.values(db.get_card_pvp_reward_db_map());
  return rewards.find(({ id }) => !cardRecord().pvpRewardGotData[id]) ?? rewards.at(-1);
}
/** Pays the next reward if there are enough wins, and returns whether there were. Extra wins are dropped. */
export function tryReceivePvpReward(): boolean {
  const reward = getCurPvpReward();
  if (!reward || getPvpWinCount() < reward.winCount) return false;
  changeCardRecord((record) => {
    record.pvpWinCount = 0;
    record.pvpRewardGotData[reward.id] = true;
  });
  getReward(reward);
  return true;
}
