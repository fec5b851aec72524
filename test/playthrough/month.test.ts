/** Plays a child's month, and writes a report a day to OUT/out-NAME.txt. What the days lack makes the test fail. */
import { expect, test } from 'vitest';
import { playMonth } from './monthPlay';

const CHILDREN = {
  A: { ads: true, taste: 'pretty' },
  B: { ads: false, taste: 'suits' },
  C: { ads: true, taste: 'pretty', only: ['client', 'nailShop', 'iceStage', 'skincare'] },
} as const;
const name = (process.env.CHILD ?? 'A') as keyof typeof CHILDREN;
const days = Number(process.env.DAYS);
test.runIf(days)('a month', async () => expect(await playMonth({ name, ...CHILDREN[name], days })).toEqual([]), 3_600_000);
