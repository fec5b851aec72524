/*
 * Checks the table of endings against the table of choices by working out exact chances instead of
 * sampling. The walk goes drop by drop and gathers lives with equal scores; the first test sends
 * those scores through endingOf and adds up the chances per ending. The other tests look at the
 * pairs of falling things and at the ending that endingOf falls back to.
 */
import { expect, test } from 'vitest';
import { DROPS, endingOf, pairOf } from '../../src/features/contests/life/lifeStory';
import rows from '../cfg/zhenzhen_life_ending_db';
import choices from '../cfg/zhenzhen_life_item_db';

type Scores = readonly [number, number, number];

/** All ways through the six drops, and the chance of each if the girl stands at a random place. */
function walkAll(): Map<string, number> {
  let lives = new Map<string, number>([['0,0,0', 1]]);
  for (let drop = 1; drop <= DROPS; drop++) {
    const next = new Map<string, number>();
    const falling = pairOf(drop).flat();
    for (const [life, chance] of lives) {
      for (const id of falling) {
        const { category, score } = choices[id]!;
        const scores = life.split(',').map(Number);
        // Categories count from 1, the places in the key from 0: one point of category 3 turns
        // 0,0,0 into 0,0,1.
        scores[category - 1]! += score;
        const key = scores.join();
        next.set(key, (next.get(key) ?? 0) + chance / falling.length);
      }
    }
    lives = next;
  }
  return lives;
}
const endingAfter = ([one, two, three]: Scores) => endingOf(rows, { 1: one, 2: two, 3: three })!.id;

test('every life has an ending, and none of the endings is rare', () => {
  const chances: Record<number, number> = {};
  for (const [life, chance] of walkAll()) {
    const [one, two, three] = life.split(',').map(Number) as unknown as Scores;
    const isCovered = rows.some(
      ({ min1, max1, min2, max2, min3, max3 }) =>
        min1 <= one && one <= max1 && min2 <= two && two <= max2 && min3 <= three && three <= max3,
    );
    // endingOf falls back to the fifth ending, so a gap in the ranges would go unnoticed without
    // this check. The life is part of the compared pair so that a failure names it.
    expect([life, isCovered]).toEqual([life, true]);
    const id = endingAfter([one, two, three]);
    chances[id] = (chances[id] ?? 0) + chance;
  }
  // An ending that no life reaches gets no key here, so equal lengths mean that no row is idle.
  expect(Object.keys(chances)).toHaveLength(rows.length);
  expect(Math.min(...Object.values(chances))).toBeGreaterThanOrEqual(0.03);
  expect(Math.max(...Object.values(chances))).toBeLessThan(0.25);
});

test('the player always has a choice: each drop offers two different kinds', () => {
  for (let drop = 1; drop <= DROPS; drop++) {
    const [one, other] = pairOf(drop).map((ids) => [...new Set(ids.map((id) => choices[id]!.category))]);
    expect([one!.length, other!.length]).toEqual([1, 1]);
    expect(one).not.toEqual(other);
  }
});

test('a life that fits no row, or without any data, ends with the fifth ending', () => {
  expect(endingOf(rows, { 1: 9, 2: 9, 3: 9 })!.id).toBe(5);
  expect(endingOf(rows)!.id).toBe(5);
  // A category that was never caught counts as 0.
  expect(endingOf(rows, { 1: 3, 2: 3 })!.id).toBe(endingAfter([3, 3, 0]));
});
