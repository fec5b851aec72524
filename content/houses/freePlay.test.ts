/**
 * Whatever a child does in a house, its floors can still be opened, and everything that was ever in it can still be
 * touched. `WILD_SEEDS=60 npx vitest run content/houses/freePlay` lets sixty children play in each house.
 * Every day, things are dropped all over another house, or over all of them with `SHARE=all`.
 */
import { expect, test, vi } from 'vitest';
import { touch_fixed_offset } from '../../src/features/rolehouse/constants';
import { revealSpecialParts } from '../../src/features/rolehouse/house/offers';
import type { HouseCenter } from '../../src/features/rolehouse/scene/HouseCenter';
import type { HouseLogicNode } from '../../src/features/rolehouse/scene/HouseLogicNode';
import type { HousePartBase } from '../../src/features/rolehouse/scene/HousePartBase';
import { type Sprite, stage } from '../../src/platform';
import { pointer, step } from '../../src/platform/testing';
import type { Point } from '../../src/tables/types';
import { LUCK, seededRandom } from '../../test/seededRandom';
import { hasTurn } from '../../test/today';
import { GUEST } from './build/cast';
import { HouseChild, isKey, partAt } from './HouseChild';
import { prizes } from './prizes';
import type { Move } from './scene';
import { sceneSources } from './scenes';
import { adRows, tipRows } from './tags';
import { enterHouse, FRIEND, GROWN_UP, gateOf, houses, openFloors, prepareHouses, winPrizes } from './testing';

prepareHouses();

const SEEDS = Array.from({ length: Number(process.env.WILD_SEEDS ?? 12) }, (_, index) => LUCK + index);
const MOVES = 40;
const CLOSES_PAGE = 0.05;
/** If a riddle was not solved after this many attempts, it can no longer be solved. */
const TRIES = 25;

/** Things are dropped in a grid of this width, between the sides of the narrowest screen. */
const GRID = 48;
const SIDES = { left: 110, right: 660 };

/** If a thing leans against something large, at least this fraction of it must be visible. */
const REACH = 1 / 5;

/** What friends and toys do once, before they go on with what they did before. */
const ONCE: readonly unknown[] = ['eat', 'happy', 'nudge'];

const takesKey = (move: Move): move is { tap: string } => 'tap' in move && isKey(move.tap);
/** The moves up to each key. */
const riddlesOf = (moves: readonly Move[]) =>
  moves.flatMap((key, end) => {
    const start = moves.findLastIndex((move, index) => index < end && takesKey(move)) + 1;
    return takesKey(key) ? [{ key, way: moves.slice(start, end) }] : [];
  });

/** What could be carried at first, and is neither eaten nor replaced. */
function keepsakesOf(id: string) {
  const things = Object.entries(sceneSources[id]!.things);
  const isEaten = (name: string) => things.some(([, { takes }]) => takes?.[name]?.way === 'eats');
  const isReplaced = (name: string) => prizes.some(({ replaces }) => name in (replaces?.nodes ?? {}));
  const names = things.flatMap(([name, { drags, comesLater }]) => (drags && !comesLater ? [name] : []));
  return names.filter((name) => !isEaten(name) && !isReplaced(name));
}

const plays = houses.flatMap((id) => SEEDS.map((seed) => ({ id, seed })));
test.each(plays)('nothing is lost in $id by free play $seed', ({ id, seed }) => {
  const random = seededRandom(seed * 7_654_321);
  const toWin = prizes.filter(({ houseId }) => houseId === id).toSorted(() => random() - 0.5);
  let child = new HouseChild(enterHouse(id), random);
  const isThere = (name: string) => !!child.house.findChildByName(name);
  for (const [index, moves] of sceneSources[id]!.ways!.entries()) {
    for (let move = 0; move < MOVES; move++) {
      // Every second child plays alone.
      if (seed % 2 && random() < 0.3) child.playWithFriends();
      const prize = random() < 0.1 && toWin.pop();
      if (prize) child.win(prize);
      child.playAbout(moves);
      if (random() > CLOSES_PAGE) continue;
      child.told.push('closes the page');
      child.house.dispose();
      child = new HouseChild(enterHouse(id, false), random, child.told);
    }
    for (const { key, way } of riddlesOf(moves)) {
      for (let round = 0; round < TRIES && isThere(key.tap); round++) {
        // Things that go on and off with every tap need another combination each time.
        for (const move of way) if (round === 0 || random() < 0.7) child.play(move, round > 0);
        child.play(key, round > 0);
      }
      if (!isThere(key.tap)) continue;
      const things = way.flatMap((move) => ('tap' in move ? [move.tap] : [move.drag, move.onto]));
      const state = things.map((name) => child.whereIs(name)).join('; ');
      throw new Error(`${key.tap} can't be had: ${state}. She ${child.told.join(', ')}`);
    }
    step(2, 50);
    expect(gateOf(child.house, index + 2)).toBeNull();
  }
  revealSpecialParts(child.house);
  for (const prize of toWin) child.win(prize);
  step(2, 50);
  expect(keepsakesOf(id).filter((name) => !isThere(name))).toEqual([]);
  expect(child.friends).toHaveLength(child.invited);
  const motions = child.parts.flatMap(({ name, views }) =>
    views.spineList.map(({ curAnimName }) => ({ name, motion: curAnimName })),
  );
  expect(motions.filter(({ motion }) => ONCE.includes(motion))).toEqual([]);
  const buried = child.things.filter((part) => child.reachOf(part) < REACH);
  if (buried.length === 0) return;
  throw new Error(`${buried.map(({ name }) => child.whereIs(name)).join('; ')}. She ${child.told.join(', ')}`);
});

