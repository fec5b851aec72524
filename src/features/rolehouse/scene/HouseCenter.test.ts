/*
 * Drives a real HouseCenter with simulated presses and steps of time, and checks where parts end
 * up and what reaches the save record. Two small scenes are loaded once, while the record, the
 * unlock check and the tables are set again before each test. A test opens a house, moves parts by
 * finger or directly, and then reads the live nodes, the record or a house opened afresh. Tables
 * have to be set before the house is opened, because loadHouse reads them just once.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { Timer } from '../../../core/Timer';
import { replaceMembers } from '../../../core/testing';
import { storage } from '../../../platform';
import { step, tap } from '../../../platform/testing';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';
import type { HousePartBase } from './HousePartBase';
import type { NodeRecord } from './NodeRecord';
import { deleteRecord, loadFromRecord, writeRecord } from './savedHouse';
import { carryTo, container, hold, house, letGo, loadScenes, middleOf, openHouse, part, setTables } from './testing';

const HOUSE = 'House_TEST';
/**
 * HouseCenter passes the id to isStage, and the answer decides both the size of the window and
 * whether saveData writes anything.
 */
const STAGE = 'Stage_TEST';
/** If the finger is here, the part that it holds is above the shelf, or just on it. */
const ABOVE_SHELF = [304, 400] as const;
const ON_SHELF = [304, 540] as const;
const FREE = [480, 300] as const;
/** From the shelf's left end: only a wide screen shows this much of the house. */
const AT_SIDE = -250;

/**
 * A function, so that the house and the stage each get part objects of their own.
 */
const things = () => [
  part('shelf', [400, 600], [200, 100], [container('board', [0, 0], [200, 20])]),
  part('toy', [300, 900]),
  part('cup', [500, 900]),
  part('lamp', [600, 200], [40, 40], [part('bulb', [20, 20], [10, 10], [], true)], true),
];

beforeAll(() => {
  loadScenes({ [HOUSE]: house(HOUSE, things()), [STAGE]: house(STAGE, things(), [555, 903]) });
});

beforeEach(() => {
  deleteRecord(HOUSE);
  // With every part unlocked, no lock can decide the outcome of a test.
  replaceMembers(mgrRoleHouse, { isPartUnlock: () => true });
  const rows = {
    shelf: { bGround: true, toy: ['put', 'on'] },
    toy: { bDrag: true },
    cup: { bDrag: true },
    lamp: {},
    bulb: {},
  };
  // The row is the dropped part and the column the other one, so a cup dropped on the shelf gets
  // no reaction.
  setTables(HOUSE, rows, { cup: { shelf: 'FALSE' } });
});

/**
 * Lists only the direct children of the root, so a part that lies on the board does not appear. A
 * missing record makes it throw.
 */
const places = (root: ReturnType<typeof loadFromRecord>) =>
  Object.fromEntries(root!.child.map(({ name, pos }) => [name, pos.map(Math.round)]));

test('a toy is put on the shelf, and is still there when the house opens again', () => {
  const center = openHouse(HOUSE);
  hold(middleOf(center, 'toy'), ABOVE_SHELF);
  expect(center.findChildByName('toy')).toBeNull();
  letGo(ABOVE_SHELF);
  const toy = center.findChildByName('toy')!;
  expect(toy.parent!.name).toBe('board');
  expect([toy.x, toy.y].map(Math.round)).toEqual([100, 0]);

  // The drop alone writes nothing. As dispose does not save either, the reopened house can only
  // show what was written during the steps below.
  expect(loadFromRecord(HOUSE)).toBeNull();
  step(1);
  Timer.updateTime();
  step(1);
  center.dispose();
  const again = openHouse(HOUSE).findChildByName('toy')!;
  expect(again.parent!.name).toBe('board');
  expect([again.x, again.y].map(Math.round)).toEqual([100, 0]);
  expect((again as HousePartBase).isDragEnable).toBe(true);
});

test('what she drops on one spot stands side by side', () => {
  setTables(HOUSE, { shelf: { toy: ['put', 'on'], cup: ['put', 'on'] }, toy: { bDrag: true }, cup: { bDrag: true } });
  const center = openHouse(HOUSE);
  for (const name of ['toy', 'cup']) {
    carryTo(center, name, ON_SHELF);
  }
  const [toy, cup] = ['toy', 'cup'].map((name) => center.findChildByName(name)!);
  expect([toy!.parent!.name, cup!.parent!.name]).toEqual(['board', 'board']);
  expect(Math.abs(toy!.x - cup!.x)).toBeGreaterThan(30);
});

// The board's left end is at 300 in the house, so -250 means 50. A screen of 576 hides (768 - 576)
// / 2 = 96 on each side, which includes 50; one of 768 hides nothing.
test.each([
  [576, HOUSE],
  [768, 'board'],
])('on a screen that is %i wide, a toy at the side of the house is next time in %s', (width, where) => {
  const { canvasWidth } = _G;
  _G.canvasWidth = width;
  const center = openHouse(HOUSE);
  carryTo(center, 'toy', ON_SHELF);
  center.findChildByName('toy')!.x = AT_SIDE;
  center.saveData();
  expect(openHouse(HOUSE).findChildByName('toy')!.parent!.name).toBe(where);
  _G.canvasWidth = canvasWidth;
});

