/**
 * Test files follow each other in one process, which spares them its start, and each begins as if it were the first.
 *
 * In every run a test throws the same dice, so what passes here passes elsewhere. `LUCK=2 npx vitest run FILE` throws
 * others: a hunt for what fails by chance.
 */
// This library throws dice while it loads. So it is there before the first test, which else would have other luck.
import 'three';
import { beforeEach, vi } from 'vitest';
import { LUCK, seededRandom } from './seededRandom';

vi.resetModules();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.useRealTimers();

/** So far apart that already the first throws differ. */
const BETWEEN_SEEDS = 123_456_789;
const newDice = () => seededRandom(LUCK * BETWEEN_SEEDS);

let throwDice = newDice();
Math.random = () => throwDice();
beforeEach(() => {
  throwDice = newDice();
});
