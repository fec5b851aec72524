/** Small children tap three to ten times a second, and tap again because nothing seems to happen. */
import type { XY } from '../../src/platform';
import { EMBEDDED } from './channel';
import type { Game } from './Game';

export interface Haste {
  /** Seconds from one tap to the next, and until the player stops tapping. */
  readonly pause: number;
  readonly lasts: number;
  /** Two fingers drum: every other tap hits the place of the tap before. */
  readonly onTwoSpots?: boolean;
  readonly framesPerSecond: number;
}

/** Seconds until a player who rubs or carries something reaches for it again. */
const NEXT_STROKE = 0.3;

/**
 * From now on each tap is followed by others, whatever the first one has done. After each stroke the player reaches
 * once more for what she has just moved.
 */
export function makeImpatient(game: Game, { pause, lasts, onTwoSpots, framesPerSecond }: Haste) {
  const tapOnce = game.tapAt.bind(game);
  let before: XY | null = null;
  game.frameMs = 1000 / framesPerSecond;
  game.tapAt = (x, y) => {
    const other = onTwoSpots && before ? before : { x, y };
    tapOnce(x, y);
    for (let taps = 1; taps * pause <= lasts; taps++) {
      // A tap takes two frames itself.
      const rest = pause - (2 * game.frameMs) / 1000;
      if (rest > 0) game.run(rest);
      if (taps % 2 === 1) tapOnce(other.x, other.y);
      else tapOnce(x, y);
    }
    before = { x, y };
  };
  const strokeOnce = game.drag.bind(game);
  game.drag = (points, goesOn) => {
    strokeOnce(points, goesOn);
    game.run(NEXT_STROKE);
    strokeOnce(points.slice(0, 1));
  };
}

/** Lists what the player pays from now on: the ads that are watched, and everything that gets less. */
export function watchCosts(game: Game): readonly string[] {
  const costs: string[] = [];
  const listener = new game.inside.MsgHandler();
  listener.registerMsg({
    ADV_SHOW_SUC: ({ advName }) => {
      if (!EMBEDDED.test(advName)) costs.push(advName);
    },
    ITEM_CHANGE: ({ itemId, changeCount }) => {
      if (changeCount < 0) costs.push(`${itemId} ${changeCount}`);
    },
  });
  return costs;
}