test.each(houses)('at least a third of each thing that can be carried in %s is uncovered', (id) => {
  const house = enterOpenHouse(id);
  const child = new HouseChild(house);
  const buried = () =>
    child.parts.filter((part) => {
      if (!part.isDragEnable) return false;
      const { visible } = part;
      part.visible = true;
      child.scrollTo(part);
      const share = child.shareOf(part);
      part.visible = visible;
      return share < 1 / 3;
    });
  const atFirst = buried();
  winPrizes(house);
  revealSpecialParts(house);
  step(2);
  expect([...atFirst, ...buried()].map(({ name }) => name)).toEqual([]);
});

/** A friend above the house, before she lands. */
function makeFriend(house: HouseCenter, spineId = FRIEND) {
  const friend = house.createRole(GUEST, spineId)!;
  step(0.1, 50);
  return friend;
}
function enterOpenHouse(id: string) {
  const house = enterHouse(id);
  openFloors(house);
  return house;
}
/** A house with everything that can ever be in it, and with all floors open. */
function enterFullHouse(id: string) {
  const house = enterOpenHouse(id);
  winPrizes(house);
  revealSpecialParts(house);
  step(2, 50);
  return house;
}

/** What a friend or a thing can be put on, except for the floors and what can be carried. */
const seatsIn = ({ parts }: HouseChild) => parts.filter(({ isGround, isDragEnable }) => !isGround && !isDragEnable);
/** The middle of the area that catches what is dropped on a part. */
const middleOf = ({ worldTriggerRect: { x, y, width, height } }: HousePartBase) => ({
  x: x + width / 2,
  y: y + height / 2,
});

/** A point of the screen, measured from the middle of a thing. */
const pointOn = (thing: Sprite, [x, y]: Point = [0, 0]) =>
  thing.localToGlobal({ x: thing.width / 2 + x, y: thing.height / 2 + y });

test.each(houses)('nothing in %s is cut off at the sides of the narrowest screen', (id) => {
  const cut = [enterOpenHouse, enterFullHouse].flatMap((enter) =>
    new HouseChild(enter(id)).parts
      .filter(({ isGround }) => !isGround)
      .filter(({ worldTriggerRect: { x, width } }) => x < -1 || x + width > stage.width + 1),
  );
  expect(cut.map(({ name }) => name)).toEqual([]);
});

const states = houses.flatMap((id) => [
  { id, state: 'at first', enter: enterOpenHouse },
  { id, state: 'with all prizes', enter: enterFullHouse },
]);
test.each(states)('friends on all seats of $id can be touched, $state', ({ id, enter }) => {
  const house = enter(id);
  const child = new HouseChild(house);
  for (const seat of child.parts.filter(({ isGround }) => !isGround)) {
    const friend = makeFriend(house);
    child.dropOnScreen(friend, middleOf(seat));
    // Whoever is let go above a cake lands on its table, where somebody may stand already.
    if (friend.parent!.parent !== seat) friend.destroy();
  }
  const hidden = child.friends.filter((friend) => {
    child.scrollTo(friend);
    return child.shareOf(friend) === 0;
  });
  expect(hidden.map((friend) => friend.parent!.name)).toEqual([]);
  expect(child.friends.length).toBeGreaterThan(3);
});

/** Nobody reaches a higher place without climbing: a friend is 130 pixels tall. */
const CLIMB = 80;
const bottomOf = ({ worldTriggerRect: { y, height } }: HouseLogicNode) => y + height;

