/*
 * Checks the doll's room manager against a small set of tables, over one or more starts of the
 * game. Before each test the data is set up anew and the manager starts once on a new day, which
 * gives the player her first parts and tickets. A test then buys, saves or draws something, may
 * start the manager again on the same data, and reads back what was kept.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../../core/partly';
import { models } from '../../../data/models/models';
import { items, startData, startManagers } from '../../../data/testing';
import { Sprite } from '../../../platform';
import {
  type DressUpRoomPartRow,
  ROOM_ITEM,
  type RoomPartTypeId,
  DRESS_UP_ROOM_PART_TYPE as TYPE,
} from '../../../tables/dress-up-room';
import { mgrDressUpRoom as rooms } from './mgrDressUpRoom';

const part = (id: string, type: RoomPartTypeId, bDefaultOwend = false) =>
  partly<DressUpRoomPartRow>({
    id,
    type,
    bDefaultOwend,
    texture: `${id}.png`,
    anchor: [0.5, 1],
    scaleRange: [0.5, 1.5],
  });
/**
 * A group with a single row, so the weighted draw has one possible outcome and the tests need no
 * fixed random numbers.
 */
const prize = (rewardItemId: string) => [{ index: 3, weight: 1, rewardItemId, rewardAmount: 20 }];

const tables = {
  item_db: items({ [ROOM_ITEM.ticket]: {}, [ROOM_ITEM.double]: {} }),
  dress_up_room_config_db: {
    1: {
      id: 1,
      initLotteryTicketCount: 5,
      dailyRecoveryLotteryTicketCount: 3,
      defaultWallPartId: 'wall',
      defaultFloorPartId: 'floor',
      maxWallHangingsCount: 10,
      maxFurnitureCount: 12,
    },
  },
  dress_up_room_part_db: {
    wall: part('wall', TYPE.WALL, true),
    floor: part('floor', TYPE.FLOOR, true),
    sofa: part('sofa', TYPE.FURNITURE),
  },
  dress_up_room_lottery_db: { 1: prize('usual'), 2: prize('doubled') },
} as const;

/**
 * Stands for closing and reopening the game: the manager starts again, but startData does not run,
 * so what was saved stays. The spy has to be set first, because the start asks whether the day is
 * new.
 */
const nextStart = (isNewDay: boolean) => {
  vi.spyOn(models.mSwitch, 'dailyActive', 'get').mockReturnValue(isNewDay);
  startManagers(rooms);
};
const tickets = () => models.mItem.getItemCount(ROOM_ITEM.ticket);
const room = (wallPartId: string) => ({ wallPartId, partDatas: [] });

beforeEach(() => {
  vi.restoreAllMocks();
  startData(tables);
  nextStart(true);
});

test('a new player owns the first parts and tickets; a new day only refills the tickets', () => {
  expect(['wall', 'floor', 'sofa'].filter((id) => rooms.isPartUnlocked(id))).toEqual(['wall', 'floor']);
  const counts = [tickets()];
  for (const [left, isNewDay] of [
    [1, false],
    [1, true],
    [4, true],
  ] as const) {
    // The daily recovery is 3: one ticket left stays 1 on the same day and becomes 4 on a new one,
    // while 4 left stay 4.
    models.mItem.setItem(ROOM_ITEM.ticket, left);
    nextStart(isNewDay);
    counts.push(tickets());
  }
  expect(counts).toEqual([5, 1, 4, 4]);
});

test('what is bought is still there after a restart', () => {
  rooms.unlockPart('sofa');
  // The record of parts exists by now, so onload returns early and does not write the first parts
  // over the sofa.
  nextStart(false);
  expect(rooms.isPartUnlocked('sofa')).toBe(true);
});

test('the album keeps the last three rooms, and the current room survives a restart', () => {
  expect(rooms.getCurRoomData()).toEqual({ wallPartId: 'wall', floorPartId: 'floor', partDatas: [] });
  for (const name of ['a', 'b', 'c', 'd']) rooms.saveRoomData(room(name));
  // Saving made 'd' the current room. Choosing the oldest one left, 'b', shows that the choice
  // itself is kept, and that it does not change the order of the album.
  rooms.changeCurRoomData(rooms.getAllRoomDatas()[0]!);
  nextStart(false);
  expect(rooms.getAllRoomDatas().map(({ wallPartId }) => wallPartId)).toEqual(['b', 'c', 'd']);
  expect(rooms.getCurRoomData().wallPartId).toBe('b');
});

test('a double coupon draws from the second group, and the draw does not use it up', () => {
  expect(rooms.calcLotteryResult()).toMatchObject({ bDouble: false, lotteryData: { rewardItemId: 'usual' } });
  models.mItem.addItem(ROOM_ITEM.double, 1);
  expect(rooms.calcLotteryResult()).toMatchObject({ bDouble: true, lotteryData: { rewardItemId: 'doubled' } });
  expect(models.mItem.getItemCount(ROOM_ITEM.double)).toBe(1);
});

// The expected numbers are x, y, zOrder, scaleX and scaleY. Furniture takes its y of 70 as zOrder,
// and a scale of 0 counts as missing and becomes 1.
test.each([
  ['a mirrored part', 'sofa', { x: -1.2, y: 1.2 }, [40, 70, 70, -1.2, 1.2]],
  ['a part without a size', 'sofa', { x: 0, y: 0 }, [40, 70, 70, 1, 1]],
  ['a wall, which starts at the edge and is behind everything', 'wall', { x: 1, y: 1 }, [0, 70, -100, 1, 1]],
])('%s looks as it was saved', (_, partId, scale, expected) => {
  const item = rooms.createPartItem({ partId, pos: { x: 40, y: 70 }, scale }, new Sprite())!;
  expect([item.x, item.y, item.zOrder, item.scaleX, item.scaleY]).toEqual(expected);
});
