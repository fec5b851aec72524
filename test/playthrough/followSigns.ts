/** A child who cannot read does what the fingers show. */
import type { SkincareStep } from '../skincareStrokes';
import type { Game } from './Game';
import { readSign, type Sign } from './guideSigns';
import { playStep } from './skincarePlay';

/** Does what the fingers show until a condition is true. `look` runs before each action. */
export function followSigns(game: Game, isDone: () => boolean, look?: (sign: Sign) => void) {
  for (let turn = 0; turn < 60; turn++) {
    game.until(() => isDone() || readSign(game.playtest) !== null, 30);
    if (isDone()) return;
    const sign = readSign(game.playtest)!;
    look?.(sign);
    if ('tap' in sign) game.tap(sign.tap);
    else playStep(game, sign.stroke as SkincareStep);
    game.run(0.5);
  }
  throw new Error(`The tutorial leads nowhere; these are open: ${game.panels}`);
}
