/** Every floor of every house is opened by real presses and drags. */
import { expect, test } from 'vitest';
import { MAP_EVENTS, triggerHouseMapEvent } from '../../src/features/rolehouse/mapEvents';
import type { HouseCenter } from '../../src/features/rolehouse/scene/HouseCenter';
import type { HousePartBase } from '../../src/features/rolehouse/scene/HousePartBase';
import { carry, middleOf } from '../../src/features/rolehouse/scene/testing';
import { step, tap } from '../../src/platform/testing';
import { GUEST } from './build/cast';
import { friends } from './friends';
import { HouseChild } from './HouseChild';
import { prizes } from './prizes';
import { STOREY } from './rooms';
import { type Move, tap as tapOn } from './scene';
import { sceneSources } from './scenes';
import { enterHouse, FRIEND, gateOf, houses, openFloors, prepareHouses, winPrizes } from './testing';

prepareHouses();

function invite(center: HouseCenter, spineId = FRIEND): HousePartBase {
  const friend = center.createRole(GUEST, spineId)!;
  friend.pos(400, 1200);
  friend.drop();
  step(1);
  return friend;
}

function play(center: HouseCenter, move: Move) {
  // A move is either a press on `tap` or a drag of `drag` onto the thing named in `onto`, and the
  // key that is there decides which.
  const name = 'tap' in move ? move.tap : move.drag;
  const part = center.findChildByName(name);
  // A missing part and one that is still unseen stop here alike. A thing in a shut cupboard starts
  // unseen, so a way that forgets to open the cupboard fails with that thing's name, not later at
  // the gate.
  if (!part?.visible) throw new Error(`"${name}" can't be seen yet`);
  if ('tap' in move) tap(...middleOf(center, name));
  else carry(center, name, move.onto);
  step(2);
}

// The first way opens floor 2 and the second floor 3, hence `index + 2`. The ground floor lies
// lowest, so the house is scrolled to 1 for the first way and to 0.5 for the second.
test.each(houses)('the floors of %s open one after the other', (id) => {
  const center = enterHouse(id);
  const ways = sceneSources[id]!.ways!;
  ways.forEach((moves, index) => {
    center.scrollToPercent(1 - index / 2, 0);
    step(1);
    moves.forEach((move) => {
      // Checked before every move, the last one included: a gate that goes too early fails, and so
      // does a way with needless moves at its end.
      expect(gateOf(center, index + 2)).not.toBeNull();
      play(center, move);
    });
    step(2);
    expect(gateOf(center, index + 2)).toBeNull();
  });
});

// A change may name a thing that appears, one that leaves, or both. With only `appears`, the pair
// goes from [false, false] to [true, false]; with only `leaves`, from [false, true] to [false,
// false]. The event stands in both compared values so that a failure names it.
test.each(houses)('every prize for %s has a place there', (id) => {
  const center = enterHouse(id);
  const isThere = (name: string | undefined) => !!name && !!center.findChildByName(name);
  // All prizes are won in the same house without a fresh start, so each one is checked on top of
  // what the earlier ones changed.
  for (const { event } of prizes.filter(({ houseId }) => houseId === id)) {
    const changes = MAP_EVENTS[event];
    const before = changes.map(({ appears, leaves }) => [isThere(appears), isThere(leaves)]);
    expect([event, before]).toEqual([event, changes.map(({ leaves }) => [false, !!leaves])]);
    triggerHouseMapEvent(center, event);
    step(2);
    const after = changes.map(({ appears, leaves }) => [isThere(appears), isThere(leaves)]);
    expect([event, after]).toEqual([event, changes.map(({ appears }) => [!!appears, false])]);
  }
});