test.each(states)('no friend climbs on shelves, fireplaces or pianos in $id, $state', ({ id, enter }) => {
  const house = enter(id);
  const child = new HouseChild(house);
  const friend = makeFriend(house);
  const floors = child.parts.filter(({ isGround }) => isGround).flatMap(({ containerList }) => containerList);
  const climbed = seatsIn(child)
    .flatMap(({ containerList }) => containerList)
    .filter((place) => {
      child.dropOnScreen(friend, pointOn(place));
      // Who sits in a swing or lies in a hammock is safe.
      const isStanding = friend.views.spineList.some(({ curAnimName }) => curAnimName === 'idle');
      if (friend.parent !== place || !isStanding) return false;
      const foot = bottomOf(friend);
      const floor = floors.filter((each) => bottomOf(each) > foot).toSorted((a, b) => bottomOf(a) - bottomOf(b))[0]!;
      // What hangs on the wall is above the floor's far edge.
      const ground = Math.max(floor.worldTriggerRect.y, bottomOf(place.parent as HousePartBase));
      return ground - foot > CLIMB;
    });
  expect(climbed.map(({ name }) => name)).toEqual([]);
});

test.each(states)('what is let go with a finger on a place of $id lands there, $state', ({ id, enter }) => {
  const house = enter(id);
  const child = new HouseChild(house);
  const friend = makeFriend(house);
  const missed = seatsIn(child)
    .flatMap(({ containerList }) => containerList)
    .filter((place) => {
      const landsAt = (y: number) => {
        child.dropOnScreen(friend, { x: place.foot.x, y });
        return friend.parent;
      };
      const { y, height } = place.worldTriggerRect;
      return landsAt(y + 2 + touch_fixed_offset.y) !== place && landsAt(y + height / 2) === place;
    });
  expect(missed.map(({ name }) => name)).toEqual([]);
});

test.each(states)('a friend who is tapped on a seat of $id stays there, $state', ({ id, enter }) => {
  const house = enter(id);
  const child = new HouseChild(house);
  const seats = seatsIn(child);
  const friend = makeFriend(house);
  const left = seats.filter((seat) => {
    child.dropOnScreen(friend, middleOf(seat));
    if (friend.parent!.parent !== seat) return false;
    child.scrollTo(friend);
    // The highest point, because she hangs above the finger that carries her.
    const [top] = child.pointsOn(friend);
    if (!top) return false;
    pointer('down', top.x, top.y);
    step(0.1, 16);
    pointer('up', top.x, top.y);
    step(1.5, 50);
    return friend.parent!.parent !== seat;
  });
  expect(left.map(({ name }) => name)).toEqual([]);
});

test.each(houses)('what reacts to a thing in %s does so wherever the finger points to it', (id) => {
  const house = enterFullHouse(id);
  const child = new HouseChild(house);
  const met = vi.spyOn(house.scripts, 'meet').mockReturnValue(false);
  const missed = new Set<string>();
  for (const [name, { takes = {} }] of Object.entries(sceneSources[id]!.things)) {
    const taker = child.parts.find((part) => part.name === name);
    const thing = child.things.find((part) => part !== taker && part.name in takes);
    if (!taker?.visible || !thing) continue;
    child.scrollTo(taker);
    for (const point of child.pointsOn(taker)) {
      const { x, y } = house.housePartRoot!.globalToLocal(point);
      met.mockClear();
      child.dropAt(thing, { x: x + touch_fixed_offset.x, y: y + touch_fixed_offset.y });
      if (!met.mock.calls.some(([, other]) => other === taker)) missed.add(`${thing.name} on ${name}`);
    }
  }
  expect([...missed]).toEqual([]);
});

/** If a friend sits somewhere, at least this fraction of her stays free when another one wants to go there, too. */
const BESIDE = 1 / 5;

test.each(states)('who finds a place of $id taken does not hide the friend who is there, $state', ({ id, enter }) => {
  const house = enter(id);
  const child = new HouseChild(house);
  const hidden = new Set<string>();
  for (const seat of seatsIn(child)) {
    const first = makeFriend(house);
    child.dropOnScreen(first, pointOn(seat));
    const second = makeFriend(house);
    child.dropOnScreen(second, pointOn(seat));
    child.scrollTo(first);
    const isFaceHidden = eyesOf(first).every(({ x, y }) => stage.nodeAt(x, y) === second);
    // Two friends on one small table can't stand further apart.
    const isBehind = isFaceHidden && first.parent !== second.parent;
    if (isBehind || child.shareOf(first) < BESIDE) hidden.add(first.parent!.name);
    first.destroy();
    second.destroy();
  }
  expect([...hidden]).toEqual([]);
});

/** Her eyes, measured from where glasses sit. */
const EYES = [-12, 12].map((x) => ({ x, y: -12 }));

const eyesOf = (friend: HousePartBase) => {
  const glasses = friend.getChildByName('tou') as HouseLogicNode;
  return EYES.map(({ x, y }) => glasses.localToGlobal({ x: glasses.pivotX + x, y: glasses.pivotY + y }));
};

/** Half the width of a tip, and the corner of an eye. */
const TIP = 24 + 6;

