/**
 * In every run a test throws the same dice, so what passes here passes elsewhere. `LUCK=2 npx vitest run FILE` throws
 * others: a hunt for what fails by chance.
 */
import { beforeEach } from 'vitest';
import { seededRandom } from './seededRandom';

/** So far apart that already the first throws differ. */
const BETWEEN_SEEDS = 123_456_789;

let throwDice = Math.random;
Math.random = () => throwDice();
beforeEach(() => {
  throwDice = seededRandom(Number(process.env.LUCK ?? 1) * BETWEEN_SEEDS);
});
