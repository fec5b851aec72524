/** What an update changes in a house also reaches a player who has saved it in an older version. */
import { expect, test } from 'vitest';
import { HOUSE_NODE_TYPE as TYPE } from '../../src/features/rolehouse/constants';
import { findPartData, type NodeRecord } from '../../src/features/rolehouse/scene/NodeRecord';
import { loadFromRecord, writeRecord } from '../../src/features/rolehouse/scene/savedHouse';
import { step } from '../../src/platform/testing';
import { GUEST } from './build/cast';
import { HouseChild } from './HouseChild';
import { enterHouse, FRIEND, houses, prepareHouses } from './testing';

prepareHouses();

/** Opens a house that was saved with these changes. */
function reopen(id: string, change: (saved: NodeRecord) => NodeRecord) {
  enterHouse(id).saveData();
  writeRecord(id, change(loadFromRecord(id)!));
  return enterHouse(id, false);
}

/** The same things in a version in which all of them could be carried, looked different, and had no places to sit. */
function older(node: NodeRecord): NodeRecord {
  const { scl, size, comData, saveData, child } = node;
  const canHold = ({ comData: { type }, child }: NodeRecord) => type !== TYPE.CONTAINER || child.length > 0;
  return {
    ...node,
    scl: comData.type === TYPE.IMAGE ? [scl[0] / 2, scl[1] / 2] : scl,
    size: [size[0] / 2, size[1] / 2],
    comData: 'sprites' in comData ? { ...comData, sprites: ['old.png'] } : comData,
    saveData: { ...saveData, isDragEnable: true, isTouchEnable: false },
    child: child.filter(canHold).map(older),
  };
}

/** What the player finds in a house: where each thing is and what it can do. */
const describe = (house: ReturnType<typeof enterHouse>) =>
  Object.fromEntries(
    new HouseChild(house).parts.map((part) => {
      const { name, parent, width, height, isDragEnable, isTouchEnable, containerList, views } = part;
      const places = Object.fromEntries(
        containerList.map((place) => [place.name, [place.x, place.y, place.width, place.height]]),
      );
      const pictures = views.spriteList.map(({ sprites, width, height, scaleX }) => [sprites, width, height, scaleX]);
      return [name, { parent: parent!.name, width, height, isDragEnable, isTouchEnable, places, pictures }];
    }),
  );

test.each(houses)('%s looks new, although an older version has saved it', (id) => {
  const now = describe(enterHouse(id));
  expect(describe(reopen(id, older))).toEqual(now);
});

test('a candle that could once be put on a seat is back on its shelf, and a friend can sit there', () => {
  const house = reopen('House_WGL', (saved) => {
    const [shelf, place] = findPartData('wgl_candle', saved)!;
    const [candle] = shelf.child.splice(place, 1);
    const [stool, seat] = findPartData('wglseat-seat', saved)!;
    stool.child[seat]!.child.push({ ...candle!, saveData: { isDragEnable: true } });
    return saved;
  });
  expect(house.findChildByName('wgl_candle')!.parent!.name).toBe('wglshelf-top');
  const friend = house.createRole(GUEST, FRIEND)!;
  step(0.1);
  const seat = house.findChildByName('wglseat-seat')!;
  new HouseChild(house).dropOnScreen(friend, seat.localToGlobal({ x: seat.width / 2, y: seat.height / 2 }));
  expect(friend.parent).toBe(seat);
});
