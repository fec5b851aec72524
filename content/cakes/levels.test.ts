import { expect, test } from 'vitest';
import type { PanelContexts } from '../../src/contracts/panels';
import { PeiZhengEnergy } from '../../src/features/arcade/cakes/PeiZhengEnergy';
import { play, playTo, startCakes, startLevel } from '../../src/features/arcade/cakes/run/testing';
import { DOUFU_VERSION, DOUFU_GAME_STATE as STATE } from '../../src/features/arcade/constants';
import { opened } from '../../src/hub/testing';
import levels from '../cfg/doufu_level_db';
import settings from '../cfg/files/DouFuGameConfig.json';

const PAUSES: readonly unknown[] = [STATE.FAIL, STATE.PARTNER_COME, STATE.GET_CHIP];

/** A child taps up to a tenth of a second too early or too late. */
function fingers() {
  let tap = -1;
  return () => {
    tap += 1;
    return [0, 0.2, 0.1, 0.05, 0.15][tap % 5]!;
  };
}

test('a child wins every level', () => {
  startCakes(levels, settings);
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]) {
    const game = startLevel(DOUFU_VERSION.levels, id);
    expect([id, playTo(game, STATE.SUCCESS, fingers())]).toEqual([id, STATE.SUCCESS]);
    game.dispose();
  }
});

test('the endless cakes fill the energy of the staff within an afternoon', () => {
  startCakes(levels, settings);
  let runs = 0;
  for (; runs < 60 && PeiZhengEnergy.curPeiZhengEnergy < 800; runs++) {
    const game = startLevel(DOUFU_VERSION.endless, 21);
    const hand = fingers();
    for (;;) {
      play(game, () => PAUSES.includes(game.getState()), hand);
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
