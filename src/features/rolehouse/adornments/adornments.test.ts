import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../../core/_G';
import { partly } from '../../../core/partly';
import { replaceMembers } from '../../../core/testing';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import { step, tap } from '../../../platform/testing';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { holdAds } from '../../../services/testing';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HousePartBase } from '../scene/HousePartBase';
import { deleteRecord, loadFromRecord } from '../scene/savedHouse';
import { container, house, loadScenes, middleOf, openHouse, part, setTables } from '../scene/testing';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';

const HOUSE = 'House_TEST';
const lock = (place: number) => ({
  ...container(`place${place}`, [place * 60, 100], [40, 40]),
  child: [part(`lock${place}`, [20, 40])],
});
/** A house that is higher than the screen by this much. */
const TOWER = 'House_TOWER';
const FLOOR = 400;
const tower = () => house(TOWER, [part('2chuanlian', [384, 900], [300, 200], [lock(0)])], [768, 1024 + FLOOR]);
const things = () => [part('toy', [300, 900]), part('2chuanlian', [384, 600], [300, 200], [lock(0), lock(1), lock(2)])];

const TABLES = {
  adv_db: {},
  house_part_adv_db: { toy: { id: 'toy', name: '球', advCount: 3 } },
  house_part_stage_event_db: { toy: { id: 'toy', eventId: '201', offset: [60, 0] as const } },
  role_house_trigger_stage_event_db: { 201: { id: '201', stageId: '201', rewardItemId: 'prize', roleIdx: 1 } },
  role_house_special_db: {},
};

let unlocked: string[];
let watched: number;
let ads: ReturnType<typeof holdAds>;
let isFinished: boolean;
let isOwned: boolean;
const opened = vi.fn();
const subItem = vi.fn(() => false);

beforeAll(() => {
  loadScenes({ [HOUSE]: house(HOUSE, things()), [TOWER]: tower() });
  vi.spyOn(mgrAlert, 'openPanelLoading').mockImplementation((panel, context) => void opened(panel, context));
  vi.spyOn(mgrAlert, 'alertDialog').mockImplementation((text) => void opened(text));
  vi.spyOn(mgrAlert, 'tryOpenShare').mockReturnValue();
  vi.spyOn(mgrAlert, 'alertText').mockImplementation((text) => void opened(text));
  vi.spyOn(PanelDialogCat, 'tryOpenPanel').mockReturnValue();
  vi.spyOn(mgrAdv, 'checkActive').mockReturnValue(true);
  vi.spyOn(mgrAdv, 'getActive').mockReturnValue(true);
  ads = holdAds();
  models.mItem = partly({ isOwned: () => isOwned, subItem });
});

beforeEach(() => {
  deleteRecord(HOUSE);
  opened.mockClear();
  unlocked = [];
  watched = 0;
  isFinished = false;
  isOwned = true;
  Object.assign(db.cop, { b_use_house_part_adv_count: 0, b_house_part_confirm: 0 });
  replaceMembers(mgrRoleHouse, {
    isPartUnlock: (name) => name !== 'toy' || unlocked.includes(name),
    unlockPartInRoom: (name) => void unlocked.push(name),
    getRoleHousePartAdvCount: () => watched,
    addRoleHousePartAdvCount() {
      watched += 1;
    },
    isShowEffect: () => false,
    isShowSpeciaTip: () => false,
    isFloorUnlock: () => false,
    getHouseTriggerIds: () => [],
    statistics() {},
  });
  replaceMembers(mgrRoleHouseStage, { isStageFinished: () => isFinished });
  setTables(
    HOUSE,
    {
      toy: { touchDownEvent: ['nothing'] },
      '2chuanlian': { className: 'HousePartChuangLian' },
      lock0: {},
      lock1: {},
      lock2: {},
    },
    undefined,
    TABLES,
  );
});

const toyIn = (center: ReturnType<typeof openHouse>) => center.findChildByName('toy') as HousePartBase;

test('where ads are counted, the third one unlocks the part', () => {
  db.cop.b_use_house_part_adv_count = 1;
  const center = openHouse(HOUSE);
  for (const count of [1, 2, 3]) {
    expect(toyIn(center).tags.advTag?.destroyed).toBe(false);
    toyIn(center).tags.advTag!.dispatchAdv();
    ads.end();
    ads.end();
    expect(watched).toBe(count);
  }
  expect([unlocked, toyIn(center).tags.advTag?.destroyed]).toEqual([['toy'], true]);
});

