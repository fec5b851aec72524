/** Pure blue, green and magenta are too bright for the texts of this game; yellow and red are warm enough. */
import type { Writing } from '../../src/start/liftTexts';

/** How far apart the strongest and the weakest channel of a colour may be, of 255. */
const LOUD = 200;

function isHarsh(color: string): boolean {
  const [red = 0, green = 0, blue = 0] = Buffer.from(color.slice(1), 'hex');
  const strongest = Math.max(red, green, blue);
  const isWarm = strongest === red && green >= blue;
  return !isWarm && strongest - Math.min(red, green, blue) > LOUD;
}

export const harshWords = (writings: readonly Writing[]): string[] =>
  writings.filter(({ color }) => isHarsh(color)).map(({ name, color }) => `${name} in ${color}`);