// A change every second never leaves the quiet gap of more than 2 seconds. The first unsaved
// change keeps its time, though, so the save comes once more than 10 seconds have passed, within
// these 12 rounds.
test('a child who plays without a pause loses a few seconds at most when the page closes', () => {
  const center = openHouse(HOUSE);
  for (let seconds = 0; seconds < 12; seconds++) {
    center.setDataDirty();
    step(1);
    Timer.updateTime();
  }
  expect(loadFromRecord(HOUSE)).not.toBeNull();
});

test('a part that finds no place goes back, however often it is grabbed on its way', () => {
  const center = openHouse(HOUSE);
  for (let round = 0; round < 5; round++) {
    carryTo(center, 'cup', FREE);
    tap(...middleOf(center, 'cup'));
    tap(...middleOf(center, 'cup'));
  }
  step(1);
  const cup = center.findChildByName('cup')!;
  expect([cup.parent!.name, cup.x, cup.y]).toEqual([HOUSE, 500, 900]);
});

test('the check table can stop parts from reacting to each other', () => {
  setTables(HOUSE, { shelf: { cup: ['put'] }, toy: {}, cup: { bDrag: true } }, { cup: { shelf: 'FALSE' } });
  const center = openHouse(HOUSE);
  carryTo(center, 'cup', ON_SHELF);
  expect(center.findChildByName('cup')!.parent!.name).toBe(HOUSE);

  // Without a check row the lookup gives undefined, which is not "false", so the parts may react.
  // "center" then puts the cup in the middle of the 200 by 20 board, at 100, 10.
  setTables(HOUSE, { shelf: { cup: ['put', 'center'] }, toy: {}, cup: { bDrag: true } });
  const open = openHouse(HOUSE);
  carryTo(open, 'cup', ON_SHELF);
  const cup = open.findChildByName('cup')!;
  expect([cup.parent!.name, Math.round(cup.x), Math.round(cup.y)]).toEqual(['board', 100, 10]);
});

test('a part that the player is holding is saved at the place where she picked it up', () => {
  const center = openHouse(HOUSE);
  hold(middleOf(center, 'toy'), FREE);
  // The held toy hangs in houseTopNode, outside the house's own tree, so saving has to add it from
  // there.
  center.saveData();
  expect(places(loadFromRecord(HOUSE))).toEqual({ shelf: [400, 600], toy: [300, 900], cup: [500, 900] });
  letGo(FREE);
});

test('what was taken out of a thing that is replaced in the meantime is not lost', () => {
  const center = openHouse(HOUSE);
  carryTo(center, 'toy', ABOVE_SHELF);
  hold(middleOf(center, 'toy'), FREE);
  (center.findChildByName('shelf') as HousePartBase).disposeByUser();
  center.saveData();
  // The shelf it was taken from is gone, so the toy has to appear directly under the root.
  expect(places(loadFromRecord(HOUSE))).toHaveProperty('toy');
  letGo(FREE);
});

test('a hidden part appears with everything in it, and only once', () => {
  const center = openHouse(HOUSE);
  expect(center.findChildByName('lamp')).toBeNull();
  center.createHideNode('lamp', true);
  step(3);
  // The lamp is already in the house, so this second call must not add another.
  center.createHideNode('lamp');
  expect(center.housePartRoot!.children.filter(({ name }) => name === 'lamp')).toHaveLength(1);
  expect(center.findChildByName('bulb')).not.toBeNull();
  center.saveData();
  center.dispose();
  expect(openHouse(HOUSE).findChildByName('bulb')).not.toBeNull();
});

test('a saved house that cannot be built is replaced by the exported one', () => {
  openHouse(HOUSE).saveData();
  const { child, ...root } = loadFromRecord(HOUSE)!;
  // The first child is sound and the second is empty, so building fails when part of the house
  // already exists.
  writeRecord(HOUSE, { ...root, child: [child[0]!, {} as NodeRecord] });
  const report = vi.spyOn(Logger, 'catchError').mockReturnValue();
  const center = openHouse(HOUSE);
  expect(report).toHaveBeenCalledOnce();
  expect(center.housePartRoot!.children.map(({ name }) => name).toSorted()).toEqual(['cup', 'shelf', 'toy']);
  expect(loadFromRecord(HOUSE)).toBeNull();
  // A second child here would mean that the half-built house was left under the new one.
  expect(center.root.children).toHaveLength(1);
});

test('a stage is never saved, but can be kept in memory for a moment', () => {
  setTables(STAGE, { shelf: {}, toy: { bDrag: true }, cup: {} });
  const center = openHouse(STAGE);
  expect([center.root.width, center.root.height]).toEqual([555, 903]);
  center.saveData();
  expect(storage.getItem(`role_house${STAGE}`)).toBeFalsy();
  center.findChildByName('toy')!.x = 123;
  // Emptied first, so that the copy read below can only come from saveTempData.
  replaceMembers(mgrRoleHouseStage, { stagePartNodeSaveData: null });
  center.saveTempData();
  expect(places(mgrRoleHouseStage.stagePartNodeSaveData).toy).toEqual([123, 900]);
});
