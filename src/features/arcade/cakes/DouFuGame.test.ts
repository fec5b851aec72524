/*
 * Plays whole rounds of the cake game without a screen, by moving its state on frame by frame and
 * tapping at a set moment of each cake's way. The tests cover winning, failing and going on, the
 * partner, and the chips for energy. Two clocks are involved: `updateState` drives the game, while
 * `step` lets the delayed result panels open. Opened panels gather in a shared list, which the
 * tests empty as they read it.
 */
import { expect, test, vi } from 'vitest';
import type { PanelContexts } from '../../../contracts/panels';
import { Mathf } from '../../../core/tools/Mathf';
import { BaseFacade } from '../../../data/models/BaseFacade';
import { mgrAlert } from '../../../hub/mgrAlert';
import { items, opened, openedNames, startHub } from '../../../hub/testing';
import { Sprite } from '../../../platform';
import { step } from '../../../platform/testing';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { DOUFU_VERSION, type DouFuVersion, DOUFU_GAME_STATE as STATE } from '../constants';
import { DouFuGame } from './DouFuGame';
import { PeiZhengEnergy } from './PeiZhengEnergy';
import type { CakeSettings } from './settings';

/**
 * A cake takes 1 second to come in, so the moments for tapping below, 0.35 to 0.55, lie around the
 * middle of its way. Three cakes win a level.
 */
const level = {
  name: '',
  icon: '',
  chip: '',
  partnerCount: 3,
  deltaTime: 0.5,
  moveInTime: 1,
  moveOutTime: 0.2,
  jumpTime: 0.5,
  jumpHeight: 240,
  makeCount: 3,
};
/**
 * Ranges with equal ends and shares of 100 percent leave little to chance, so the expected scores
 * can be exact.
 */
const settings: CakeSettings = {
  peizhengFullEnergy: 800,
  unlockScore: [12, 30, 50, 70, 80, 90, 100],
  scoreCfg: [{ count: 100, addScore: 1, changeDelta: [9, 9], changeSpeed: [100, 100] }],
  partnerCfg: [{ percent: 100, rate: 8, time: 30, minCount: 1, maxCount: 1 }],
};
const figure = { skeletonData: '', aniMode: 0, skin: '', scaleX: 1, scaleY: 1, timeScale: 1 } as const;
const FRAME = 1 / 60;
const FIGURES = ['q_daironghei', 'df_guilougongzhu', 'dangao', 'dangao1'];

function start(version: DouFuVersion, levelIdx: number) {
  // The tables must be filled before the game is created. Levels 1 and 21 differ in their id
  // alone; the tests use them for the two versions of the game.
  startHub([], {
    item_db: items({ peizheng_staves_chip: {} }),
    doufu_level_db: { 1: { ...level, id: 1 }, 21: { ...level, id: 21 } },
    spine_db: Object.fromEntries(FIGURES.map((id) => [id, { ...figure, id }])),
  });
  // Particles and video recording are replaced, as the tests have no use for them.
  vi.spyOn(mgrAlert, 'playParticleEffect').mockReturnValue(null);
  vi.spyOn(mgrVideoRecorder, 'stopRecordGameVideo').mockReturnValue(undefined as never);
  // The settings belong to the class and outlive a game, so each start sets them again.
  PeiZhengEnergy.gameCfg = settings;
  const game = DouFuGame.create(new Sprite(), new Sprite(), version);
  game.loadLevel(levelIdx);
  game.start();
  return game;
}
/** Plays on, and taps when a cake has been on its way for so long, until something has come about. */
function play(game: DouFuGame, tapAt: number, isOver: () => boolean) {
  let onItsWay = 0;
  // Stops after 3600 frames, a minute of play, so a game that never gets there fails an
  // expectation instead of hanging the test.
  for (let frame = 0; frame < 60 * 60 && !isOver(); frame += 1) {
    const before = onItsWay;
    // Any other state resets the time, so it is counted anew for each cake.
    onItsWay = game.getState() === STATE.MOVE_IN ? onItsWay + FRAME : 0;
    // True in the one frame in which the time passes the mark, so there is one tap for each cake.
    // Infinity is never reached, which means no tap at all.
    if (before < tapAt && onItsWay >= tapAt) game.jump();
    game.updateState(FRAME);
  }
}
function playTo(game: DouFuGame, state: number, tapAt = 0.45) {
  play(game, tapAt, () => game.getState() === state);
  // Returns the real state, which is a different one if the time ran out.
  return game.getState();
}
/** She never taps. */
const NEVER = Infinity;

