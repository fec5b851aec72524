/*
 * Tests both anniversaries through their managers, with small tables and a replaced `mgrAlert`.
 * Each test begins with a new player; `wait` moves the clock and `start(false)` starts the game
 * again on the existing save, which lets a new day begin. `opened` and `closeRewards` record what
 * the managers asked the alert to do, so a test can check panels and close a reward screen when it
 * wants.
 */
import { beforeEach, expect, test } from 'vitest';
import { partly } from '../../../core/partly';
import { FileRecord } from '../../../core/save/FileRecord';
import { replaceMembers } from '../../../core/testing';
import { DAY } from '../../../core/tools/seconds';
import { models } from '../../../data/models/models';
import { DAILY, items, startData, startManagers, wait } from '../../../data/testing';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { AnniversaryOnlineRow, OnlineReward, TwoAnniversaryOnlineRow } from '../../../tables/events';
import { mgrAnniversary } from './mgrAnniversary';
import { mgrTwoAnniversary, QUEST_STATE } from './mgrTwoAnniversary';
import { myRank } from './questions/PanelAnniversarRank';
import { SAVED } from './saved';

/** The presents of a day, one for each minute. The first two are chips. */
function day(id: 1 | 2 | 3): AnniversaryOnlineRow {
  // The tuple holds item, count, seconds and mark: `reward(2)` is one chip, due after 120 seconds.
  const reward = (mark: number): OnlineReward => [mark <= 2 ? 'zou_son_yi_chip' : 'coin', 1, 60 * mark, mark];
  return {
    id,
    item1: reward(1),
    item2: reward(2),
    item3: reward(3),
    item4: reward(4),
    item5: reward(5),
    item6: reward(6),
  };
}
const quest = (id: number, of: 1 | 2 | 3) =>
  partly<TwoAnniversaryOnlineRow>({ id, day: of, rewardItemId: 'tm_kc_chip', rewardCount: 3 });

/**
 * Quests 1 and 2 belong to day 1 and quest 3 to day 2; day 3 has none.
 */
const tables = {
  switch_db: { 1: DAILY },
  item_db: items({ coin: {}, zou_son_yi_chip: {}, tm_kc_chip: {} }),
  anniversary_online_db: { 1: day(1), 2: day(2), 3: day(3) },
  two_anniversary_online_db: { 1: quest(1, 1), 2: quest(2, 1), 3: quest(3, 2) },
};

let opened: unknown[] = [];
/** Closes the last screen that has shown a reward. */
let closeRewards: (() => void) | undefined;
replaceMembers(mgrAlert, {
  openPanelLoading: (panel: unknown) => void opened.push(panel),
  // Gives the items at once but holds the callback back, so what happens on closing can be tested
  // apart from the giving.
  addAndAlertItems: (items, _reason, closed) => {
    models.mItem.giveAll(items);
    closeRewards = closed;
  },
});

function start(isNewPlayer = true) {
  startData(tables, isNewPlayer);
  startManagers(mgrAnniversary, mgrTwoAnniversary);
}
/**
 * Adds the seconds in one write, where `countSecond` would add them one at a time.
 */
function playOn(seconds: number) {
  const _curDayOnlineTime = mgrAnniversary.curDayOnlineTime + seconds;
  FileRecord.changeData(SAVED.RECORD_ANNIVERSARY, { _curDayOnlineTime });
}
beforeEach(() => {
  opened = [];
  start();
});

