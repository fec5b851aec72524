/*
 * Checks the written content of the guessing game against its own rules. The first test searches
 * each hint for the signs of all four candidates in its step, and the second compares each
 * client's look with her wishes. Both run over the whole list, so a new client is covered without
 * a change here.
 */
import { expect, test } from 'vitest';
import { type Candidate, type Step, steps } from './candidates';
import { clients } from './clients';

test("each hint fits the client's wish, and nothing else in that step", () => {
  for (const { wishes } of clients) {
    for (const [step, [wish, hint]] of Object.entries(wishes) as [Step, readonly [string, string]][]) {
      const candidates: Readonly<Record<string, Candidate>> = steps[step];
      const fitting = Object.keys(candidates).filter((name) =>
        candidates[name]!.signs.some((sign) => hint.includes(sign)),
      );
      // The hint stands on both sides only so that a failure shows which one is wrong.
      expect([hint, fitting]).toEqual([hint, [wish]]);
    }
  }
});

test('no client wears one of the four things unless it is her wish', () => {
  // Maps hair tones and worn items to candidate names. A new one that looks like a candidate must
  // be added here, since names that are not listed are ignored.
  const WORN: Readonly<Record<string, string>> = {
    blue: 'blue',
    pink: 'pinkTails',
    midnight: 'blackBuns',
    blonde: 'blondeCurls',
    catEars: 'ears',
    crown: 'crown',
    tiara: 'crown',
    wreath: 'wreath',
    blossom: 'wreath',
  };
  for (const { look, wishes } of clients) {
    const wished: readonly string[] = Object.values(wishes).map(([wish]) => wish);
    // The second entry of hair is its tone. An unlisted name becomes an empty list, which flatMap
    // drops.
    const worn = [look.hair[1], ...(look.wears ?? [])].flatMap((name) => WORN[name] ?? []);
    expect(wished).toEqual(expect.arrayContaining(worn));
  }
});
