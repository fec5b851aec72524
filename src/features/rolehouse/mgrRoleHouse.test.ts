/*
 * Tests the players' progress in the houses against small tables and real saved records. Before
 * each test, `start` loads the data of a new player and registers the message handlers again.
 * Tests then save houses, accept quests or add items, and read the answers back through
 * `mgrRoleHouse`. Opened panels are noted by name in `opened` and not shown.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../core/partly';
import { FileRecord } from '../../core/save/FileRecord';
import { replaceMembers } from '../../core/testing';
import { models } from '../../data/models/models';
import { startData, wait } from '../../data/testing';
import { mgrAlert } from '../../hub/mgrAlert';
import { RenderTexture, Sprite } from '../../platform';
import type { ItemRow } from '../../tables/items';
import type { QuestRow } from '../../tables/progress';
import { HOUSE_DATA_VERSION } from './constants';
import { mgrRoleHouse as houses } from './mgrRoleHouse';
import { FILE_DRAWING } from './saved';
import { writeRecord } from './scene/savedHouse';
import { sign } from './scene/testing';
import { mgrRoleHouseStage } from './stages/mgrRoleHouseStage';

/**
 * The type and sub-type are the ones for which the item handler notes a house event. The first
 * event entry is the house, and `order` is the floor that must be open before a stage offers the
 * prize.
 */
const prize = (id: string, events: ItemRow['events'], order: number): ItemRow =>
  partly({ id, name: id, icon: '', type: 5, subType: 1, events, order });
const quest = (row: Partial<QuestRow>): QuestRow => partly({ goals: ['goal'], ...row });

/**
 * The rows refer to each other by name: `guest` is a quest, a part and the admission of role 2,
 * and `swing` is an item, a stage reward and a merge result.
 */
const TABLES = {
  item_db: {
    swing: prize('swing', ['House_LTW', 'ltwSpe4'], 1),
    fountain: prize('fountain', ['House_LTW', 'ltwSpe2'], 2),
    carousel: prize('carousel', ['House_TTB', 'ttbSpe2'], 1),
  },
  goal_db: { goal: partly({ id: 'goal', actionId: 'VIDEO_UNLOCK_ROLE', type: 'min', value: 1 }) },
  quest_db: {
    guest: quest({ id: 'guest', type: 10 }),
    call: quest({ id: 'call', type: 15, events: ['House_WGL', 'wglSpe1'] }),
    emptyCall: quest({ id: 'emptyCall', type: 15 }),
  },
  house_db: { House_LTW: partly({ 1: 'True', 2: 'guest' }) },
  house_part_adv_db: { bath: partly({ id: 'bath' }), guest: partly({ id: 'guest' }) },
  role_house_special_db: { House_LTW: partly({ partName: ['bath'], itemId: ['swing'] }) },
  role_house_trigger_stage_event_db: {
    1: partly({ id: '1', stageId: 's1', rewardItemId: 'swing' }),
    2: partly({ id: '2', stageId: 's2', rewardItemId: 'fountain' }),
    3: partly({ id: '3', stageId: 's3', rewardItemId: 'carousel' }),
  },
  role_house_merge_result_db: {
    swing: { id: 'swing', materialIds: ['rope', 'board'] },
    fountain: { id: 'fountain', materialIds: ['stone', 'water'] },
  },
};

const opened: unknown[] = [];
replaceMembers(mgrAlert, { openPanelLoading: (panel) => void opened.push(panel) });

function start(isNewPlayer = true) {
  startData(TABLES, isNewPlayer);
  // `onload` registers handlers at each start, so the former ones are stopped first.
  houses.stopProcMsg();
  houses.onload();
}
beforeEach(() => {
  opened.length = 0;
  start();
});

/**
 * Saves a house with the given curtains or masks. They lie inside a room and not directly under
 * the root, so the search for them has to go deeper.
 */
function saveHouse(id: string, ...closers: string[]) {
  const root = sign(id, [
    sign(
      'room',
      closers.map((name) => sign(name)),
    ),
  ]);
  writeRecord(id, { ...root, saveData: { dataVersion: HOUSE_DATA_VERSION } });
}
const floorsOf = (id: string) => [1, 2, 3, 4].map((floor) => houses.isFloorUnlock(id, floor));

test('a floor is open if its house was saved without the curtain or mask', () => {
  // Without a record, only the first floor is open. Floor 4 stays closed in all cases below,
  // although no curtain or mask is ever saved for it, because it lies above the highest floor.
  expect(floorsOf('House_LTW')).toEqual([true, false, false, false]);
  saveHouse('House_LTW', '2chuanlian', '3chuanlian');
  expect(floorsOf('House_LTW')).toEqual([true, false, false, false]);
  saveHouse('House_LTW', '3chuanlian');
  expect(floorsOf('House_LTW')).toEqual([true, true, false, false]);
  for (const id of ['House_TTB', 'House_WHP', 'House_SHC']) {
    saveHouse(id, '2mask');
    // Floors are judged one by one: a mask on floor 2 leaves floor 3 open.
    expect(floorsOf(id), id).toEqual([true, false, true, false]);
  }
});

