/**
 * Test files run one after the other in one process, which saves starting a new one, and each starts as if it were the
 * first.
 *
 * A test gets the same random numbers in every run, so what passes here passes elsewhere. `LUCK=2 npx vitest run FILE`
 * uses other numbers, to find what fails by chance.
 */
// This library uses random numbers while it loads. It is loaded here, before the first test, which would otherwise get
// other numbers.
import 'three';
import { beforeEach, vi } from 'vitest';
import { LUCK, seededRandom } from './seededRandom';

vi.resetModules();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.useRealTimers();

/** So far apart that even the first numbers differ. */
const BETWEEN_SEEDS = 123_456_789;
const newDice = () => seededRandom(LUCK * BETWEEN_SEEDS);

let throwDice = newDice();
Math.random = () => throwDice();
beforeEach(() => {
  throwDice = newDice();
});
