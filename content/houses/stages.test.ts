/**
 * Plays every puzzle stage in the game's own scenes. `WILD_SEEDS=60 npx vitest run content/houses/stages` lets sixty
 * children play with each.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { MsgHandler } from '../../src/core/MsgHandler';
import { replaceMembers } from '../../src/core/testing';
import { HOUSE_NODE_TYPE } from '../../src/features/rolehouse/constants';
import { runChain } from '../../src/features/rolehouse/events/verbs';
import { mgrRoleHouse } from '../../src/features/rolehouse/mgrRoleHouse';
import type { HouseLogicNode } from '../../src/features/rolehouse/scene/HouseLogicNode';
import type { HousePartBase } from '../../src/features/rolehouse/scene/HousePartBase';
import { hold, letGo, loadScenes, middleOf, openHouse, setTables } from '../../src/features/rolehouse/scene/testing';
import { mgrRoleHouseStage } from '../../src/features/rolehouse/stages/mgrRoleHouseStage';
import { mgrAlert } from '../../src/hub/mgrAlert';
import { step, tap } from '../../src/platform/testing';
import { LUCK, seededRandom } from '../../test/seededRandom';
import { HouseChild } from './HouseChild';
import type { Move } from './scene';
import { sceneRecords, sceneSources, scenes } from './scenes';

/**
 * Scenes with an empty solution are left out, so the tests below can rely on a last move.
 */
const puzzles = Object.keys(scenes).filter((id) => sceneSources[id]!.solution.length);

/** Things hang above the finger. */
const ABOVE_FINGER = 30;
/**
 * How far below the upper edge the pointing finger stops, so that it is still on the thing.
 */
const EDGE = 5;

/**
 * Neighbouring seeds from LUCK on, two unless WILD_SEEDS says otherwise. The same number gives the
 * same seeds again.
 */
const SEEDS = Array.from({ length: Number(process.env.WILD_SEEDS ?? 2) }, (_, index) => LUCK + index);
/**
 * The most moves a child makes as she likes before she tries the solution.
 */
const MOVES = 15;
/** If a puzzle was not solved after this many attempts, it can no longer be solved. */
const TRIES = 5;

// The records are the same for all tests, so they are loaded once.
beforeAll(() => {
  replaceMembers(mgrAlert, { playParticleEffect: () => null });
  loadScenes(sceneRecords);
});
// The test of the hints sets `endStageCount` itself, so the count goes back to 0 before each test.
beforeEach(() => {
  replaceMembers(mgrRoleHouse, { isPartUnlock: () => true });
  replaceMembers(mgrRoleHouseStage, { endStageCount: 0 });
});

/** `isPointing` lets things go with the finger on the upper edge of what takes them. */
function open(id: string, isPointing = false) {
  // The triggers and checks belong to this one scene, so they are set anew whenever a scene is
  // opened.
  setTables(id, scenes[id]!.triggers, scenes[id]!.checks);
  const center = openHouse(id);
  let ends = 0;
  const messages = new MsgHandler();
  messages.registerListeners({ ROLE_HOUSE_STAGE_END: () => (ends += 1) });
  messages.startProcMsg();
  const play = (move: Move) => {
    if ('tap' in move) tap(...middleOf(center, move.tap));
    else {
      const [x, middle] = middleOf(center, move.onto);
      const { height } = center.findChildByName(move.onto)!;
      // With the middle of a thing at 600 and a height of 100, the finger normally goes to 630, so
      // that what hangs above it meets the middle. When pointing it goes to 555, just inside the
      // upper edge at 550.
      const y = isPointing ? middle - height / 2 + EDGE : middle + ABOVE_FINGER;
      hold(middleOf(center, move.drag), [x, y]);
      letGo([x, y]);
    }
    // The game runs on a little after a move, so that its effects are there before the next one or
    // a check.
    step(2);
  };
  // `ends` is a function because a plain number would stay at the 0 it had when the scene was
  // opened. Callers must call `close`, which stops the messages.
  return { center, play, ends: () => ends, close: () => messages.stopProcMsg() };
}

// The count is noted after each move. Three moves must give 0, 0, 1, so the test fails if the
// stage ends too early, twice or not at all.
test.each(puzzles)('%s is solved by its last move', (id) => {
  const { play, ends, close } = open(id);
  const solved = sceneSources[id]!.solution.map((move) => {
    play(move);
    return ends();
  });
  expect(solved).toEqual(solved.map((_, index) => (index < solved.length - 1 ? 0 : 1)));
  close();
});

