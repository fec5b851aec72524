/*
 * Plays the special quests through the real manager with small tables, while panels and dialogs
 * are replaced by a list of what was opened. Time is moved by hand, and calling `start(false)`
 * stands for a later visit of the same player.
 */
import { beforeEach, expect, test } from 'vitest';
import { partly } from '../../../core/partly';
import { replaceMembers } from '../../../core/testing';
import { DAY } from '../../../core/tools/seconds';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { DAILY, items, startData, startManagers, wait } from '../../../data/testing';
import { mgrAlert } from '../../../hub/mgrAlert';
import { step } from '../../../platform/testing';
import type { RoleHouseStageConfigRow } from '../../../tables/role-house';
import { mgrRoleHouseSpecialEvent as events } from './mgrRoleHouseSpecialEvent';

const call = (id: string, gid: number, order: number) =>
  partly({ id, type: 15, gid, order, goals: [`${id}Goal`], events: ['House_LTW', 'ltwSpe1'] });
const goal = (id: string) => partly({ id, actionId: 'ROLE_HOUSE_EVENT', targetId: id, type: 'min', value: 1 });
const prize = { rewardId: 'lamp', cinemaIds: ['film'] };

/**
 * `b` is listed before `a` on purpose: the expected sequence follows `gid` and `order`, not the
 * order of the rows. All four quests offer the same reward, `lamp`.
 */
const TABLES = {
  switch_db: { 1: DAILY },
  item_db: items({ lamp: {}, role_house_event_progress: {} }),
  quest_db: { b: call('b', 1, 2), a: call('a', 1, 1), c: call('c', 2, 1), d: call('d', 3, 1) },
  goal_db: Object.fromEntries(['a', 'b', 'c', 'd'].map((id) => [`${id}Goal`, goal(`${id}Goal`)])),
  role_house_special_event_config_db: { 1: { id: 1, dailyCount: 1, nextCd: 100, needTime: 3 } },
  role_house_stage_config_db: { 1: partly<RoleHouseStageConfigRow>({ maxEnergy: 5 }) },
  role_house_special_event_db: { a: prize, b: prize, c: prize, d: prize },
  role_house_special_event_cinema_db: { film: { id: 'film', desc: '' } },
  role_house_special_event_reward_db: { lamp: { id: 'lamp', level: 1 } },
};

/**
 * Panel names and dialog texts go into one list, so a test can also check their order.
 */
const opened: unknown[] = [];
replaceMembers(mgrAlert, {
  openPanelLoading: (panel) => void opened.push(panel),
  alertDialog: (text) => void opened.push(text),
});

function start(isNewPlayer = true) {
  startData(TABLES, isNewPlayer);
  events.stopProcMsg();
  startManagers(events);
}
beforeEach(() => {
  // The replaced members hold on to this array, so it is emptied and not exchanged.
  opened.length = 0;
  // The first test switches this off for a while.
  db.cop.b_open_role_house_special_event = 1;
  start();
});
/**
 * Three calls reach the `needTime` of 3 in the tables.
 */
function playInHouses() {
  for (let second = 0; second < 3; second++) events.addOnlineTime();
}
function finishQuest() {
  models.mQuest.finishQuest(events.curQuestId ?? '');
  // As long as `nextCd`, so the pause is over when the next quest is requested.
  wait(100);
  events.tryTriggerQuest();
}

test('the first quest comes after some time in the houses, and only while the events are open', () => {
  events.tryTriggerQuest();
  expect(events.curQuestId).toBeUndefined();
  playInHouses();
  db.cop.b_open_role_house_special_event = 0;
  events.tryTriggerQuest();
  expect(events.curQuestId).toBeUndefined();
  db.cop.b_open_role_house_special_event = 1;
  // Nothing is triggered by hand here: the manager has to notice by itself, within about a second,
  // that the events are open again.
  step(1.1);
  expect([events.curQuestId, events.curRewardId, events.curCinemaId]).toEqual(['a', 'lamp', 'film']);
  expect(models.mQuest.isUpdatable('a')).toBe(true);
});

test('two quests pay one reward, once; the next one waits for a new day', () => {
  playInHouses();
  events.tryTriggerQuest();
  expect(events.tryGetReward()).toBe(false);
  models.mQuest.finishQuest('a');
  events.tryTriggerQuest();
  // The pause of 100 seconds has only begun, so the finished quest cannot start its second round
  // yet.
  expect(models.mQuest.isUpdatable('a')).toBe(false);
  wait(100);
  events.tryTriggerQuest();
  finishQuest();
  // The first completion opens the result page, the second one the gift.
  expect(opened).toEqual(['PanelRoleHouseSpecialEventResult', 'PanelRoleHouseItemGet']);
  start(false);
  // The reward is still waiting after a restart, and a second request gets nothing.
  expect([events.tryGetReward(), events.tryGetReward()]).toEqual([true, false]);
  // `lamp` is the only row of the reward table, so owning it means owning all. The daily count of
  // 1 is used up.
  expect([models.mItem.getItemCount('lamp'), events.dailyCount, events.isAllRewardsOwned()]).toEqual([1, 0, true]);
  events.tryTriggerQuest();
  expect(models.mQuest.isUpdatable(events.curQuestId ?? '')).toBe(false);
  wait(DAY);
  start(false);
  // The new day restores the daily count to 1, and the quest can run again.
  events.tryTriggerQuest();
  expect([events.dailyCount, models.mQuest.isUpdatable(events.curQuestId ?? '')]).toEqual([1, true]);
});

test('each quest comes twice, level by level, and then never again', () => {
  playInHouses();
  events.tryTriggerQuest();
  const seen: unknown[] = [];
  // The limit of 20 ends the loop if the level never rises above 3; eight rounds are expected.
  while (events.curLevel <= 3 && seen.length < 20) {
    seen.push(events.curQuestId);
    finishQuest();
    // A reward is due after every second completion. It uses up the day, so the next quest needs a
    // new one.
    if (events.tryGetReward()) {
      wait(DAY);
      start(false);
      events.tryTriggerQuest();
    }
  }
  expect(seen).toEqual(['a', 'a', 'b', 'b', 'c', 'c', 'd', 'd']);
});

test('the player is told about a closed floor, if the page wants that', () => {
  // `checkTTB3` finds its floor closed but was not asked to show it, and the floor of `checkSPG1`
  // is open, so neither opens a dialog.
  expect([events.checkSPG1(true), events.checkTTB3()]).toEqual([true, false]);
  // Longer than the half second by which the dialog is delayed; a shorter step would prove
  // nothing.
  step(1);
  expect(opened).toEqual([]);
  events.checkLTW2(true);
  step(1);
  expect(opened).toEqual(['特殊事件在芦汀湾第二层，需要解锁第二层才能完成！']);
});