test('things behind a closed floor or beside the screen are back at the next visit, with the friend who held them', () => {
  const center = enterHouse('House_WHP');
  const find = (name: string, house = center) => house.findChildByName(name) as HousePartBase;
  const root = center.housePartRoot!;
  const friend = root.addChild(center.createRole(GUEST, FRIEND)!);
  step(0.5);
  friend.pos(300, 700);
  friend.containerList[0]!.addChild(find('whp_melon'));
  root.addChild(find('whp_bucket')).pos(50, 1300);
  // No floor has been opened in this test, so the fish now lies behind the closed gate of the
  // second floor.
  find('ground2').containerList[0]!.addChild(find('whp_fish')).pos(200, 0);
  center.saveData();
  center.dispose();

  const later = enterHouse('House_WHP', false);
  const owners = ['whp_bucket', 'whp_fish', 'whp_melon', GUEST].map((name) => find(name, later).parent!.name);
  expect(owners).toEqual(['House_WHP', 'whptable-top', 'toufa', 'ground1-floor']);
  // The bucket was left at x 50. Its parent alone would not show that its position has been put
  // back as well.
  expect(find('whp_bucket', later).x).toBe(304);
});

test('things left behind the furniture are back at the next visit, and so is a friend', () => {
  const center = enterHouse('House_TTB');
  const root = center.housePartRoot!;
  const friend = root.addChild(center.createRole(GUEST, FRIEND)!);
  step(0.5);
  friend.pos(618, 1250);
  // Adding to the root skips the drop, so nothing looks for a place that could hold the egg. The
  // next visit has to find one.
  root.addChild(center.findChildByName('ttb_egg')!).pos(332, 1330);
  center.saveData();
  center.dispose();

  const later = enterHouse('House_TTB', false);
  const owners = ['ttb_egg', GUEST].map((name) => later.findChildByName(name)!.parent!.name);
  expect(owners).toEqual(['ttbmushroom-seat', 'ground1-floor']);
});

test.each([
  ['House_TGZ', 'tgz_bed'],
  ['House_WHP', 'whp_bed'],
])('in %s a friend who comes from the right lies with her head on the pillow', (id, bed) => {
  const center = enterHouse(id);
  openFloors(center);
  const friend = center.createRole(GUEST, FRIEND)!;
  const [x, y] = middleOf(center, bed);
  // `middleOf` gives a point on the screen, but `pos` counts from her parent, so the point is
  // converted first.
  const place = friend.parent!.globalToLocal({ x, y });
  friend.pos(place.x, place.y);
  step(0.1);
  friend.views.flipView('left');
  friend.drop();
  step(1);
  const [figure] = friend.views.spineList;
  // Containers are named after their owner and their place: "whptable-top" splits into "whptable"
  // and "top", so the second part must be "pillow" here. She was turned to the left before the
  // drop, and still the figure has to end with a positive scale.
  expect([friend.parent!.name.split('-')[1], figure!.curAnimName, figure!.scaleX > 0]).toEqual([
    'pillow',
    'sleep',
    true,
  ]);
});

test.each([
  ['House_KC', 'kc_fridge'],
  ['House_LTW', 'ltw_books'],
])('in %s a friend does not stand between the boards of the %s', (id, cupboard) => {
  const center = enterHouse(id);
  openFloors(center);
  const child = new HouseChild(center);
  child.play(tapOn(cupboard));
  const friend = center.createRole(GUEST, FRIEND)!;
  const { parent, x, y } = center.findChildByName(cupboard)!;
  // One friend is dropped again and again, at four heights above the cupboard's own point, to
  // reach the spaces between its boards.
  for (const height of [20, 60, 90, 120]) {
    child.dropOnScreen(friend, parent!.localToGlobal({ x, y: y - height }));
    // Her parent is only a container, and the part that owns it is one step further up. That part
    // must be the ground, not the cupboard.
    expect((friend.parent!.parent as HousePartBase).isGround).toBe(true);
  }
});

test('a friend who is let go right below a closed floor falls down there, and does not go back', () => {
  const center = enterHouse('House_TTB');
  const friend = invite(center);
  // The ground floor begins two storeys down, so this point is 60 below the edge of the closed
  // floor. `invite` had put her at x 400, so ending at x 250 proves that she fell straight down
  // and did not return.
  new HouseChild(center).dropAt(friend, { x: 250, y: 2 * STOREY.height + 60 });
  expect([friend.parent!.name, center.housePartRoot!.globalToLocal(friend.foot).x]).toEqual(['ground1-floor', 250]);
});