test('quests and prizes change their house once, at the next visit', () => {
  models.mQuest.accept('call');
  models.mQuest.accept('emptyCall');
  models.mItem.addItem('carousel', 1);
  models.mItem.addItem('carousel', 1);
  // Accepting the quest has already noted this event, and the second carousel repeats one too.
  // Repeats are dropped, so each name comes back once.
  houses.addHouseMapEventByQuest('call');
  houses.addHouseMapEvent('House_TTB', 'ttbSpe1');
  // Starts again with the saved data, which shows that waiting events outlast a session. Reading
  // them also removes them, so the second visit to the same house gets `undefined`.
  start(false);
  expect(['House_WGL', 'House_TTB', 'House_TTB', 'House_LTW'].map((id) => houses.doHouseMapEvent(id))).toEqual([
    ['wglSpe1'],
    ['ttbSpe2', 'ttbSpe1'],
    undefined,
    undefined,
  ]);
});

test('guests can come from the first day, or after their quest', () => {
  const guests = () => ['1', '2', '3'].map((id) => houses.isRoleUnlock(id, 'House_LTW'));
  // Role 1 is admitted by "True", role 2 needs a quest, and role 3 is not in the table and so
  // stays out.
  expect(guests()).toEqual([true, false, false]);
  expect(['1', '2', '3'].map((id) => houses.isVideoUnlock(id, 'House_LTW'))).toEqual([false, true, false]);
  models.mQuest.accept('guest');
  // Finishes the quest and unlocks the part, as both have this name.
  houses.unlockPartInRoom('guest');
  expect([guests(), houses.isPartUnlock('guest')]).toEqual([[true, true, false], true]);
});

test('the special parts of a house are announced once, when all floors are open, and then wait for their ads', () => {
  houses.unlockPart('bath');
  // `lamp` is not in the table of lockable parts, so it counts as unlocked.
  expect([houses.isPartUnlock('bath'), houses.isPartUnlock('lamp')]).toEqual([true, true]);
  saveHouse('House_LTW', '3chuanlian');
  // Makes this the current house, which `isShowSpeciaTip` uses when it is called without one.
  houses.setroleList([], 'House_LTW');
  expect(houses.isShowSpeciaTip()).toBe(false);
  saveHouse('House_LTW');
  // The second call fails because the house was already announced, not because of its floor. The
  // announcement locks `bath` again, although it was unlocked above.
  expect([houses.isShowSpeciaTip(), houses.isShowSpeciaTip('House_LTW', 2)]).toEqual([true, false]);
  expect([opened, houses.isPartUnlock('bath')]).toEqual([['PanelRoleHouseTip'], false]);
});

test('a house offers stages of its open floors whose prizes are missing, with a pause between', () => {
  const offers = () => houses.getHouseTriggerIds('House_LTW');
  // The swing belongs to floor 1. The fountain needs floor 2, and the carousel is a prize of
  // another house.
  expect(offers()).toEqual(['1']);
  saveHouse('House_LTW', '3chuanlian');
  expect(offers()).toEqual(['1', '2']);
  mgrRoleHouseStage.finishStage('s1');
  expect(offers()).toEqual(['2']);
  models.mItem.addItem('fountain', 1);
  expect(offers()).toEqual([]);

  expect(houses.couldAlertEvent()).toBe(true);
  houses.updateLastAlertEventTime();
  // The pause must be longer than the limit: 89 is too short, and 89 + 2 = 91 is enough.
  wait(89);
  expect(houses.couldAlertEvent()).toBe(false);
  wait(2);
  expect(houses.couldAlertEvent()).toBe(true);
});

test('two materials become the same thing in either order', () => {
  const merge = (...materialIds: string[]) => {
    // The finish time plays no part in finding the reward, so 0 will do.
    houses.setMergingData({ materialIds, finishTime: 0 });
    return houses.tryGetMergeReward();
  };
  expect([merge('board', 'rope'), merge('stone', 'water'), merge('stone', 'rope')]).toEqual([
    'swing',
    'fountain',
    undefined,
  ]);
  // A pair without a recipe stays stored, and the caller has to clear it. A single material is
  // cleared by the search itself, which runs first in the next line because array entries are
  // evaluated from left to right.
  expect(houses.getMergingData()).not.toBeNull();
  expect([merge('rope'), houses.getMergingData()]).toEqual([undefined, null]);
});

test('a saved drawing looks the same again; a damaged one leaves an empty board', () => {
  // A row has 50 * 4 = 200 bytes, and 251 is prime, so rows start with different values: 0, then
  // 200, then 400 - 251 = 149. Shifted or swapped rows would not compare as equal.
  const pixels = Uint8Array.from({ length: 50 * 70 * 4 }, (_, index) => index % 251);
  vi.spyOn(RenderTexture.prototype, 'getPixels').mockReturnValue(pixels);
  expect(houses.getDrawTexture()).toBeNull();
  houses.setDrawTexture(Object.assign(new Sprite(), { width: 500, height: 700 }));
  // Destroying the first texture shows that the next one is built from the record again.
  houses.getDrawTexture()?.destroy();
  expect(houses.getDrawTexture()?.getPixels()).toEqual(pixels);
  houses.getDrawTexture()?.destroy();
  // Four characters are far too few for the 14000 bytes of a drawing.
  FileRecord.setDataToFile(FILE_DRAWING, 'AAAA');
  expect(houses.getDrawTexture()).toBeNull();
});