test('a day gives what is due, or everything early; later days repeat the third, but have their own marks', () => {
  playOn(130);
  // Day 2 is refused because today is day 1 and `all` is not set. The first present of day 1, due
  // at 60 seconds, can be taken.
  expect([mgrAnniversary.receiveRewards(2), mgrAnniversary.isReward()]).toEqual([false, true]);
  // After 130 seconds the presents at 60 and 120 are due, so 4 of 6 remain. The next one comes at
  // 180, which is 50 seconds away.
  mgrAnniversary.receiveRewards(1);
  expect([mgrAnniversary.getDayRewards(1).length, mgrAnniversary.isReward()]).toEqual([4, false]);
  expect(mgrAnniversary.getItemRewardTime()).toBe(50);
  // With `all`, neither the day nor the play time matters, so a day still to come can be emptied.
  mgrAnniversary.receiveRewards(3, true);

  // Two days on, day 1 becomes day 3. `beginDay` has to find the record made early for day 3
  // instead of starting an empty one, hence 0 left; day 2 was never touched and keeps 6.
  wait(2 * DAY);
  start(false);
  const left = (days: number[]) => days.map((each) => mgrAnniversary.getDayRewards(each).length);
  expect([mgrAnniversary.curOnlineData.dayId, left([1, 2, 3])]).toEqual([3, [4, 6, 0]]);
  // Days 4 and 5 take their presents from row 3 of the table, but marks are kept by the real day
  // number, so 6 are left on each.
  wait(2 * DAY);
  start(false);
  expect([mgrAnniversary.curOnlineData.dayId, left([1, 2, 3, 4, 5])]).toEqual([5, [4, 6, 0, 6, 6]]);
});

test('a player with four chips is asked for the contract after she has seen all presents', () => {
  mgrAnniversary.receiveRewards(1, true);
  closeRewards?.();
  mgrAnniversary.receiveRewards(2, true);
  // Each day holds two chips, so two full days make 4. The first closing came at 2 chips and
  // opened nothing; the second screen is still open here, so the contract has to wait.
  expect([mgrAnniversary.getChipCount(), opened]).toEqual([4, []]);
  closeRewards?.();
  expect(opened).toEqual(['PanelConcludeacontract']);
});

test('new quests come when the game starts on a later date, and each pays once', () => {
  const end = (day: 1 | 2, id: number) => mgrTwoAnniversary.tryEndQuest(day, id);
  // Quest 1 cannot be finished twice, and quest 3 belongs to day 2, which has not come.
  expect([end(1, 1), end(1, 1), end(2, 3)]).toEqual([true, false, false]);
  wait(5 * DAY);
  start(false);
  // Five days have passed, yet `signDay` moves by just one, from 1 to 2.
  expect([mgrTwoAnniversary.signDay, end(2, 3)]).toEqual([2, true]);

  expect([mgrTwoAnniversary.tryRewardSignQuest(1), mgrTwoAnniversary.tryRewardSignQuest(1)]).toEqual([true, false]);
  // Only quest 1 was finished on day 1, so 3 chips come in; quest 3 later brings the total to 6.
  expect(models.mItem.getItemCount('tm_kc_chip')).toBe(3);
  start(false);
  expect(mgrTwoAnniversary.isSignDayReward(1, 1)).toBe(QUEST_STATE.rewarded);
  mgrTwoAnniversary.tryRewardSignQuest(2);
  expect(models.mItem.getItemCount('tm_kc_chip')).toBe(6);
});

test('the quests open with the day whose reward waits, even if it is over', () => {
  wait(DAY);
  start(false);
  mgrTwoAnniversary.tryEndQuest(1, 2);
  mgrTwoAnniversary.tryEndQuest(2, 3);
  // Both days wait for payment, so day 1 comes first. Once it is paid, day 2 follows, and with
  // nothing left to pay the answer stays 2.
  const shown = [mgrTwoAnniversary.dayToShow];
  for (const paid of [1, 2] as const) {
    mgrTwoAnniversary.tryRewardSignQuest(paid);
    shown.push(mgrTwoAnniversary.dayToShow);
  }
  expect(shown).toEqual([1, 2, 2]);
});

test("the player's place rises from each 26 September on", () => {
  // Months count from 0, so 8 is September. From 26 September to 1 October are 5 days or 432,000
  // seconds, and at three places a second that makes 1,296,000; one second more adds 3.
  const places = [new Date(2021, 8, 26), new Date(2021, 9, 1), new Date(2021, 9, 1, 0, 0, 1), new Date(2022, 8, 25)];
  expect(places.map(myRank)).toEqual([0, 1_296_000, 1_296_003, 359 * DAY * 3]);
});