/** The worm has no more feet than it needs socks. */
const FULL = 'Stage_45';
/** Puzzles in which the same thing is put on another several times, which is then tapped. */
const counting = puzzles.filter((id) => {
  // The extra thing of the next test would find no place there.
  if (id === FULL) return false;
  const [first, second, ...others] = sceneSources[id]!.solution;
  return 'drag' in first! && second && 'drag' in second && first.drag === second.drag && 'tap' in others.at(-1)!;
});
// The first move is played twice, so a solution of two drags and a tap becomes three drags and a
// tap. That tap finds one too many and must not end the stage, but takes it off, and the second
// tap finds the right number.
test.each(counting)('who has put too much on it in %s takes it off again by a tap', (id) => {
  const { play, ends, close } = open(id);
  const { solution } = sceneSources[id]!;
  for (const move of [solution[0]!, ...solution]) play(move);
  expect(ends()).toBe(0);
  play(solution.at(-1)!);
  expect(ends()).toBe(1);
  close();
});

// Small children aim at the edge of a thing as well as at its middle, so both must count as a hit.
test.each(puzzles)('%s is also solved by a finger that points to the upper edge of things', (id) => {
  const { play, ends, close } = open(id, true);
  for (const move of sceneSources[id]!.solution) play(move);
  expect(ends()).toBe(1);
  close();
});

test.each(puzzles)('what things take in %s lies in the middle of their places', (id) => {
  const { center, play, close } = open(id);
  // The filter also plays the moves, so it must run through the whole solution in order. It keeps
  // the moves that left their thing askew.
  const askew = sceneSources[id]!.solution.filter((move) => {
    const part = 'drag' in move ? center.findChildByName(move.drag) : null;
    const before = part?.parent;
    play(move);
    // What has vanished or still has its old parent was not put into a new place, so there is
    // nothing to measure.
    if (!part?.parent || part.parent === before) return false;
    const { parent, x, y } = part as HousePartBase & { parent: HouseLogicNode };
    const isTaken = parent.houseNodeType === HOUSE_NODE_TYPE.CONTAINER;
    // The position counts from the corner of the parent. In a place of 100 by 80 the middle is
    // (50, 40), so a thing at (50, 42) is 2 away and askew. Up to 1 is allowed for rounding.
    return isTaken && Math.hypot(x - parent.width / 2, y - parent.height / 2) > 1;
  });
  expect(askew).toEqual([]);
  close();
});

test.each(puzzles)('tapping everything does not solve %s', (id) => {
  const { center, play, ends, close } = open(id);
  const names = Object.keys(sceneSources[id]!.things);
  // The second round also reaches what the first one revealed, and things that open only after
  // several taps. Names that are not found in the scene at that moment are passed over.
  for (const name of [...names, ...names]) {
    if (center.findChildByName(name)) play({ tap: name });
  }
  expect(ends()).toBe(0);
  close();
});

test.each(puzzles)('after the hints of %s only the last move is missing', (id) => {
  const { center, play, ends, close } = open(id);
  const { hints } = scenes[id]!;
  const { solution } = sceneSources[id]!;
  // Hints are numbered from 1. For a solution of three moves, hints 1 and 2 run in place of the
  // first two moves, and the third is left to the player.
  for (let n = 1; n < solution.length; n++) {
    runChain(center.findChildByName(hints[`triggerNode${n}`]!) as HousePartBase, hints[`triggerEvent${n}`]);
    step(2);
  }
  // Running the hints must neither raise the count nor end the stage.
  expect([mgrRoleHouseStage.endStageCount, ends()]).toEqual([0, 0]);
  // Even with the count already at the number of moves, the last move must end the stage exactly
  // once.
  mgrRoleHouseStage.endStageCount = solution.length;
  play(solution.at(-1)!);
  expect(ends()).toBe(1);
  close();
});

/**
 * Each puzzle is played once with each seed, as a test of its own, so a failure names both.
 */
const plays = puzzles.flatMap((id) => SEEDS.map((seed) => ({ id, seed })));
test.each(plays)('whatever a child does first in $id, she can still solve it, free play $seed', ({ id, seed }) => {
  const { center, ends, close } = open(id);
  const { solution } = sceneSources[id]!;
  // The factor sets neighbouring seeds far apart. As chance comes from the seed alone, a failed
  // play can be repeated.
  const child = new HouseChild(center, seededRandom(seed * 7_654_321));
  // Free play may solve the stage by luck, and then it stops at once.
  for (let move = 0; move < MOVES && !ends(); move++) child.playAbout(solution);
  step(2);
  // In the first round she plays the moves with `false`, and from the second on with `true`. After
  // the end nothing more is played, as a second end would break the check for exactly 1.
  for (let round = 0; round < TRIES; round++) {
    for (const move of solution) {
      if (!ends()) child.play(move, round > 0);
      // What counts can hold any number by now, so she asks after each move whether it is right.
      if (!ends() && 'drag' in move) child.play({ tap: move.onto }, round > 0);
    }
  }
  close();
  // If it fails, the message tells all that the child has done.
  expect(ends(), `She ${child.told.join(', ')}`).toBe(1);
});
