/*
 * Tests which entries and tabs _init_menu builds, and in which order. The tests share one small
 * set of tables. Before each of them, beforeEach builds the player's data anew with a single owned
 * part and resets the switches, so a test may change them without affecting the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { parts, startWardrobe, suits, types } from '../../avatar/testing';
import { ROOM_TYPE, type RoomType } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { replaceMembers } from '../../core/testing';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { db } from '../../data/tables/db';
import { mgrLevel } from '../../hub/game/mgrLevel';
import { _init_menu } from './_init_menu';

let isTutorialOver = false;
/**
 * The first four parts can be listed. The next five each fail one condition of the offer, and brow
 * belongs to another type.
 */
const tables = {
  part_type_db: types(Object.fromEntries(Object.values(PART_TYPE).map((type) => [type, '']))),
  item_db: parts({
    own: { gid: 12, order: 9 },
    lent: { gid: 12, order: 8, stageFreeIds: [4] },
    sold: { gid: 12, order: 2, costItem: 'coin' },
    won: { gid: 12, order: 1 },
    design: { gid: 12 },
    power: { gid: 12 },
    skates: { gid: 12 },
    dream: { gid: 12 },
    later: { gid: 12 },
    brow: { gid: 0 },
  }),
  suit_db: suits({ next: { parts: ['later'], versionIdx: 3 } }),
  skating_config_db: { 1: { id: 1, skatingParts: ['skates'] } },
  dream_printing_db: { 1: { id: 1, rewardPartIds: ['dream'] } },
};

beforeEach(() => {
  startWardrobe(tables).mItem.addItem('own', 1);
  isTutorialOver = false;
  db.cop.b_show_make_up_only = 0;
  Object.assign(registry, {
    mgrGuide: { isAllGuideFinished: () => isTutorialOver },
    mgrDIY: { diyPartMap: { design: true }, isDiy: () => false },
    mgrPowerTest: { isPowerPart: (partId: string) => partId === 'power' },
  });
  // Level 4 is among the stageFreeIds of lent, so a client's room lends that part.
  replaceMembers(mgrLevel, { getLastLevel: () => 4 });
});

const partsIn = (roomType: RoomType) =>
  _init_menu([12], roomType)
    .getMenuAt(0)!
    .children.map(({ name }) => name);

test('an entry knows its list until it is removed', () => {
  const root = _init_menu([12]);
  const list = root.getMenuAt(0)!;
  const entry = list.getMenuAt(1)!;
  expect(entry.getMenuAt(-1)).toBe(list);
  expect([root.getMenuAt(-1), list.getMenuAt(-2), list.getMenuAt(4)]).toEqual([undefined, undefined, undefined]);
  // Four entries have the indexes 0 to 3, so -1 and 4 remove nothing, and only 1 takes out won.
  for (const index of [-1, 4, 1]) list.removeAt(index);
  expect([list.children.map(({ name }) => name), entry.parent]).toEqual([['own', 'sold', 'lent'], null]);
});

test('what the player may wear comes first; parts of other games are not offered', () => {
  expect(partsIn(ROOM_TYPE.free)).toEqual(['own', 'won', 'sold', 'lent']);
  // Here lent joins own among the wearable parts, and its order 8 puts it before 9; won and sold
  // follow with 1 and 2.
  expect(partsIn(ROOM_TYPE.client)).toEqual(['lent', 'own', 'won', 'sold']);
});

test('the tabs begin with makeup, but after the tutorial with clothes, and each type has one', () => {
  const types = () => _init_menu().children.map(({ data }) => data);
  const all = Object.values(PART_TYPE);
  expect(types()).toEqual(all);
  isTutorialOver = true;
  expect(types().slice(0, 3)).toEqual([12, 8, 9]);
  // Sorting removes the order, so this proves that no type is missing or doubled.
  expect(types().toSorted((one, other) => one - other)).toEqual(all);
});

test('makeup only: six tabs, and nothing that the player cannot get', () => {
  db.cop.b_show_make_up_only = 1;
  expect(_init_menu().children).toHaveLength(6);
  // The part won is neither owned nor has a costItem, so it goes; lent goes too, as a free room
  // lends nothing.
  expect(partsIn(ROOM_TYPE.free)).toEqual(['own', 'sold']);
});
