import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { FileRecord } from '../../core/save/FileRecord';
import { replaceMembers } from '../../core/testing';
import { DAY } from '../../core/tools/seconds';
import { db } from '../../data/tables/db';
import { guide, items, wait } from '../../data/testing';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { CURRENCY } from '../../tables/items';
import { openedNames, startHub } from '../testing';
import { mgrGame } from './mgrGame';

const startCop = structuredClone(db.cop);
const tables = {
  item_db: items({ [CURRENCY.diamond]: {}, [CURRENCY.coin]: {}, hat: {}, shoes: {} }),
  suit_db: { 33: { id: '33', parts: ['hat', 'shoes'] } },
};

let models: ReturnType<typeof startHub>;
const start = (isNewPlayer = true) => {
  models = startHub([mgrGame], tables, isNewPlayer);
};
beforeEach(() => start());
afterEach(() => {
  Object.assign(db.cop, structuredClone(startCop));
  guide(false);
  vi.restoreAllMocks();
});

test('unless the channel sets a chance, nothing interrupts the player', () => {
  for (let slot = 0; slot < 8; slot++) {
    mgrGame.tryOpenPanelRankVideoTips(slot);
    mgrGame.shwoJumpOtherGame(slot);
  }
  expect([mgrGame.tryOpenAdvertisingTips(), mgrGame.tryOpenReview(), mgrGame.getShowConfirm()]).toEqual([
    false,
    false,
    false,
  ]);
  expect([mgrGame.getItemGetToBottomInfo(), openedNames()]).toEqual([[false, false], []]);
});

test('promotions come in turn, each with a pause, but never without their edition or in a tutorial', () => {
  const always = Array.from({ length: 80 }, () => 100);
  const pauses = Array.from({ length: 80 }, () => 60);
  Object.assign(db.cop, {
    alert_hud_prompt_list_v2: [63, 9, 3, 1],
    alert_hud_prompt_ratios_v2: always,
    alert_hud_prompt_cds_v2: pauses,
  });
  const tries = [0, 30, 0, 31].map((seconds) => {
    wait(seconds);
    return mgrGame.tryOpenAdvertisingTips();
  });
  expect([tries, openedNames()]).toEqual([
    [true, true, false, true],
    ['PanelActiveCp', 'PanelActiveTest', 'PanelActiveCp'],
  ]);
  db.cop.b_version_open = [1];
  guide(true);
  expect(mgrGame.tryOpenAdvertisingTips()).toBe(false);
  guide(false);
  mgrGame.tryOpenAdvertisingTips();
  expect(openedNames()).toEqual(['PanelActiveDanceWithMe2']);
});

test('reward screens ask again only after a pause', () => {
  Object.assign(db.cop, { b_adv_reward_confirm: 1, confirm_time_cds: 100 });
  const answers = [0, 99, 1].map((seconds) => {
    wait(seconds);
    return mgrGame.getShowConfirm();
  });
  expect(answers).toEqual([true, false, true]);
});

test("a review is requested once, and not before the player's second day", () => {
  const openReview = vi.fn();
  replaceMembers(mgrSdk, { openReview });
  db.cop.pop_review_ratio = 1;
  FileRecord.resetRecord();
  expect(mgrGame.tryOpenReview()).toBe(false);
  for (const _ of [1, 2]) {
    wait(DAY);
    start(false);
    mgrGame.tryOpenReview();
  }
  expect(openReview).toHaveBeenCalledOnce();
});

test('three links a day bring diamonds; recordings give the suit part by part, and then diamonds as well', () => {
  for (let share = 0; share < 4; share++) _G.sendMsg('SDK_SHARE_SUC');
  expect(models.mItem.getItemCount(CURRENCY.diamond)).toBe(30);
  wait(DAY);
  start(false);
  _G.sendMsg('SDK_VIDEO_SHARE_SUC');
  expect(openedNames()).toEqual(['PanelVideoShareReward']);
  mgrGame.tryGetSharePartAward();
  expect(['hat', 'shoes'].map((id) => models.mItem.isOwned(id))).toEqual([true, false]);
  mgrGame.tryGetSharePartAward(true);
  _G.sendMsg('SDK_VIDEO_SHARE_SUC');
  expect([models.mItem.isOwned('shoes'), models.mItem.getItemCount(CURRENCY.diamond)]).toEqual([true, 50]);
});

test('subscribing is paid once, until a start after six in the evening of the next day', () => {
  Object.assign(db.cop, { isSupportSubscribe: true, b_show_sub: 1 });
  const subscribe = () => {
    const before = models.mItem.getItemCount(CURRENCY.coin);
    _G.sendMsg('MSG_ON_ADD_SUBSCRIBE_RESULT', { successTempleteIds: [], msg: '' });
    return models.mItem.getItemCount(CURRENCY.coin) - before;
  };
  expect([subscribe(), subscribe(), mgrGame.isSupportSubscribe]).toEqual([2000, 0, false]);
  start(false);
  expect(subscribe()).toBe(0);
  wait(2 * DAY);
  start(false);
  expect([mgrGame.isSupportSubscribe, subscribe()]).toEqual([true, 2000]);
});
