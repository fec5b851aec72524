/*
 * Checks the event chains of a trigger table in a small stage. `open` gives the parts their rows;
 * a test then either plays through `tap` and `drop`, so that the rows decide what happens, or
 * calls `run` to execute a chain directly on one part. Some chains do nothing but set an order
 * number, which the test reads back to learn which chain ran last.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { replaceMembers } from '../../../core/testing';
import { listen } from '../../../data/testing';
import { step, tap } from '../../../platform/testing';
import type { EventChain, HousePartRow } from '../../../tables/house-scenes';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HousePartBase } from '../scene/HousePartBase';
import { getNodeSaveData } from '../scene/saveNodes';
import { carry, container, house, loadScenes, middleOf, openHouse, part, setTables, sign } from '../scene/testing';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';
import { runChain } from './verbs';

const STAGE = 'Stage_TEST';
const BOX_SIZE = [100, 100] as const;

/**
 * The clapper is a part inside another part, which the touch test needs. The signs p0, p1 and p2
 * stand at x 100, 200 and 300.
 */
const things = [
  part('box', [200, 600], BOX_SIZE, [container('left', [0, 0], [50, 100]), container('right', [50, 0], [50, 100])]),
  part('ball', [100, 800]),
  part('cube', [300, 800]),
  part('bell', [500, 800], [100, 100], [part('clapper', [50, 90])]),
  ...[100, 200, 300].map((x, index) => sign(`p${index}`, [], [x, 100])),
];

beforeAll(() => {
  loadScenes({ [STAGE]: house(STAGE, things, [555, 903]) });
});
// The count of reached goals lives outside the house, so without this reset it would carry over
// from one test to the next.
beforeEach(() => {
  replaceMembers(mgrRoleHouse, { isPartUnlock: () => true });
  replaceMembers(mgrRoleHouseStage, { endStageCount: 0 });
});

/** Opens the scene with these rows. All other parts do nothing. */
function open(rows: Readonly<Record<string, Partial<HousePartRow>>>) {
  setTables(STAGE, { box: {}, ball: {}, cube: {}, bell: {}, clapper: {}, ...rows });
  const center = openHouse(STAGE);
  const find = (name: string) => center.findChildByName(name) as HousePartBase;
  // Skips the row and its events: the chain runs at once on the named part.
  const run = (name: string, ...chain: EventChain) => runChain(find(name), chain);
  const drop = (name: string, target: string) => carry(center, name, target);
  return { center, find, run, drop };
}

// The left container is 50 wide and the ball lands in its middle, at 25. The cube is refused and
// keeps the room as its parent, but it does not return to its old x of 300.
test('a box that takes one thing leaves the second where it was let go', () => {
  const { drop, find } = open({
    box: { ball: ['put', 'single_left'], cube: ['put', 'single_left'] },
    ball: { bDrag: true },
    cube: { bDrag: true },
  });
  drop('ball', 'left');
  drop('cube', 'left');
  expect(find('ball').parent!.name).toBe('left');
  expect(find('ball').x).toBeCloseTo(25);
  expect(find('cube').parent!.name).toBe(STAGE);
  expect(find('cube').x).not.toBeCloseTo(300);
});

// The ball makes the box owned (1) and the cube makes it full (2). Without the cube it is no
// longer full (3), though the ball still owns it; without the ball it is empty (4). The numbers
// are read with no time passing, so these chains must run within the change itself.
test('a box has events for its first thing, for being full, and for being empty again', () => {
  const { drop, find } = open({
    box: {
      ball: ['put', 'center_left'],
      cube: ['put', 'center_right'],
      ownedEvent: ['setOrder', '1'],
      fullEvent: ['setOrder', '2'],
      notFullEvent: ['setOrder', '3'],
      nothingEvent: ['setOrder', '4'],
    },
    ball: { bDrag: true },
    cube: { bDrag: true },
  });
  const orders = [];
  drop('ball', 'left');
  orders.push(find('box').customZOrder);
  drop('cube', 'right');
  orders.push(find('box').customZOrder);
  find('cube').destroy();
  orders.push(find('box').customZOrder);
  find('box').removeAllParts();
  orders.push(find('box').customZOrder);
  expect(orders).toEqual([1, 2, 3, 4]);
});

test('a press also reaches the parts around the pressed one, unless its chain stops it', () => {
  const { center, find } = open({
    clapper: { touchDownEvent: ['setOrder', '7'] },
    bell: { touchDownEvent: ['hide'] },
  });
  tap(...middleOf(center, 'clapper'));
  expect([find('clapper').customZOrder, find('bell').visible]).toEqual([7, false]);

  // The same press again, but now the inner chain stops the touch, so the bell around it must stay
  // visible.
  const quiet = open({ clapper: { touchDownEvent: ['stopTouchEvent'] }, bell: { touchDownEvent: ['hide'] } });
  tap(...middleOf(quiet.center, 'clapper'));
  expect(quiet.find('bell').visible).toBe(true);
});