test('a hat that is put on top of her hair is worn', () => {
  const center = enterHouse('House_TGZ');
  const child = new HouseChild(center);
  // The friends who refuse the hat are collected instead of stopping at the first, so a failure
  // lists all of them.
  const refused = friends.filter((spineId) => {
    const friend = invite(center, spineId);
    const hat = center.findChildByName('tgz_party_hat') as HousePartBase;
    const hair = friend.getChildByName('toufa')!;
    child.dropOnScreen(hat, hair.localToGlobal({ x: hair.pivotX, y: hair.pivotY }));
    // Read before she is sent away, because the hat leaves her hair then. The same hat is looked
    // up again for the next friend.
    const isWorn = hat.parent === hair;
    friend.disposeByUser();
    step(2);
    return !isWorn;
  });
  expect(refused).toEqual([]);
});

test('who is let go in front of a thing does not take it', () => {
  const center = enterHouse('House_SHC');
  const child = new HouseChild(center);
  const turtle = center.findChildByName('shc_turtle') as HousePartBase;
  openFloors(center);
  const placeOf = () => [turtle.parent!.name, turtle.x, turtle.y];
  const before = placeOf();
  // Here the possible owner is moved and the turtle lies still, the reverse of giving her
  // something. Its parent and position must both stay the same.
  for (const owner of [invite(center), center.findChildByName('shc_circle2') as HousePartBase]) {
    child.dropAt(owner, turtle);
    expect(placeOf()).toEqual(before);
  }
});

test.each(houses)('a friend who stands in %s does not sit down when something is put on her', (id) => {
  const center = enterHouse(id);
  openFloors(center);
  winPrizes(center);
  const friend = invite(center);
  const child = new HouseChild(center);
  const ground = (center.findChildByName('ground1') as HousePartBase).containerList[0]!;
  // The list of things is taken once, and an earlier drop may have used one up, so destroyed
  // things are skipped as the loop reaches them.
  const sitsFor = child.things.filter((thing) => {
    if (thing === friend || thing.destroyed) return false;
    // She is put back on the ground and made idle before each thing. Otherwise one thing that made
    // her sit would also blame all that follow.
    ground.addChild(friend).pos(400, 0);
    friend.views.playAnim('idle');
    child.dropOnScreen(thing, { x: friend.foot.x, y: friend.foot.y - 10 });
    return friend.parent !== ground || ['sit', 'sleep'].includes(friend.views.spineList[0]!.curAnimName ?? '');
  });
  expect(sitsFor.map(({ name }) => name)).toEqual([]);
});

test('when a friend has gone, the things that she wore lie side by side', () => {
  const center = enterHouse('House_TGZ');
  const friend = invite(center);
  const worn = ['tgz_party_hat', 'tgz_glasses', 'tgz_soap'].map(
    (name) => center.findChildByName(name) as HousePartBase,
  );
  for (const [place, thing] of worn.entries()) friend.containerList[place]!.addChild(thing).pos(0, 0);
  friend.disposeByUser();
  step(2);
  const feet = worn.map(({ foot }) => foot.x).toSorted((one, other) => one - other);
  // Feet at 100, 150 and 210 give the gaps 50 and 60, and the smallest one counts. The positions
  // must be sorted by number first, or a gap could be negative.
  const gaps = feet.slice(1).map((x, index) => x - feet[index]!);
  expect(Math.min(...gaps)).toBeGreaterThan(40);
});

test('things that a tap has opened are still open the next time, even if the page was closed in the house', () => {
  const center = enterHouse('House_TGZ');
  play(center, tapOn('tgz_fridge'));
  step(3);
  // Nothing calls `saveData` here, unlike in the tests above, so the open fridge must be
  // remembered without it. The carrot inside can only be seen if it is.
  center.dispose();
  expect(enterHouse('House_TGZ', false).findChildByName('tgz_carrot')!.visible).toBe(true);
});