test('an ad that ends after the house was closed still unlocks the part', () => {
  const center = openHouse(HOUSE);
  toyIn(center).tags.advTag!.dispatchAdv();
  center.dispose();
  ads.end();
  expect(unlocked).toEqual(['toy']);
});

test('on a day without ads a locked part keeps its tag, and says why it stays locked', () => {
  vi.mocked(mgrAdv.checkActive).mockReturnValue(false);
  vi.mocked(mgrAdv.getActive).mockReturnValue(false);
  const center = openHouse(HOUSE);
  tap(...middleOf(center, 'toy'));
  expect([unlocked, opened.mock.calls]).toEqual([[], [['广告拉取中，稍后再试']]]);
  vi.mocked(mgrAdv.checkActive).mockReturnValue(true);
  vi.mocked(mgrAdv.getActive).mockReturnValue(true);
});

test('diamonds unlock a part without an ad, if there are enough', () => {
  db.cop.b_house_part_confirm = 1;
  const notEnough = vi.spyOn(mgrAlert, 'alertNotEnough').mockReturnValue();
  const center = openHouse(HOUSE);
  toyIn(center).tags.advTag!.dispatchAdv();
  const [panel, offer] = opened.mock.lastCall!;
  expect([panel, offer.desc, offer.cost]).toEqual(['PanelAdvCostDialog', '是否解锁球？', 100]);
  offer.fOnClickCost();
  expect([notEnough.mock.calls.length, unlocked, toyIn(center).tags.advTag?.destroyed]).toEqual([1, [], false]);
  subItem.mockReturnValue(true);
  offer.fOnClickCost();
  expect([unlocked, toyIn(center).tags.advTag?.destroyed]).toEqual([['toy'], true]);
});

test('a tip leads to its stage, then to the prize, and disappears when the player has that', () => {
  unlocked = ['toy'];
  isOwned = false;
  const center = openHouse(HOUSE);
  const tip = toyIn(center).tags.stageEventTip!;
  const sent = vi.spyOn(_G, 'sendMsg');
  const [x, y] = middleOf(center, 'toy');
  // A player who taps the thing beside its tip only plays with it.
  tap(x, y);
  expect(sent).not.toHaveBeenCalledWith('ROLE_HOUSE_TRIGGER_STAGE', expect.anything());
  step(0.5);
  tap(x + 60, y);
  expect(sent).toHaveBeenCalledWith('ROLE_HOUSE_TRIGGER_STAGE', { eventId: '201', bClickTip: true });
  isFinished = true;
  vi.mocked(mgrAdv.getActive).mockReturnValueOnce(false);
  const given = vi.spyOn(mgrAlert, 'addAndAlert').mockReturnValue();
  tip.onClick();
  expect(given).toHaveBeenCalledWith({ itemId: 'prize', count: 1 }, null, undefined);
  tip.onClick();
  const prize = expect.objectContaining({ itemId: 'prize', eventId: '201' });
  expect(opened).toHaveBeenCalledWith('PanelRoleHousePartGet', prize);
  tip.onMsgItemChange('other');
  expect(tip.destroyed).toBe(false);
  tip.onMsgItemChange('prize');
  expect(tip.destroyed).toBe(true);
  isOwned = true;
  toyIn(center).tags.checkStageEventState();
  expect(toyIn(center).tags.stageEventTip?.destroyed).toBe(true);
  sent.mockRestore();
});

test('the floor opens with the last key, and stays open', () => {
  const center = openHouse(HOUSE);
  const isClosed = () => loadFromRecord(HOUSE)!.child.some(({ name }) => name === '2chuanlian');
  const texts: string[] = [];
  for (const place of [0, 1, 2]) {
    center.findChildByName(`lock${place}`)!.destroy();
    texts.push(opened.mock.lastCall?.[0]);
  }
  expect(texts.map((text) => /还有(\d)把/.exec(text)?.[1])).toEqual(['2', '1', '1']);
  center.saveData();
  expect(isClosed()).toBe(false);
  expect(center.houseTopNode.children).toHaveLength(1);
  step(2);
  expect(center.houseTopNode.children).toHaveLength(0);
  expect(isClosed()).toBe(false);
});

test('the house shows the floor that a tap has opened', () => {
  setTables(TOWER, { '2chuanlian': { className: 'HousePartChuangLian' }, lock0: { touchDownEvent: ['destroy'] } });
  const center = openHouse(TOWER);
  step(5);
  expect(center.scrollView.content.y).toBe(-FLOOR);
  tap(...middleOf(center, 'lock0'));
  step(4);
  expect(center.scrollView.content.y).toBeCloseTo(-FLOOR / 2);
});
