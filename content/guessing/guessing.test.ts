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
      expect([hint, fitting]).toEqual([hint, [wish]]);
    }
  }
});