test.each(states)('no tip in $id covers the eyes of a friend who sits there, $state', ({ id, enter }) => {
  const covering = new Set<string>();
  for (const spineId of [FRIEND, GROWN_UP]) {
    const house = enter(id);
    const child = new HouseChild(house);
    for (const { id: name, offset } of Object.values(tipRows)) {
      const thing = house.findChildByName(name);
      if (!thing) continue;
      const friend = makeFriend(house, spineId);
      child.dropOnScreen(friend, pointOn(thing));
      const tip = pointOn(thing, offset);
      const isCovered = eyesOf(friend).some(({ x, y }) => Math.max(Math.abs(x - tip.x), Math.abs(y - tip.y)) < TIP);
      if (friend.parent!.parent === thing && isCovered) covering.add(name);
      friend.destroy();
    }
  }
  expect([...covering]).toEqual([]);
});

/** A finger touches a tip or the mark of an ad somewhere between these distances from its middle. */
const AROUND = [-14, 0, 14];

test.each(states)('tips and marks of ads in $id can be tapped, $state', ({ id, enter }) => {
  const house = enter(id);
  const child = new HouseChild(house);
  const covered = Object.values({ ...tipRows, ...adRows }).filter(({ id: name, offset }) => {
    const thing = child.parts.find((part) => part.name === name);
    if (!thing) return false;
    child.scrollTo(thing);
    const middle = pointOn(thing, offset);
    const points = AROUND.flatMap((x) => AROUND.map((y) => ({ x: middle.x + x, y: middle.y + y })));
    return !points.every((point) => partAt(point) === thing);
  });
  expect(covered.map(({ id: name }) => name)).toEqual([]);
});

test.each(houses)('a thing that is only tapped in %s stays where it is', (id) => {
  const child = new HouseChild(enterFullHouse(id));
  const moved = child.things.filter((thing) => {
    const { parent, x, y } = thing;
    child.scrollTo(thing);
    child.touch(thing);
    return thing.parent !== parent || Math.hypot(thing.x - x, thing.y - y) > 1;
  });
  expect(moved.map(({ name }) => name)).toEqual([]);
});

test.each(houses)('nothing that a friend holds in %s hides her eyes', (id) => {
  const hiding = new Set<string>();
  for (const spineId of [FRIEND, GROWN_UP]) {
    const house = enterFullHouse(id);
    const child = new HouseChild(house);
    const friend = makeFriend(house, spineId);
    child.dropAt(friend, { x: 384, y: house.housePartRoot!.height - 40 });
    const hand = friend.getChildByName('shouchiwu');
    for (const thing of child.things) {
      const { x, y } = friend.foot;
      if (thing.partId !== GUEST) child.dropOnScreen(thing, { x, y: y - 30 });
      if (thing.parent !== hand) continue;
      const eyes = eyesOf(friend).map((eye) => thing.globalToLocal(eye));
      const isHidden = eyes.some((eye) => eye.x > 0 && eye.x < thing.width && eye.y > 0 && eye.y < thing.height);
      if (isHidden) hiding.add(thing.name);
      thing.destroy();
    }
  }
  expect([...hiding]).toEqual([]);
});

test.each(houses.filter((_, index) => hasTurn(index, houses.length)))(
  'a thing that is dropped anywhere in %s can be touched again',
  (id) => {
    const house = enterFullHouse(id);
    const child = new HouseChild(house);
    const buried = new Set<string>();
    for (const part of child.things) {
      for (let y = GRID; y < house.housePartRoot!.height; y += GRID) {
        for (let x = SIDES.left; x < SIDES.right && !part.destroyed; x += GRID) {
          child.dropAt(part, { x, y });
          if (!part.destroyed && child.reachOf(part) < REACH) buried.add(child.whereIs(part.name));
        }
      }
    }
    expect([...buried]).toEqual([]);
  },
);

test.each(houses)('nothing that is let go before a friend in %s hides her eyes', (id) => {
  const house = enterFullHouse(id);
  const child = new HouseChild(house);
  const friend = makeFriend(house);
  const [floor] = (house.findChildByName('ground1') as HousePartBase).containerList;
  floor!.addChild(friend).pos(floor!.width / 2, 20);
  const hiding = child.things.filter((thing) => {
    if (thing === friend) return false;
    const { parent, x, y } = thing;
    child.dropOnScreen(thing, friend.foot);
    if (thing.destroyed) return false;
    const area = thing.worldTriggerRect;
    const isHiding = thing.foot.y >= friend.foot.y && eyesOf(friend).some((eye) => area.contains(eye.x, eye.y));
    parent!.addChild(thing);
    thing.pos(x, y);
    return isHiding;
  });
  expect(hiding.map(({ name }) => name)).toEqual([]);
});
