/** A child finds each house as she left it: every thing at its place, and as it was last. */
import { expect, test } from 'vitest';
import type { HouseCenter } from '../../src/features/rolehouse/scene/HouseCenter';
import type { HousePartBase } from '../../src/features/rolehouse/scene/HousePartBase';
import type { NodeRecord } from '../../src/features/rolehouse/scene/NodeRecord';
import { getNodeSaveData } from '../../src/features/rolehouse/scene/saveNodes';
import { pointer, step } from '../../src/platform/testing';
import { LUCK, seededRandom } from '../../test/seededRandom';
import { GUEST } from './build/cast';
import { HouseChild } from './HouseChild';
import { sceneSources } from './scenes';
import { enterHouse, houses, openFloors, prepareHouses, winPrizes } from './testing';

prepareHouses();

/**
 * Consecutive numbers hold both parities as soon as there are two of them, so houses are tried
 * with and without their prizes won. WILD_SEEDS sets how many there are.
 */
const SEEDS = Array.from({ length: Number(process.env.WILD_SEEDS ?? 8) }, (_, index) => LUCK + index);
const VISITS = 4;
const MOVES = 15;
/** After this many seconds, everything has landed. */
const QUIET = 6;

type Facts = Readonly<Record<string, string>>;

/** All nodes by their names and numbers, with everything that is saved of them. */
function factsOf({ child, saveData, ...own }: NodeRecord, parent = ''): Facts {
  const { name, uid } = own;
  // The children are listed by number and each knows its parent's name, so a thing that moves to
  // another place or changes its order among its siblings shows up as a difference. What is in
  // `saveData` wins over a field of the same name.
  const facts = Object.entries({ ...own, ...saveData, parent, child: child.map((each) => each.uid) });
  const texts = facts.map(([key, value]) => [`${name} ${uid} ${key}`, JSON.stringify(value)]);
  return Object.assign(Object.fromEntries(texts), ...child.map((each) => factsOf(each, name)));
}
/** The same, but of what swings or rocks only that it does. */
function look(house: HouseCenter): Facts {
  // The steps add up: the house is seen at 0, 0.3 and 0.8 seconds.
  const moments = [0, 0.3, 0.5].map((seconds) => {
    step(seconds, 50);
    return factsOf(getNodeSaveData(house.housePartRoot!)!);
  });
  // Each fact must agree in all three moments, because a swing may pass the same angle twice. A
  // fact that is gone in a later moment counts as moving, too.
  const isStill = (fact: string) => moments.every((moment) => moment[fact] === moments[0]![fact]);
  return Object.fromEntries(Object.entries(moments[0]!).map(([fact, text]) => [fact, isStill(fact) ? text : 'moves']));
}

test.each(houses.flatMap((id) => SEEDS.map((seed) => ({ id, seed }))))('$id $seed', ({ id, seed }) => {
  // One generator serves all visits of a test, so a seed repeats the whole story move by move.
  const random = seededRandom(seed * 7_654_321);
  let child = new HouseChild(enterHouse(id), random);
  openFloors(child.house);
  if (seed % 2) winPrizes(child.house);
  for (let visit = 0; visit < VISITS; visit++) {
    for (let move = 0; move < MOVES; move++) {
      if (random() < 0.4) child.playWithFriends();
      child.playAbout(sceneSources[id]!.ways![visit % 2]!);
    }
    // Things still falling would count as moving, and would lie elsewhere after the reload.
    step(QUIET, 50);
    const left = look(child.house);
    child.house.saveData();
    child.house.dispose();
    // `told` is handed on, so that a failure lists the moves of all visits so far.
    child = new HouseChild(enterHouse(id, false), random, child.told);
    step(QUIET, 50);
    expect(look(child.house), `She ${child.told.join(', ')}`).toEqual(left);
  }
});

test('a friend who is being carried when the page closes sits in the swing again, and it swings', () => {
  const house = enterHouse('House_TTB');
  openFloors(house);
  const child = new HouseChild(house);
  child.playWithFriends();
  const [friend] = child.friends;
  const [seat] = (house.findChildByName('ttb_moon') as HousePartBase).containerList;
  child.dropOnScreen(friend!, seat!.localToGlobal({ x: seat!.width / 2, y: seat!.height / 2 }));
  child.scrollTo(friend!);
  const motions = (of: HouseCenter) =>
    [GUEST, 'ttb_moon'].map((name) => (of.findChildByName(name) as HousePartBase).views.spineList[0]!.curAnimName);
  expect(motions(house)).toEqual(['sit', 'play']);

  const { x, y } = child.pointsOn(friend!)[0]!;
  pointer('down', x, y);
  pointer('move', x - 100, y);
  step(0.5);
  // The page is saved while the finger still holds the friend; the release comes too late to help.
  house.saveData();
  pointer('up', x, y);
  expect(motions(enterHouse('House_TTB', false))).toEqual(['sit', 'play']);
});
