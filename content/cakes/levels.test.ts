import { expect, test } from 'vitest';
import type { PanelContexts } from '../../src/contracts/panels';
import { PeiZhengEnergy } from '../../src/features/arcade/cakes/PeiZhengEnergy';
import { play, playTo, startCakes, startLevel } from '../../src/features/arcade/cakes/run/testing';
import { DOUFU_VERSION, DOUFU_GAME_STATE as STATE } from '../../src/features/arcade/constants';
import { opened } from '../../src/hub/testing';
import { seededRandom } from '../../test/seededRandom';
import levels from '../cfg/doufu_level_db';
import settings from '../cfg/files/DouFuGameConfig.json';

const PAUSES: readonly unknown[] = [STATE.FAIL, STATE.PARTNER_COME, STATE.GET_CHIP];
const ENDS: readonly unknown[] = [STATE.FAIL, STATE.SUCCESS];
const SEEDS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** A child taps up to a tenth of a second too early or too late. */
function fingers() {
  let tap = -1;
  return () => {
    tap += 1;
    return [0, 0.2, 0.1, 0.05, 0.15][tap % 5]!;
  };
}
/** Jumps as soon as she has seen a cake: this many seconds after it has come, or a little earlier or later. */
function hastyHand(seconds: number, seed: number) {
  const random = seededRandom(seed * 7919);
  return () => seconds * (1 + 0.3 * (random() + random() + random() - 1.5));
}

test('a child wins every level', () => {
  startCakes(levels, settings);
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]) {
    const game = startLevel(DOUFU_VERSION.levels, id);
    expect([id, playTo(game, STATE.SUCCESS, fingers())]).toEqual([id, STATE.SUCCESS]);
    game.dispose();
  }
});

test.each([0.4, 0.6, 0.8])('who jumps %f seconds after a cake has come wins each chip now and then', (seconds) => {
  startCakes(levels, settings);
  const isWon = (id: number, seed: number) => {
    const game = startLevel(DOUFU_VERSION.levels, id);
    play(game, () => ENDS.includes(game.getState()), hastyHand(seconds, seed), 0);
    game.dispose();
    return game.getState() === STATE.SUCCESS;
  };
  const lost = [1, 2, 3, 4, 5, 6, 7, 8, 9].filter((id) => !SEEDS.some((seed) => isWon(id, seed)));
  expect(lost).toEqual([]);
});

test.each([
  ['the energy of the staff within an afternoon', 800, fingers, 0.26],
  ['enough for its first chip, even if she is five,', 96, (run: number) => hastyHand(0.8, run), 0],
])('the endless cakes give a child %s', (_, energy, handOf, share) => {
  startCakes(levels, settings);
  let runs = 0;
  for (; runs < 60 && PeiZhengEnergy.curPeiZhengEnergy < energy; runs++) {
    const game = startLevel(DOUFU_VERSION.endless, 21);
    const hand = handOf(runs);
    for (;;) {
      play(game, () => PAUSES.includes(game.getState()), hand, share);
      const offer = opened.splice(0).find(({ panel }) => panel === 'PanelDouFuPartnerConfirm');
      (offer?.context as PanelContexts['PanelDouFuPartnerConfirm'] | undefined)?.onSuccess();
      if (game.getState() === STATE.FAIL) break;
      game.resume();
      game.start();
    }
    PeiZhengEnergy.curPeiZhengEnergy += game.curScore;
    game.dispose();
  }
  expect(runs).toBeLessThan(20);
});