// In the first chain, the part that triggers the cube is already destroyed and the cube still
// hides. In the second, `destroyNode` comes after the bell's own end, so the box must survive.
test('a destroyed part does nothing more, but can still trigger others', () => {
  const { find, run } = open({});
  run('ball', 'destroy', 'triggerNodeEvent', 'cube', 'hide');
  run('bell', 'destroy', 'destroyNode', 'box');
  expect([find('ball'), find('bell')]).toEqual([null, null]);
  expect(find('cube').visible).toBe(false);
  expect(find('box')).not.toBeNull();
});

// The name is a prefix: `p` leads to p0, p1 and p2 in turn. The fourth run finds no further sign
// and begins again at p0.
test('a part visits its places one by one, and then starts again', () => {
  const { find, run } = open({});
  const visited = [1, 2, 3, 4].map(() => {
    run('ball', 'moveOneByOne', 'p');
    step(1);
    return find('ball').x;
  });
  expect(visited).toEqual([100, 200, 300, 100]);
});

// The place is saved before the drop, while the ball still lies in the room at 100, 800. The chain
// waits 0.5 seconds, so the ball is still in the box after 0.4 and back after 0.6.
test('a thing goes back to the place that it has saved', () => {
  const { center, find, run, drop } = open({ box: { ball: ['put'] }, ball: { bDrag: true } });
  run('ball', 'saveParent');
  drop('ball', 'left');
  expect(find('ball').parent!.name).toBe('left');
  run('ball', 'delayTime', '0.5', 'goBackParent');
  step(0.4);
  expect(find('ball').parent!.name).toBe('left');
  step(0.2);
  expect([find('ball').parent, find('ball').x, find('ball').y]).toEqual([center.housePartRoot, 100, 800]);
});

// The three scalings take 0.2 seconds each. The looks at 0.15 and 0.35 seconds fall into the first
// and second, where the visible size is off but the saved one must be 1. At 0.85 the wobble is
// over.
test('a wobbling thing is saved with its normal size, and a tap does not stop its wobble', () => {
  const wobble = ['scale', '1.2_0.8_0.2', 'scale', '0.9_1.1_0.2', 'scale', '1_1_0.2'];
  const { center, find } = open({ bell: { touchDownEvent: wobble } });
  tap(...middleOf(center, 'bell'));
  for (const seconds of [0.15, 0.2]) {
    step(seconds);
    expect(find('bell').scaleX).not.toBeCloseTo(1, 1);
    expect(getNodeSaveData(find('bell'))!.scl).toEqual([1, 1]);
  }
  step(0.5);
  expect([find('bell').scaleX, getNodeSaveData(find('bell'))!.scl]).toEqual([1, [1, 1]]);
});

/**
 * Two ways for the box to end: by its own `destroy`, or by a chain that finds it by name.
 */
const ends = [['destroy'], ['destroyNode', 'box']];
test.each(ends)('when a thing ends by %s, the things in it stay in the house', (...end) => {
  const { center, find, run, drop } = open({ box: { ball: ['put', 'single_left'] }, ball: { bDrag: true } });
  drop('ball', 'left');
  // The saved place disappears together with the box.
  run('ball', 'saveParent');
  run('box', ...end);
  step(2);
  expect([find('box'), find('ball').parent]).toEqual([null, center.housePartRoot]);
});

// The parameter is the number of goals needed. The first call reaches 1 of 2 and changes nothing;
// the second sends the message once and turns touch off.
test('a stage ends when all its goals are reached', () => {
  const { center, run } = open({});
  let ends = 0;
  const listener = listen({ ROLE_HOUSE_STAGE_END: () => (ends += 1) });
  run('ball', 'endStage', '2');
  expect([ends, center.isTouchEnable]).toEqual([0, true]);
  run('cube', 'endStage', '2');
  expect([ends, center.isTouchEnable]).toEqual([1, false]);
  // Otherwise this listener would go on counting in later tests.
  listener.stopProcMsg();
});

// Names that exist on objects but are not verbs must be passed over, with no result and no effect
// on the part.
test('a chain can only call verbs', () => {
  const { find, run } = open({});
  for (const name of ['constructor', 'toString', 'disposeByUser']) expect(run('ball', name)).toBeUndefined();
  expect(find('ball').destroyed).toBe(false);
});