test('a level is won with enough cakes, and a child may tap a little early or late', () => {
  for (const tapAt of [0.35, 0.45, 0.55]) {
    const game = start(DOUFU_VERSION.levels, 1);
    expect(playTo(game, STATE.SUCCESS, tapAt)).toBe(STATE.SUCCESS);
    expect([game.curScore, game.curFloor]).toEqual([3, 4]);
    step(0.6);
    // Taking the panels out of the list keeps them from being counted in the next round of the
    // loop.
    expect(opened.splice(0)).toMatchObject([{ panel: 'PanelDouFuOver', context: { success: true, levelIdx: 1 } }]);
    game.dispose();
  }
});

test('who does not jump is hit, and may go on once without that cake', () => {
  const game = start(DOUFU_VERSION.levels, 1);
  expect(playTo(game, STATE.FAIL, NEVER)).toBe(STATE.FAIL);
  step(1.6);
  expect(opened.splice(0)).toMatchObject([{ panel: 'PanelDouFuOver', context: { success: false, isAlived: false } }]);
  expect(game.curFloor).toBe(2);
  game.alive();
  game.start();
  // The cake that hit her is taken off again, from 2 to 1. The list is evaluated from left to
  // right, so the floor is read before the game plays on.
  expect([game.curFloor, playTo(game, STATE.SUCCESS)]).toEqual([1, STATE.SUCCESS]);

  // A reset gives back the chance to go on. The first `alive` after it works; the second changes
  // nothing, so the floor stays at 2.
  game.reset();
  game.start();
  playTo(game, STATE.FAIL, NEVER);
  game.alive();
  game.start();
  playTo(game, STATE.FAIL, NEVER);
  game.alive();
  expect(game.curFloor).toBe(2);
  game.dispose();
  // Longer than the 1.6 seconds after which the panel came above, which shows that a disposed game
  // no longer opens it.
  step(2);
  expect(openedNames()).toEqual([]);
});

test('a partner comes on a cake, multiplies the score, and leaves after her time', () => {
  // With one argument the draw is 100, with two it is the lower bound, so the partner's coming and
  // all ranges are fixed.
  vi.spyOn(Mathf, 'random').mockImplementation((...[low, high]: number[]) => (high === undefined ? 100 : low!));
  const game = start(DOUFU_VERSION.endless, 21);
  // Has to follow `start`, which would overwrite it.
  PeiZhengEnergy.gameCfg = { ...settings, unlockScore: [] };
  playTo(game, STATE.PARTNER_COME);
  const before = game.curScore;
  const offer = opened.splice(0)[0]!;
  expect(offer.panel).toBe('PanelDouFuPartnerConfirm');
  (offer.context as PanelContexts['PanelDouFuPartnerConfirm']).onSuccess();
  game.resume();
  game.start();
  // Ends with the first cake that scores, so the difference is the gain of a single cake: 9, with
  // a plain score of 1 and a partner's rate of 8.
  play(game, 0.45, () => game.curScore > before);
  expect([game.role.hasPartner(), game.curScore - before]).toEqual([true, 9]);
  play(game, 0.45, () => !game.role.hasPartner());
  expect(game.role.hasPartner()).toBe(false);
  game.dispose();
});

test('chips of the staff come at their share of the full energy, each once', () => {
  // Needed for the tables and the settings; the game itself is disposed at once.
  start(DOUFU_VERSION.endless, 21).dispose();
  const chips = () => BaseFacade.mItem.getItemCount('peizheng_staves_chip');
  // The first share is 12 percent of 800, which is 96: 95 brings nothing, 96 a chip, and 96 again
  // nothing more. At 399 the share of 30 percent, 240, has been passed, and 400 is exactly half.
  // One call can bring several chips.
  const counts = [95, 96, 96, 399, 400, 799, 800].map((energy) => [PeiZhengEnergy.refreshChip(energy), chips()]);
  expect(counts).toEqual([
    [false, 0],
    [true, 1],
    [false, 1],
    [true, 2],
    [true, 4],
    [true, 8],
    [true, 9],
  ]);
  // The setter caps the energy at the full amount from the settings, so 900 becomes 800.
  PeiZhengEnergy.curPeiZhengEnergy = 900;
  expect(PeiZhengEnergy.curPeiZhengEnergy).toBe(800);
});
